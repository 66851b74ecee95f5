import { toAmount } from '@/core/api/values';
import type { DeliveryRule } from '@/core/records/menuOverview';

/**
 * The price of the first rule whose bounds hold the subtotal. Delivery is free without one, and null
 * when nobody knows the rules.
 */
export function findDeliveryFee(subtotal: number, rules: DeliveryRule[] | null) {
  if (!rules) return null;
  const rule = rules.find(
    ({ min_order, max_order }) =>
      subtotal >= min_order && (max_order === null || subtotal <= max_order),
  );
  return rule?.delivery_price ?? 0;
}

/** Rules that all begin somewhere; those that end before they begin are left out. */
export const normalizeDeliveryRules = (rules: DeliveryRule[]) =>
  rules
    .map((rule) => ({ ...rule, min_order: toAmount(rule.min_order) }))
    .filter(({ min_order, max_order }) => max_order === null || max_order >= min_order);
