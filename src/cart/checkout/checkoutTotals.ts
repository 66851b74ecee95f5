import { useZezPoints } from '@/account/points/ZezPointsProvider';
import { roundMenuAmount } from '@/catalogue/items/prices';
import type { DeliveryRule } from '@/core/records/menuOverview';
import { CURRENCIES, type Currency } from '@/i18n/money';

import { useCartStore } from '../stores/useCartStore';
import { findDeliveryFee } from './deliveryFee';

/** What the costs of a cart depend on, besides the cart and the balance of points. */
export interface Costs {
  deliveryRules: DeliveryRule[] | null;
  currency: Currency;
  /** What the customer wants. It holds even when there are no points at the moment. */
  usePoints: boolean;
}

/** What the cart of one business will cost. The order then says what it does cost. */
export function useCheckoutTotals(costs: Costs) {
  const subtotal = useCartStore((cart) => cart.getSubtotal());
  const { points } = useZezPoints();
  return getCheckoutTotals({ ...costs, subtotal, points });
}

/** The same for the cart of this moment, by what is known of its menu and of the points. */
export const countCosts = (terms: Costs & { points: number }) =>
  getCheckoutTotals({ ...terms, subtotal: useCartStore.getState().getSubtotal() });

export type CheckoutTotals = ReturnType<typeof getCheckoutTotals>;

/** Whether a customer pays the same, in money and in points. */
export const isSameCost = (a: CheckoutTotals | null, b: CheckoutTotals) =>
  a?.total === b.total && a.currency === b.currency && a.pointsUsed === b.pointsUsed;

export function getCheckoutTotals({
  subtotal,
  deliveryRules,
  currency,
  points,
  usePoints,
}: Costs & { subtotal: number; points: number }) {
  const { dinars } = CURRENCIES[currency];
  const deliveryFee = findDeliveryFee(subtotal, deliveryRules);
  const beforePoints = roundMenuAmount(subtotal + (deliveryFee ?? 0));
  // Rounded, or $8.29 would be a hair less than the points that pay it.
  const payable = Math.floor(roundMenuAmount(beforePoints * dinars));
  const pointsUsed = usePoints ? Math.max(0, Math.min(points, payable)) : 0;
  return {
    currency,
    subtotal,
    deliveryFee,
    pointsUsable: points > 0 && beforePoints > 0,
    pointsUsed,
    pointsLeft: Math.max(0, points - pointsUsed),
    total: Math.max(0, roundMenuAmount(beforePoints - pointsUsed / dinars)),
  };
}
