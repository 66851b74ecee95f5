/*
 * Checks which reports on a group become a step with a key and a path, and which give null, so
 * that nothing can be sent.
 */
import { buildGroupDeliveryActionRequest as build } from './deliverySteps';

const group = '/driver/order-groups/7';

// Only the fields listed here are compared. In the last row an amount of 0 still makes a step,
// because the builder tests for null and not for a falsy value.
test.each([
  [
    { groupId: 7, action: 'accept' },
    { key: 'group:7:accept', path: `${group}/accept` },
  ],
  [
    { groupId: '7', action: 'picked-up', pickupId: 3 },
    { key: 'group:7:pickup:3:picked-up', path: `${group}/pickups/3/picked-up` },
  ],
  [
    { groupId: 7, action: 'delivered', amountCollected: ' 15000 ' },
    {
      key: 'group:7:delivered',
      path: `${group}/delivered`,
      body: { collection_confirmed: true, amount_collected: 15000 },
    },
  ],
  [{ groupId: 7, action: 'delivered', amountCollected: '0' }, { body: { amount_collected: 0 } }],
])('%j is sent', (wanted, step) => expect(build(wanted)).toMatchObject(step));

// The last two fail for different reasons: a pickup needs its stop, while "not-delivered" has no
// step for a group, whatever stop is given.
test.each([
  { groupId: 0, action: 'accept' },
  { groupId: -7, action: 'accept' },
  { groupId: 2.5, action: 'accept' },
  { groupId: '7/../8', action: 'accept' },
  { groupId: 7, action: 'delivered', amountCollected: '15,000' },
  { groupId: 7, action: 'delivered' },
  { groupId: 7, action: 'picked-up' },
  { groupId: 7, action: 'not-delivered', pickupId: 3 },
])('%j is not', (wanted) => expect(build(wanted)).toBeNull());
