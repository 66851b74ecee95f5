/*
 * Checks joinOrders with three businesses, the second of which gives no answer.
 */
import { joinOrders } from './ownOrders';

const order = (id: number, created_at?: string, status = 'delivered') => ({
  id,
  created_at,
  status,
});

test('a business that does not answer hides nothing of the others', () => {
  const { orders, waiting } = joinOrders(
    [3, 4, '5'],
    [
      [order(1, undefined, ' Pending '), order(2, '2026-03-05')],
      undefined,
      [order(5, '2026-03-05', 'business_confirmed'), order(6, '2026-03-06')],
    ],
  );
  expect([...waiting]).toEqual([
    ['3', 1],
    ['4', 0],
    ['5', 0],
  ]);
  // Orders 2 and 5 share a date, so business 3 goes before '5'; order 1 has no date and goes last.
  expect(orders.map(({ id, business_id }) => [id, business_id])).toEqual([
    [6, '5'],
    [2, 3],
    [5, '5'],
    [1, 3],
  ]);
});
