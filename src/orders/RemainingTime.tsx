/*
 * Shows a caption and, below it, either the minutes left or words that say the estimate is being
 * updated. The minutes come from a function handed to useTicking, which works them out from the
 * order, so no time is kept here.
 */
import { View } from 'react-native';

import { useTicking } from '@/core/navigation/useTicking';
import type { OrderProgress } from '@/core/records/order';
import { useText } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { getRemainingEta } from './orderStatus';

const TICK_MS = 10000;

/** The minutes until an order arrives. They run by themselves, and redraw nothing around them. */
export function RemainingTime({ order }: { order: OrderProgress }) {
  const text = useText();
  // A result of 0 is falsy like a missing one, so both show the 'updating' words and never 'about
  // 0 minutes'.
  const minutes = useTicking(TICK_MS, () => getRemainingEta(order));
  return (
    <View>
      <Text preset="caption">{text('myOrders.estimatedDelivery')}</Text>
      {minutes ? (
        <Text size={22} weight="bold" color={ZEZ_COLORS.purple}>
          {text('myOrders.aboutMinutes', undefined, { minutes })}
        </Text>
      ) : (
        <Text weight="semiBold">{text('myOrders.updating')}</Text>
      )}
    </View>
  );
}
