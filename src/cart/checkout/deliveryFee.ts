import { toAmount } from '@/catalogue/items/fields';
import type { DeliveryRule } from '@/core/records/menuOverview';

/** The price of the first rule whose bounds hold the subtotal. Delivery is free without one. */
export function findDeliveryFee(subtotal: number, rules: DeliveryRule[]) {
  const rule = rules.find(
    ({ min_order, max_order }) =>
      subtotal >= Number(min_order) && (max_order == null || subtotal <= Number(max_order)),
  );
  return toAmount(rule?.delivery_price);
}

/** Rules with all amounts as numbers; those that end before they begin are left out. */
export function normalizeDeliveryRules(rules: unknown) {
  return (Array.isArray(rules) ? (rules as (DeliveryRule | null)[]) : [])
    .map((rule) => ({
      min_order: toAmount(rule?.min_order),
      max_order: rule?.max_order == null ? null : toAmount(rule.max_order),
      delivery_price: toAmount(rule?.delivery_price),
    }))
    .filter(({ min_order, max_order }) => max_order === null || max_order >= min_order);
}
