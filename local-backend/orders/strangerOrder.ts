/*
 * Makes up an order from an invented customer, so that a business has something coming in. It
 * draws up to two lines from the menu, prices them with priceLine and hands the result to
 * addOrder, which records it.
 */
import { firstChoices } from '../data/orderSeeds';
import { strangers, strangersNotes } from '../data/strangers';
import { findMenu } from '../menus/catalogue';
import { CURRENCY_TERMS } from '../menus/currencies';
import { createChance } from '../random';
import type { Order } from '../records';
import type { State } from '../state';
import { addOrder } from './placeOrder';
import { priceLine } from './priceLine';

/** Somebody orders two things that a business has; nothing when there is nothing to order. */
export function placeStrangerOrder(state: State, businessId: number): Order | undefined {
  const menu = findMenu(state, businessId);
  const chance = createChance(`order ${state.nextOrderId}`);
  // Filtering makes a new array, so sorting by id leaves the menu's own order alone.
  const wanted = (menu?.items ?? [])
    .filter(({ comboSlots }) => comboSlots.length === 0)
    .sort((one, other) => one.id - other.id)
    .slice(0, 60);
  // Both draws may hit the same item. A draw that priceLine answers with text or nothing is
  // dropped, so one line can remain.
  const lines = [0, 1].flatMap(() => {
    const item = wanted[Math.floor(chance.between(0, wanted.length))];
    const sent = item && { item_id: item.id, qty: chance.pick([1, 2, 3]), ...firstChoices(item) };
    const line = menu && priceLine(menu, sent, state);
    return line && typeof line !== 'string' ? line : [];
  });
  if (!menu || lines.length === 0) return undefined;
  return addOrder(state, {
    businessId,
    customerId: 950,
    lines,
    currency: menu.currency,
    subtotal: lines.reduce((total, { price, quantity }) => total + price * quantity, 0),
    deliveryPrice: CURRENCY_TERMS[menu.currency].deliveryRules[0].price,
    pointsUsed: 0,
    deliverTo: chance.pick(strangers),
    notes: chance.pick(strangersNotes),
    waitsAt: 'checked',
  });
}
