import type { MenuItem } from './menu';

/** Four decimals, so that a price in dollars keeps its cents whatever is taken off it. */
export const roundAmount = (amount: number) =>
  Math.round((amount + Number.EPSILON) * 10_000) / 10_000;

export function afterDiscount(amount: number, { discount }: Pick<MenuItem, 'discount'>): number {
  if (!discount) return amount;
  const off = discount.type === 'fixed' ? discount.value : (amount * discount.value) / 100;
  return roundAmount(Math.max(0, amount - off));
}
