import { countWaiting } from './useWaitingOrders';

const orders = ['admin_confirmed', 'Admin_Confirmed', 'pending', 'admin_confirmed'].map(
  (status) => ({ status }),
);

test('counts what the business has to confirm, in a list or below data', () => {
  expect(countWaiting([null, ...orders])).toBe(2);
  expect(countWaiting({ data: orders })).toBe(2);
  expect(countWaiting({})).toBe(0);
  expect(() => countWaiting({ data: { data: orders } })).toThrow();
});
