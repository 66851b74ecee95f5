import { answerRequests } from '../../../../testing/answerRequests';
import { fetchMenuOrdersForBusinesses } from './ownOrders';

const order = (id: number, created_at?: string, status = 'delivered') => ({
  id,
  created_at,
  status,
});

test('a business that does not answer hides nothing of the others', async () => {
  answerRequests(({ url }) =>
    url.includes('business_id=3')
      ? {
          data: {
            data: { items: [null, order(1, undefined, ' Pending '), order(2, '2026-03-05')] },
          },
        }
      : url.includes('business_id=4')
        ? { status: 500, data: {} }
        : { data: [order(5, '2026-03-05', 'business_confirmed'), order(6, '2026-03-06')] },
  );
  const { orders, waiting } = await fetchMenuOrdersForBusinesses([3, 4, '5']);
  expect([...waiting]).toEqual([
    ['3', 1],
    ['4', 0],
    ['5', 0],
  ]);
  expect(orders.map(({ id, business_id }) => [id, business_id])).toEqual([
    [6, '5'],
    [2, 3],
    [5, '5'],
    [1, 3],
  ]);
  await expect(fetchMenuOrdersForBusinesses([4])).rejects.toThrow('500');
  expect((await fetchMenuOrdersForBusinesses([])).orders).toEqual([]);
});
