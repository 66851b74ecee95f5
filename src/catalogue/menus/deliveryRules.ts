import { readEach, toAmount } from '@/core/api/values';
import type { DeliveryRule } from '@/core/records/menuOverview';

/**
 * Null for what is no list: then nobody knows what delivery costs. With an empty list it is free. A
 * rule that doesn't say where it begins is no number there, and never applies.
 */
export const readDeliveryRules = (rules: unknown): DeliveryRule[] | null =>
  Array.isArray(rules)
    ? readEach(rules, ({ min_order, max_order, delivery_price }) => ({
        min_order: Number(min_order),
        max_order: max_order == null ? null : Number(max_order),
        delivery_price: toAmount(delivery_price),
      }))
    : null;
