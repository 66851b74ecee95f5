/*
 * Checks how raw orders and groups from the server become the tasks of one list, and how the stops
 * of a group are judged from there. Everything is read through `mergeDeliveryTasks`, so the tests
 * cover the same path as the app's lists.
 */
import {
  getDeliveryTaskKey,
  mergeDeliveryTasks,
  type GroupDelivery,
  type SingleDelivery,
} from './deliveryTasks';
import { getGroupPickupAction, isGroupFullyPickedUp } from './groupPickups';

const readSingle = (order: object) =>
  mergeDeliveryTasks([{ id: 5, ...order }], [])[0] as SingleDelivery;
const readGroup = (group: object) =>
  mergeDeliveryTasks([], [{ id: 5, ...group }])[0] as GroupDelivery;

test('the lists of a tab become one, without what is no task', () => {
  // The group claims to be a "single", but the reader sets the type by the list that it came in.
  // Otherwise both tasks would have the key "single:5".
  const tasks = mergeDeliveryTasks(
    [{ id: 5 }, null, 'x', { id: '../5' }, { total: 3 }],
    [{ id: 5, type: 'single' }],
  );
  expect(tasks.map(getDeliveryTaskKey)).toEqual(['single:5', 'group:5']);
  // Anything but an array counts as an empty list, even a lone record with a valid id.
  expect(mergeDeliveryTasks(undefined, { id: 5 })).toEqual([]);
});

test.each([
  [
    { latitude: '36.2', longitude: '44.01' },
    { latitude: 36.2, longitude: 44.01 },
  ],
  [{ latitude: 0, longitude: 0 }, undefined],
  [{ latitude: '', longitude: null }, undefined],
  [{ latitude: 36.2 }, undefined],
])('a customer at %j is at %j', (place, position) => {
  expect(readSingle(place).customer.position).toEqual(position);
  // A group holds the place in a record of its own, and has no customer at all without it.
  expect(readGroup({ customer_destination: place }).customer?.position).toEqual(position);
});

test('what is due is read from text, and in the currency of the order', () => {
  expect(readSingle({ total: '25.5', currency: 'usd' })).toMatchObject({
    total: 25.5,
    currency: 'USD',
  });
  expect(readGroup({ amount_due: '15000.00' })).toMatchObject({
    amount_due: 15000,
    currency: 'IQD',
  });
  // A missing amount means that nothing is due, while an unreadable one stays undefined, so that
  // it can't pass for 0.
  expect([null, 'a lot'].map((sent) => readGroup({ amount_due: sent }).amount_due)).toEqual([
    0,
    undefined,
  ]);
});

test('a task that nobody has begun waits for a driver, but not once it is called off', () => {
  // The order's own status counts only where no delivery status was sent.
  expect([readSingle({}), readGroup({}), readSingle({ status: 'rejected' })]).toMatchObject([
    { delivery_status: 'pending_driver' },
    { delivery_status: 'pending_driver' },
    { delivery_status: 'delivery_rejected' },
  ]);
});

test('a stop is collected once, and a group is complete with its last stop', () => {
  // Six entries go in and five stops come out: the null added at the end is dropped, but a stop
  // whose status is null is kept, with nothing to report.
  const { pickups } = readGroup({
    pickups: ['pending_driver', 'driver_arrived_at_business', 'delivery_picked', 'other', null]
      .map((status, index) => ({ id: index + 1, status }))
      .concat(null as never),
  });
  expect(pickups.map(getGroupPickupAction)).toEqual(['picked-up', 'picked-up', null, null, null]);

  const collected = { status: 'delivery_picked' };
  const isComplete = (stops: object[]) => isGroupFullyPickedUp(readGroup({ pickups: stops }));
  expect(isComplete([collected, collected])).toBe(true);
  expect(isComplete([collected, { status: 'driver_arrived_at_business' }])).toBe(false);
  // `every` is true for an empty list, so a group without stops needs the check of its length.
  expect(isComplete([])).toBe(false);
});
