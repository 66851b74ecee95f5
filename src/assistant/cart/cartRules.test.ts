/*
 * Checks which items of the chat may go straight into the cart, at what price, and what their cart
 * line says. The items come out of readItem, so the reading of raw server fields is tested along
 * with the rules. Most tests lay a few fields over one item that passes.
 */
import { noteServerTime } from '@/core/api/serverClock';

import { readItem } from '../protocol/readPreviews';
import { buildAssistantCartItem, canDirectAddAssistantItem, getDirectAddPrice } from './cartRules';

const item = { id: 3, business_id: 9, price: 5000, available: 'yes' };

// A final price of 0 is a price and not a missing one, so it isn't replaced by 5000.
test.each([
  [{}, 5000],
  [{ final_price: 0 }, 0],
  [{ final_price: '4500' }, 4500],
  [{ required_options: [], required_option_ids: {} }, 5000],
  [{ business: { is_open_now: false } }, 5000],
])('an item with %j goes straight into the cart', (more, price) => {
  const known = readItem({ ...item, ...more });
  expect([canDirectAddAssistantItem(known), getDirectAddPrice(known)]).toEqual([true, price]);
});

// Each case breaks one condition by itself; "soon" can't be read as a number and leaves no price.
test.each([
  { required_options: [1] },
  { requires_age_gate: 'true' },
  { has_variants: 1 },
  { available: 'no' },
  { business_id: null },
  { price: 'soon' },
])('an item with %j does not', (more) => {
  expect(canDirectAddAssistantItem(readItem({ ...item, ...more }))).toBe(false);
});

test.each([
  ['right', 0],
  ['two days behind', 48],
])('an item of an old chat is looked up in its menu by a phone whose clock is %s', (_, behind) => {
  // In the second case the server is 48 hours ahead of the phone. Ages are counted from the
  // server's time, so 3 hours stay below the limit of 24 and 30 don't, whatever the phone's clock
  // says.
  const now = Date.now() + behind * 3_600_000;
  noteServerTime(new Date(now).toUTCString(), Date.now());
  const toldAgo = (hours: number) => readItem(item, now - hours * 3_600_000);
  expect([3, 30].map(toldAgo).map(canDirectAddAssistantItem)).toEqual([true, false]);
});

test('a line says in which currency it is', () => {
  const phone = readItem({ ...item, name: 'Phone', name_ar: 'هاتف', currency: 'usd' });
  expect(buildAssistantCartItem(phone, 'ar')).toMatchObject({ name: 'هاتف', currency: 'USD' });
});

// 12.5 is rounded to 13, and 2500 off 10000 makes 25. A final price above the price gives 0, as
// does a price of 0, by which nothing can be divided.
test.each([
  [{ discount_percent: 12.5 }, 13],
  [{ price: 10000, final_price: 7500 }, 25],
  [{ price: 5000, final_price: 6000 }, 0],
  [{ price: 0, final_price: 0 }, 0],
])('the discount of %j is %i percent', (prices, percent) => {
  expect(readItem(prices).discountPercent).toBe(percent);
});
