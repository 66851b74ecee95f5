/*
 * Sends raw orders and groups through their readers and arrangeOrders, then compares only the keys
 * of the rows. Times count back from a fixed NOW, which is also the opening time, so the clock has
 * no say.
 */
import { arrangeOrders } from './arrangeOrders';
import { readOrder } from './readOrder';
import { readOrderGroup } from './readOrderGroup';

const NOW = Date.parse('2026-06-03T12:00:00Z');
const minutesAgo = (minutes: number) => new Date(NOW - minutes * 60000).toISOString();

test('orders under way come first, then those that have just ended, the newest on top', () => {
  // Orders 4, 6 and 7 are parts of known groups and get no row of their own. Order 5 names group
  // 8, which isn't in the list, so it stands alone.
  const orders = [
    { id: 1, status: 'delivered', delivered_at: minutesAgo(5), created_at: minutesAgo(40) },
    { id: 2, status: 'pending', updated_at: minutesAgo(90), created_at: minutesAgo(95) },
    { id: 3, status: 'delivered', delivered_at: minutesAgo(31), updated_at: minutesAgo(1) },
    { id: 4, status: 'delivered', order_group_id: '9', created_at: minutesAgo(90) },
    { id: 5, status: 'pending', order_group_id: 8, created_at: minutesAgo(20) },
    { id: 6, status: 'confirmed', order_group_id: '10', created_at: minutesAgo(30) },
    { id: 7, status: 'delivered', order_group_id: 11, created_at: minutesAgo(35) },
  ];
  const groups = [
    { id: 9, aggregate_status: 'delivered', orders: [{ delivered_at: minutesAgo(60) }] },
    { id: 10, aggregate_status: 'confirmed' },
    { id: 11, aggregate_status: 'delivered', orders: [{ delivered_at: minutesAgo(2) }] },
    // The list of orders is older than this one.
    { id: 12, aggregate_status: 'pending' },
  ];
  const rows = arrangeOrders(
    { orders: orders.map(readOrder), groups: groups.map(readOrderGroup) },
    NOW,
  );
  // Order 3 ended 31 minutes ago, just past the limit of 30, and its update a minute ago doesn't
  // bring it back.
  expect(rows.map(({ key }) => key)).toEqual([
    'group-12',
    'order-5',
    'group-10',
    'order-2',
    'group-11',
    'order-1',
    'groups',
    'group-9',
    'earlier',
    'order-3',
  ]);
});
