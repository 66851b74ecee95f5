/*
 * Draws a round-cornered back arrow that leaves the current screen, or does what its owner asks
 * instead.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { BackArrow } from '@/kit/Arrows';
import { config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { safeGoBack } from './safeGoBack';

interface Props {
  /**
   * Replaces going back altogether; a caller that still wants to leave has to navigate itself.
   */
  onPress?: () => void;
  /**
   * Applied after the button's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

export function BackButton({ onPress, style }: Props) {
  const navigation = useNavigation();
  const text = useText();
  return (
    <Touchable
      label={text('common.back')}
      onPress={onPress ?? (() => safeGoBack(navigation))}
      hitSlop={12}
      style={[styles.button, style]}
    >
      <BackArrow long color="#666" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    ...square(36),
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.soft,
  },
});
