import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Picture } from '@/platform/Picture';

import { Icon } from './Icon';
import { ZEZ_COLORS } from './theme';

interface Props {
  /** A web address. Without one, and while it can't be loaded, the icon stands in. */
  source?: string | null;
  /** Its size. It is there from the start, so nothing moves when the picture comes. */
  style: StyleProp<ViewStyle>;
  icon?: string;
  fit?: 'cover' | 'contain';
  /** For screen readers; without it the picture counts as decoration. */
  label?: string;
  onError?: () => void;
  /** Drawn over the picture, such as a badge. */
  children?: ReactNode;
}

/** A picture from the web in a place that is always filled. */
export function Photo({
  source,
  style,
  icon = 'solar:gallery-linear',
  fit,
  label,
  onError,
  children,
}: Props) {
  const [failed, setFailed] = useState<string>();
  return (
    <View style={[styles.place, style]}>
      {source && source !== failed ? (
        <Picture
          source={source}
          fit={fit}
          label={label}
          onError={() => {
            setFailed(source);
            onError?.();
          }}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <Icon icon={icon} width={28} color={ZEZ_COLORS.purple} style={styles.icon} />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  icon: { opacity: 0.45 },
});
