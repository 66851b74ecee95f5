/*
 * Checks that countWaiting takes the two exact admin_confirmed orders out of four, and neither
 * Admin_Confirmed nor pending.
 */
import { countWaiting } from './useWaitingOrders';

const orders = ['admin_confirmed', 'Admin_Confirmed', 'pending', 'admin_confirmed'].map(
  (status) => ({ status }),
);

test('counts what the business has to confirm', () => {
  expect(countWaiting(orders)).toBe(2);
});
