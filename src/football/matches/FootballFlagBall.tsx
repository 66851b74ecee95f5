import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { circle, ZEZ_COLORS } from '@/kit/theme';
import { gradientGround } from '@/platform/gradientGround';

import { flagPicture } from './flagPictures';

interface Props {
  /** A flag, in the signs that stand for it. */
  value: string;
  /** Where there is no flag: the team's initials, or another sign. */
  fallback: string;
  style?: StyleProp<ViewStyle>;
}

/** A team's flag on a football. */
export function FootballFlagBall({ value, fallback, style }: Props) {
  const picture = flagPicture(value || fallback);
  return (
    <View aria-hidden style={[styles.ball, style]}>
      {picture ? (
        <Icon icon={picture} width={36} />
      ) : (
        <Text size={value ? 26 : 16} weight="bold" color={ZEZ_COLORS.deepPurple} numberOfLines={1}>
          {value || fallback}
        </Text>
      )}
    </View>
  );
}

/** Its dark patches, on one ground: a list of matches shows hundreds of them. */
const PATCHES = ['50% -2%', '50% 102%', '-2% 50%', '102% 50%']
  .map((place) => `radial-gradient(circle at ${place}, #C9C2DC 11px, rgba(201, 194, 220, 0) 12px)`)
  .join(', ');

const styles = StyleSheet.create({
  ball: {
    ...circle(56),
    borderWidth: 1.5,
    borderColor: '#D9D2EA',
    backgroundColor: '#F8FAFC',
    ...gradientGround(PATCHES),
  },
});
