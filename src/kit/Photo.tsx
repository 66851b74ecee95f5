import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Picture } from '@/platform/Picture';

import { Icon } from './Icon';
import { Text } from './Text';
import { ZEZ_COLORS } from './theme';

interface Props {
  /** A web address. Without one, and while it can't be loaded, the icon stands in. */
  source?: string | null;
  /** Its size. It is there from the start, so nothing moves when the picture comes. */
  style: StyleProp<ViewStyle>;
  icon?: string;
  /** Takes the icon's place. */
  emoji?: string;
  fit?: 'cover' | 'contain';
  /** For screen readers; without it the picture counts as decoration. */
  label?: string;
  /** Somebody's paper, of which the device keeps no copy. */
  isPrivate?: boolean;
  onError?: () => void;
  /** Drawn over the picture, such as a badge. */
  children?: ReactNode;
}

/** A picture from the web in a place that is always filled. */
export function Photo({
  source,
  style,
  icon = 'solar:gallery-linear',
  emoji,
  fit,
  label,
  isPrivate,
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
          isPrivate={isPrivate}
          onError={() => {
            setFailed(source);
            onError?.();
          }}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <PhotoSign emoji={emoji} icon={icon} />
      )}
      {children}
    </View>
  );
}

const PhotoSign = ({ emoji, icon }: { emoji?: string; icon: string }) =>
  emoji ? (
    <Text size={24}>{emoji}</Text>
  ) : (
    <Icon icon={icon} width={28} color={ZEZ_COLORS.purple} style={styles.icon} />
  );

const styles = StyleSheet.create({
  place: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  icon: { opacity: 0.45 },
});
