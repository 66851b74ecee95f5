/*
 * Shows the position within a combo's questions: a step back, a line of text with the numbers, and
 * a dot for each slot. The current step comes from the steps and the answers from the order, so
 * the dots follow both without state here.
 */
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/core/navigation/BackButton';
import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import type { ComboSteps } from './useComboSteps';
import type { ItemOrder } from './useItemOrder';

interface Props {
  order: ItemOrder;
  steps: ComboSteps;
}

/** Which question of a combo this is, and which have an answer. */
export function ComboProgress({ order, steps: { step, moveTo } }: Props) {
  // The step counts from 0, the text from 1: with three slots, step 1 is announced as 2 of 3, and
  // its back button leads to step 0. At step 0 there is no back button.
  const text = useText();
  const { slots } = order.lists;
  return (
    <Row justify="space-between">
      <View style={styles.side}>
        {step ? <BackButton onPress={() => moveTo(step - 1)} /> : null}
      </View>
      <View style={styles.middle}>
        <Text preset="label" aria-live="polite">
          {text('combo.step', undefined, { step: step + 1, steps: slots.length })}
        </Text>
        <Row gap={6}>
          {slots.map((slot, index) => (
            <View
              key={slot.id}
              style={[
                styles.dot,
                !!order.choices.combo[slot.id] && styles.answered,
                index === step && styles.current,
              ]}
            />
          ))}
        </Row>
      </View>
      <View style={styles.side} />
    </Row>
  );
}

/**
 * Both sides keep their 36 even when empty, which holds the middle in the centre as the back
 * button comes and goes. The current dot is wider and outlined; its fill still tells whether it
 * has an answer.
 */
const styles = StyleSheet.create({
  side: { width: 36, height: 36 },
  middle: { alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: ZEZ_COLORS.border },
  answered: { backgroundColor: ZEZ_COLORS.purple },
  current: { width: 24, borderWidth: 2, borderColor: ZEZ_COLORS.purple },
});
