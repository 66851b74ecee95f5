import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { circle, config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  /** Whose button it is, for screen readers. */
  name: string;
  /** Something has to be chosen first, so that the press leads on. */
  hasChoices: boolean;
  isAvailable: boolean;
  onPress: () => void;
  /** Shared with what comes in its place; see Touchable. */
  series?: string;
  /** Its place. */
  style: StyleProp<ViewStyle>;
}

/** The round button on a product's picture. */
export function AddButton({ name, hasChoices, isAvailable, onPress, series, style }: Props) {
  const text = useText();
  const color = isAvailable ? ZEZ_COLORS.purple : config.colors.placeholder;
  return (
    <Touchable
      label={`${text(hasChoices ? 'menuPage.chooseOptions' : 'menuPage.addToCart')}: ${name}`}
      disabled={!isAvailable}
      onPress={onPress}
      series={series}
      style={[styles.target, style]}
    >
      <View style={[styles.circle, !isAvailable && styles.off]}>
        {hasChoices ? (
          <ForwardArrow color={color} />
        ) : (
          <Icon icon="material-symbols:add-2-rounded" width={18} color={color} />
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: square(44),
  circle: {
    ...circle(32),
    backgroundColor: ZEZ_COLORS.card,
    boxShadow: '0 2px 6px rgba(53, 35, 100, 0.18)',
  },
  off: { backgroundColor: config.colors.fieldBorder, boxShadow: undefined },
});
