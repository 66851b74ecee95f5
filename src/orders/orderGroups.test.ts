/*
 * Checks what is said of one part at each stage of its group.
 */
import { describeCollectedPart } from './orderGroups';
import { readOrder } from './readOrder';
import { readOrderGroup } from './readOrderGroup';

/**
 * The id is text while the part has the number 7; they match once both are normalized.
 */
const picked = [{ business_id: '7', status: 'delivery_picked' }];

// The first two rows differ only in the pickup. The last has none, yet counts as delivered,
// because the group's end is checked first.
test.each([
  ['delivery_accepted', 'driver_heading_to_business', [], null],
  ['delivery_accepted', 'driver_heading_to_business', picked, 'myOrders.pickedUp'],
  ['delivery_picked', 'driver_heading_to_customer', picked, 'myOrders.orderOnTheWay'],
  ['delivered', 'delivered', picked, 'myOrders.delivered'],
  ['completed', null, [], 'myOrders.delivered'],
])('a part is as far as its group once it is collected: %s', (state, status, pickups, words) => {
  const group = readOrderGroup({ id: 1, aggregate_status: state, delivery: { status, pickups } });
  expect(describeCollectedPart(readOrder({ business_id: 7 }), group)).toBe(words);
});
