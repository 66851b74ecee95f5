/*
 * Turns the state of an order into a row of badges with a word under each. The order is reduced to
 * the key of one stage, the place of that key among all stages is looked up, and each step
 * compares its own index with it to be done, current or still ahead. Nothing is stored, so a
 * changed order moves the row with the next render.
 */
import { StyleSheet, View } from 'react-native';

import type { OrderStage } from '@/core/records/order';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { useLanguage } from '@/kit/language';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, ZEZ_COLORS } from '@/kit/theme';
import { useFrameSize } from '@/platform/useFrameSize';

import { getOrderStageKey, ORDER_STAGES } from './orderStages';

/** In points. Below it, a step is narrower than its word. */
const NARROW = 380;

/** The steps of an order, side by side, up to where it is now. */
export function StageSteps({ order }: { order: OrderStage }) {
  const text = useText();
  // A stage may bring a second icon for languages written from right to left; without one, the
  // same icon serves both directions.
  const { direction } = useLanguage();
  const { width } = useFrameSize();
  // With the order at index 2, steps 0 and 1 are done, 2 is current and the rest are muted. A key
  // that isn't in the list would give -1, and no step would be marked.
  const current = ORDER_STAGES.findIndex(({ key }) => key === getOrderStageKey(order));
  return (
    <View style={{ gap: 8 }}>
      <Text preset="caption">{text('explore.deliveryProgress')}</Text>
      <Row gap={2} align="flex-start">
        {ORDER_STAGES.map(({ key, label, icon, iconToLeft = icon }, i) => {
          // At most one of the two is true, so the order of the checks for the colours below
          // doesn't matter.
          const isDone = i < current;
          const isNow = i === current;
          return (
            <View key={key} style={styles.step} aria-current={isNow ? 'step' : undefined}>
              <View style={[styles.badge, isDone && styles.done, isNow && styles.now]}>
                <Icon
                  icon={direction === 'rtl' ? iconToLeft : icon}
                  width={16}
                  color={
                    isDone ? ZEZ_COLORS.card : isNow ? ZEZ_COLORS.deepPurple : ZEZ_COLORS.muted
                  }
                />
              </View>
              <Text
                size={width < NARROW ? 9 : 10}
                weight={isNow ? 'bold' : 'regular'}
                color={isDone || isNow ? ZEZ_COLORS.purple : ZEZ_COLORS.muted}
                align="center"
                numberOfLines={2}
                style={styles.label}
              >
                {text(label)}
              </Text>
            </View>
          );
        })}
      </Row>
    </View>
  );
}

/**
 * `done` and `now` only replace the colours of `badge`, so they have to come after it in the list
 * of styles.
 */
const styles = StyleSheet.create({
  step: { flex: 1, alignItems: 'center', gap: 4 },
  // A long word reaches into the gaps before it breaks.
  label: { alignSelf: 'stretch', marginHorizontal: -3 },
  badge: {
    ...circle(32),
    borderWidth: 1,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  done: { borderColor: ZEZ_COLORS.purple, backgroundColor: ZEZ_COLORS.purple },
  now: { borderColor: ZEZ_COLORS.yellow, backgroundColor: ZEZ_COLORS.yellow },
});
