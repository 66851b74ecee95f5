/*
 * Checks how `countActiveOrders` weighs single orders against their groups.
 */
import { readOrderStage } from '@/core/records/readOrderStage';

import { countActiveOrders } from './activeOrders';

const orders = [
  { id: 1, status: 'pending' },
  { id: 2, status: ' Delivered ' },
  { id: 3, status: 'delivered', delivery: { status: 'on_the_way' } },
  { id: 4, status: 'pending', order_group_id: 9 },
  { id: 7, status: 'pending', order_group_id: 9 },
  { order_id: 5, state: 'weird' },
  { id: 6 },
];

// Orders 4 and 7 belong to group 9. Unknown groups leave both counted, 4 in all; an empty list
// drops both, 2; one group under way makes it 3.
test.each([
  [
    'with its groups',
    [
      { id: 9, aggregate_status: 'preparing' },
      { id: 10, aggregate_status: 'completed' },
    ],
    3,
  ],
  ['without an answer about groups', null, 4],
  ['without groups', [], 2],
])('counts the orders under way %s', (_case, groups, count) => {
  // `null` has to stay `null` here, since an empty list gives another count.
  const read = (list: object[]) => list.map((record) => readOrderStage({ ...record }));
  expect(countActiveOrders(read(orders), groups && read(groups))).toBe(count);
});
