/*
 * Puts a small order server behind myOrdersQuery and compares the requests of each load with those
 * expected. The server reads the very array that the test holds, so changing it between loads
 * makes an order move on, arrive or vanish. Each call of asked hands over the requests since the
 * last one and forgets them, so those of an earlier step have to be drained first.
 */
import { QueryClient } from '@tanstack/react-query';

import { answerRequests } from '../../../testing/answerRequests';
import { myOrdersQuery } from './myOrders';

type Order = { id: number; status: string; total?: number };

const order = (id: number, status: string): Order => ({ id, status, total: id });

/** Loads a list as its screen does, from a server that has these orders. */
function follow(orders: Order[], describe = (one: Order): object => one) {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const requests = answerRequests(({ url }) => {
    const { pathname, searchParams } = new URL(url);
    const id = Number(pathname.split('/').pop());
    const status = searchParams.get('status');
    // A path that ends in a word gives NaN and is answered with the list; one that ends in a
    // number gets that order or a 404.
    if (!id) return { data: orders.filter((one) => !status || one.status === status) };
    const found = orders.find((one) => one.id === id);
    return found ? { data: describe(found) } : { status: 404 };
  });
  return {
    client,
    async asked() {
      const urls = requests.splice(0).map(({ url }) => new URL(url));
      return urls.map(({ pathname, search }) => {
        // So /user/menu-orders/2 becomes '/2', and the plain list, of which nothing is left,
        // becomes 'all'.
        const path = pathname.replace(/.*orders/, '');
        return path + search.replace(/\?_ts=\d+/, '') || 'all';
      });
    },
  };
}

let users = 0;
beforeEach(() => {
  // A user key of its own for each row, so that nothing remembered by query key carries over.
  users += 1;
  jest.useFakeTimers();
});

// Listed orders have id, status and total. The second server leaves out total and the third has
// only the field order, so the list is expected after both.
test.each<[string, (one: Order) => object, string[]]>([
  ['tells all of an order', (one) => one, ['/2']],
  ['tells less of it than in the list', ({ id, status }) => ({ id, status }), ['/2', 'all']],
  ['wraps it', (one) => ({ order: one }), ['/2', 'all']],
])('a customer of a server that %s sees how it gets on', async (_server, describe, requests) => {
  const orders = [order(2, 'pending'), order(1, 'delivered')];
  const { client, asked } = follow(orders, describe);
  const { queryKey, queryFn } = myOrdersQuery(`${users}`);
  const load = () => client.fetchQuery({ queryKey, queryFn, staleTime: 0 });
  await load();
  await asked();
  orders[0] = order(2, 'delivered');
  expect(await load()).toEqual(orders);
  expect(await asked()).toEqual(requests);

  // Without any under way, whoever asks looks for a new one.
  orders.unshift(order(3, 'pending'));
  expect(await load()).toEqual(orders);
  await asked();
  // An order that is gone takes the whole list, and so does whoever wants it.
  orders.shift();
  expect(await load()).toEqual(orders);
  expect(await asked()).toEqual(['/3', 'all']);
});
