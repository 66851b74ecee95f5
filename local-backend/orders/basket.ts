/*
 * Checks and prices a basket, and returns either the figures for an order or the first problem
 * found. The checks go from the business to the lines to the sum: a closed shop is reported before
 * a bad line, and the minimum can only be judged once the lines are priced. Prices come from
 * priceLine and the menu's terms.
 */
import { findMenu } from '../menus/catalogue';
import { roundAmount } from '../menus/prices';
import { readTerms } from '../menus/settings';
import type { Order, OrderLine } from '../records';
import type { State } from '../state';
import { type LineProblem, priceLine } from './priceLine';

type Basket = Pick<Order, 'businessId' | 'lines' | 'currency' | 'subtotal' | 'deliveryPrice'>;

/** Why a business doesn't take an order. */
export type BasketProblem =
  | { kind: 'unknown_business' | 'menu_inactive' | 'empty' | LineProblem }
  | { kind: 'closed'; hours?: string; nextOpening: string | null }
  | { kind: 'below_minimum'; minimum: number; subtotal: number; currency: Order['currency'] };

/** Prices what somebody wants from one business, by the rules that its menu shows. */
export function priceBasket(
  businessId: number,
  sentLines: unknown,
  state: State,
): Basket | { problem: BasketProblem } {
  const menu = findMenu(state, businessId);
  if (!menu) return { problem: { kind: 'unknown_business' } };
  const terms = readTerms(menu, state);
  if (!terms.isMenuActive) return { problem: { kind: 'menu_inactive' } };
  if (!terms.isOpen) {
    const { hours, nextOpening } = terms;
    return { problem: { kind: 'closed', hours: hours?.text, nextOpening } };
  }

  // Anything that isn't a list is treated as an empty basket.
  const sent = Array.isArray(sentLines) ? sentLines : [];
  if (sent.length === 0) return { problem: { kind: 'empty' } };
  const lines: OrderLine[] = [];
  for (const one of sent) {
    const line = priceLine(menu, one, state);
    // A string from priceLine is a problem, an object is a priced line. One bad line refuses the
    // whole basket.
    if (typeof line === 'string') return { problem: { kind: line } };
    lines.push(line);
  }

  // Rounding comes before the comparisons below, so that tiny errors of adding fractions can't
  // push a sum under the minimum.
  const subtotal = roundAmount(
    lines.reduce((total, { price, quantity }) => total + price * quantity, 0),
  );
  const { currency } = menu;
  const { minimumOrder: minimum } = terms;
  if (subtotal < minimum) {
    return { problem: { kind: 'below_minimum', minimum, subtotal, currency } };
  }
  // Both ends count and the first match wins: with rules for 0 to 10 and 10 upwards, a subtotal of
  // 10 takes the first. If none fits, delivery costs nothing.
  const rule = terms.deliveryRules.find(
    ({ minimum, maximum }) => subtotal >= minimum && subtotal <= (maximum ?? Infinity),
  );
  return { businessId, lines, currency, subtotal, deliveryPrice: rule?.price ?? 0 };
}
