import { firstText, readEach, readNumber, readWord } from '@/core/api/values';
import { isSet } from '@/core/records/explicitFlags';
import type { MenuSettings } from '@/core/records/menuOverview';
import type { ServerRecord } from '@/core/records/serverRecord';

/** Reads on which terms a business takes orders: from its menu, or from the refusal of an order. */
export const readMenuSettings = (settings: ServerRecord): MenuSettings => ({
  source: settings,
  takes_orders: isSet(
    settings.ordering_available ?? settings.is_open_now ?? settings.is_always_open ?? true,
  ),
  minimum_order_amount: getMinimumOrderAmount(settings),
  current_order_amount: readNumber(settings.current_order_amount),
  today_hours: readWord(settings.current_day_hours, settings.today_hours),
  next_open_at: firstText(settings.next_open_at),
});

/** The menu's own minimum, else where its delivery begins; 0 when any order will do. */
export function getMinimumOrderAmount({ minimum_order_amount, delivery_rules }: ServerRecord) {
  const minimum = Number(minimum_order_amount);
  if (Number.isFinite(minimum) && minimum > 0) return minimum;
  const rules = readEach(delivery_rules, ({ min_order }) => Number(min_order ?? 0));
  const starts = rules.filter(Number.isFinite);
  return starts.length ? Math.max(0, Math.min(...starts)) : 0;
}
