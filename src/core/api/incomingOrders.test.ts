/*
 * Feeds incomingOrdersQuery one reply shape after another: the order has to be found however it is
 * wrapped, and a reply without a list has to give an empty one.
 */
import { QueryClient } from '@tanstack/react-query';

import { answerRequests } from '../../../testing/answerRequests';
import { incomingOrdersQuery } from './incomingOrders';

const ORDER = { id: 5, status: 'pending' };

// Of the four entries in the second row only ORDER is left, as the others are no records or have
// no id.
test.each([
  [[ORDER], 1],
  [{ data: [null, {}, 'odd', ORDER] }, 1],
  [{ data: { data: [ORDER] } }, 1],
  [{ orders: [ORDER] }, 1],
  [{ data: { orders: [ORDER] } }, 1],
  [{}, 0],
  [{ data: null }, 0],
])('of %j an owner sees %s orders', async (data, count) => {
  answerRequests(() => ({ data }));
  const orders = await new QueryClient().fetchQuery(incomingOrdersQuery('4'));
  expect(orders).toEqual(Array(count).fill(ORDER));
});
