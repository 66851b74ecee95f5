import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { flagPicture } from './flagPictures';

interface Props {
  /** A flag, in the signs that stand for it. */
  value: string;
  /** The team's initials, where it has no flag. */
  fallback: string;
  style?: StyleProp<ViewStyle>;
}

/** A team's flag on a football. */
export function FootballFlagBall({ value, fallback, style }: Props) {
  const picture = flagPicture(value);
  return (
    <View aria-hidden style={[styles.ball, style]}>
      <View style={[styles.patch, styles.top]} />
      <View style={[styles.patch, styles.bottom]} />
      <View style={[styles.patch, styles.left]} />
      <View style={[styles.patch, styles.right]} />
      <View style={styles.flag}>
        {picture ? (
          <Icon icon={picture} width={36} />
        ) : (
          <Text
            size={value ? 26 : 16}
            weight="bold"
            color={ZEZ_COLORS.deepPurple}
            numberOfLines={1}
          >
            {value || fallback}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ball: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 28,
    borderWidth: 1.5,
    borderColor: '#D9D2EA',
    backgroundColor: '#F8FAFC',
  },
  patch: { position: 'absolute', borderRadius: 7, backgroundColor: '#C9C2DC' },
  top: { top: -6, width: 22, height: 15 },
  bottom: { bottom: -6, width: 22, height: 15 },
  left: { left: -6, width: 15, height: 22 },
  right: { right: -6, width: 15, height: 22 },
  flag: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 21,
    backgroundColor: 'rgba(255, 255, 255, 0.92)',
  },
});
