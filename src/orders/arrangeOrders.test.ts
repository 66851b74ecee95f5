import { arrangeOrders } from './arrangeOrders';
import { readOrder } from './readOrder';
import { readOrderGroup } from './readOrderGroup';

const NOW = Date.parse('2026-06-03T12:00:00Z');
const minutesAgo = (minutes: number) => new Date(NOW - minutes * 60000).toISOString();

test('orders under way come first, then those that have just ended', () => {
  const orders = [
    { id: 1, status: 'delivered', delivered_at: minutesAgo(5) },
    { id: 2, status: 'pending', updated_at: minutesAgo(90) },
    { id: 3, status: 'delivered', delivered_at: minutesAgo(31), updated_at: minutesAgo(1) },
    { id: 4, status: 'delivered', order_group_id: '9' },
    { id: 5, status: 'pending', order_group_id: 8 },
  ];
  const groups = [
    { id: 9, aggregate_status: 'delivered', orders: [{ delivered_at: minutesAgo(60) }] },
    { id: 10, aggregate_status: 'confirmed' },
  ];
  const rows = arrangeOrders(
    { orders: orders.map(readOrder), groups: groups.map(readOrderGroup) },
    NOW,
  );
  expect(rows.map(({ key }) => key)).toEqual([
    'order-2',
    'order-5',
    'order-1',
    'groups',
    'group-10',
    'group-9',
    'earlier',
    'order-3',
  ]);
});
