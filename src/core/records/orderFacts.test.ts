/*
 * Checks what the order predicates answer together for pairs of an order's and a delivery's
 * status, including other spellings and names such as " New " and "Canceled".
 */
import {
  isActiveMenuOrder,
  isAttentionOrder,
  isOrderCancelled,
  isOrderDelivered,
} from './orderFacts';

test.each([
  ['pending', '', 'active, waits'],
  ['admin_confirmed', '', 'active, waits'],
  [' New ', '', 'active, waits'],
  ['business_confirmed', 'pending_driver', 'active'],
  ['on_hold', '', 'active'],
  ['', 'driver_heading_to_customer', 'active'],
  ['delivery_picked', 'delivered', 'delivered'],
  ['COMPLETED', '', 'delivered'],
  ['Canceled', '', 'cancelled'],
  ['rejected', 'delivery_rejected', 'cancelled'],
  ['', '', ''],
])('an order that is "%s" / "%s" is %s', (status, delivery_status, answers) => {
  // The id matters: without one, `isActiveMenuOrder` is false whatever the statuses are.
  const order = { id: 7, status, delivery_status };
  // Answers are joined in this order, so a row has to write "active, waits", not "waits, active".
  const told = [
    isActiveMenuOrder(order) && 'active',
    isOrderDelivered(order) && 'delivered',
    isOrderCancelled(order) && 'cancelled',
    isAttentionOrder(order) && 'waits',
  ];
  expect(told.filter(Boolean).join(', ')).toBe(answers);
});
