/*
 * Reads raw delivery rules with readDeliveryRules and checks how getCheckoutTotals splits the cost
 * between points and money.
 */
import { readDeliveryRules } from '@/catalogue/menus/deliveryRules';

import { getCheckoutTotals } from './checkoutTotals';

const delivery = [{ min_order: 0, delivery_price: 2000 }];

// The last four columns are points held, points used, money to pay and points left. In dollars,
// 3000 points pay 2, so 12.4 leaves 10.4.
test.each([
  ['more points than needed', 18000, delivery, 'IQD', 25000, 20000, 0, 5000],
  ['fewer points than needed', 12.4, [], 'USD', 3000, 3000, 10.4, 0],
  ['dollars paid in full', 8.29, [], 'USD', 20000, 12435, 0, 7565],
  ['no points', 5000, delivery, 'IQD', 0, 0, 7000, 0],
  ['a rule without a beginning', 5000, [{ delivery_price: 900 }], 'IQD', 0, 0, 5000, 0],
  ['rules that nobody can read', 5000, { delivery_price: 900 }, 'IQD', 0, 0, 5000, 0],
] as const)('%s', (_, subtotal, rules, currency, points, pointsUsed, total, pointsLeft) => {
  const checkout = { subtotal, deliveryRules: readDeliveryRules(rules), currency, points };
  expect(getCheckoutTotals({ ...checkout, usePoints: true })).toMatchObject({
    pointsUsed,
    total,
    pointsLeft,
    pointsUsable: points > 0,
  });
  // The same points stay unspent when the customer doesn't want to use them.
  expect(getCheckoutTotals({ ...checkout, usePoints: false }).pointsUsed).toBe(0);
});
