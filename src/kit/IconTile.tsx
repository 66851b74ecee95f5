import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from './Icon';
import { config, square } from './theme';

interface Props {
  icon: string;
  color: string;
  /** A pale tone of the icon's colour when left out. */
  background?: string;
  style?: StyleProp<ViewStyle>;
  /** A badge on its corner. */
  children?: ReactNode;
}

/** An icon on a tinted, rounded square. */
export function IconTile({ icon, color, background, style, children }: Props) {
  return (
    <View style={[styles.tile, { backgroundColor: background ?? `${color}1F` }, style]}>
      <Icon icon={icon} width={22} color={color} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { ...square(44), borderRadius: config.radius.small },
});
