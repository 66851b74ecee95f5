/*
 * Checks where rows of the inbox lead: to an order, to a campaign's page or nowhere, and that a
 * campaign is counted apart from its destination.
 */
import { findInboxTarget } from './tapTarget';

const order = (id: unknown) => ({
  name: 'Main',
  params: { screen: 'ExploreTab', params: expect.objectContaining({ selectedOrderId: id }) },
});

// The ids keep their form, number or text. An order under menu_order_id leads nowhere, since inbox
// rows are searched for fewer names than push messages.
test.each([
  ['an order', 'customer_order', { type: 'customer_order', order_id: 5 }, order(5)],
  ['a group', 'customer_order', { type: 'menu_order_group', order_group_id: 77 }, order(77)],
  ['the orders', 'system', { screen: 'MyOrders', orderId: '4' }, order('4')],
  ['an order by another name', 'system', { type: 'customer_order', menu_order_id: 4 }, undefined],
  ['a broken id', 'customer_order', { type: 'customer_order', order_id: '5/../6' }, undefined],
  ['a delivery', 'delivery_order', { type: 'delivery_order', order_id: 4 }, undefined],
  [
    'a business',
    'marketing',
    { screen: 'BusinessDetail', id: 3 },
    { name: 'BusinessDetail', params: { id: 3, fromNotification: 'marketing' } },
  ],
  ['no business', 'marketing', { screen: 'BusinessDetail' }, undefined],
])('a row about %s', (_about, type, data, destination) => {
  expect(findInboxTarget({ type, data }).destination).toEqual(destination);
});

test('an opened campaign counts even when it leads nowhere', () => {
  const data = { type: 'marketing_notification', campaign_id: '8' };
  // toEqual ignores a destination that is present but undefined.
  expect(findInboxTarget({ type: 'system', data })).toEqual({ campaignId: '8' });
});
