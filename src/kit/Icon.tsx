import { View, type StyleProp, type ViewStyle } from 'react-native';

import { settings } from '@/platform/settings';
import { RemoteSvg, SvgMarkup } from '@/platform/Svg';

import { glyphs } from './icons/glyphs';
import { usePackagedIcon } from './icons/usePackagedIcon';

interface IconProps {
  /** A set and an icon in it, such as "solar:star-bold". */
  icon?: unknown;
  width?: number;
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Names can come from the server and become part of an address, so only plain ones pass. */
const ICON_NAME = /^[a-z0-9-]+:[a-z0-9-]+$/;
const UNKNOWN = 'ion:information-circle-outline';

/**
 * A square icon. The icons that the code names are packaged with the app; any other is fetched
 * from the icon service.
 */
export function Icon({ icon, width, height, color, style }: IconProps) {
  const size = width ?? height ?? 20;
  const tint = color === '$white' ? '#ffffff' : color;
  const name = typeof icon === 'string' && ICON_NAME.test(icon) ? icon : UNKNOWN;
  const markup = usePackagedIcon(glyphs[name] ?? name);
  if (markup) return <SvgMarkup markup={markup} size={size} color={tint} style={style} />;
  return (
    <View style={[{ width: size, height: size, pointerEvents: 'none' }, style]}>
      {markup === null ? <RemoteSvg address={iconAddress(name, tint)} size={size} /> : null}
    </View>
  );
}

interface IoniconsProps {
  name: string;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A glyph of the Ionicons set, by its own name. */
export function Ionicons({ name, size = 20, color, style }: IoniconsProps) {
  return <Icon icon={'ion:' + name} width={size} color={color} style={style} />;
}

function iconAddress(icon: string, color?: string) {
  const query = color ? `?color=${encodeURIComponent(color)}` : '';
  return `${settings.iconService}/${icon}.svg${query}`;
}
