/*
 * Shows a quantity between a button for one less and one for one more. The number belongs to the
 * parent: a press only reports the new one through `onChange`, and the display follows when
 * `quantity` comes back changed. `min`, `max` and `locked` turn the buttons off and do not correct
 * a quantity outside the range.
 */
import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  quantity: number;
  onChange: (quantity: number) => void;
  /** With 0, the last piece can be taken out too. */
  min?: 0 | 1;
  /**
   * Without it there is no upper limit. 0 is a limit too, which is why the check below compares
   * with `undefined`.
   */
  max?: number;
  /** It can't be changed now. */
  locked?: boolean;
  /** What screen readers call taking out the last piece. */
  removeLabel?: string;
}

/** How many of something, with a button for one less and one for one more. */
export function QuantityStepper({
  quantity,
  onChange,
  min = 1,
  max,
  locked = false,
  removeLabel,
}: Props) {
  const text = useText();
  // With `min` 0 and quantity 1, the left button shows a bin and reports 0. At 0 the bin stays but
  // is disabled. With `min` 1 it is a minus, disabled at 1.
  const removes = min === 0 && quantity <= 1;
  return (
    <Row gap={0} style={styles.stepper}>
      <StepButton
        icon={removes ? 'solar:trash-bin-minimalistic-linear' : 'solar:minus-linear'}
        label={removes ? (removeLabel ?? text('common.delete')) : text('common.oneLess')}
        disabled={locked || quantity <= min}
        onPress={() => onChange(quantity - 1)}
      />
      <Text latin weight="bold" align="center" aria-live="polite" style={styles.quantity}>
        {quantity}
      </Text>
      <StepButton
        icon="solar:add-linear"
        label={text('common.oneMore')}
        disabled={locked || (max !== undefined && quantity >= max)}
        onPress={() => onChange(quantity + 1)}
      />
    </Row>
  );
}

interface StepButtonProps {
  icon: string;
  label: string;
  disabled: boolean;
  onPress: () => void;
}

function StepButton({ icon, label, disabled, onPress }: StepButtonProps) {
  return (
    <Touchable
      label={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled]}
    >
      <Icon icon={icon} width={18} color={ZEZ_COLORS.purple} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  stepper: {
    alignSelf: 'flex-start',
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.35 },
  quantity: { minWidth: 28 },
});
