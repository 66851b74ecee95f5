/*
 * Checks the list of steps, the choice whether to follow a driver, and the minutes left. The
 * records come from readOrder, so the reading of the server's raw fields is tested along with the
 * rules that build on it.
 */
import { getRemainingEta, getTrackingSteps, shouldTrackDriverLocation } from './orderStatus';
import { readOrder } from './readOrder';

test('the steps keep their order, and what is not told is pending', () => {
  // The entries come in the wrong order, "x" matches no step and is dropped, and the empty status
  // of "delivered" turns into "pending".
  const tracking = [
    { key: 'delivered', status: '' },
    { key: 'x', status: 'current' },
    { key: 'waiting_driver', status: 'current' },
    { key: 'submitted', status: 'completed' },
  ];
  expect(getTrackingSteps(readOrder({ tracking })).map(({ state }) => state)).toEqual([
    'completed',
    'pending',
    'pending',
    'current',
    'pending',
    'pending',
    'pending',
  ]);
});

const HEADING = 'driver_heading_to_customer';

// A completed order stops the following even while the delivery still says the driver is heading
// there. In the last case the status inside "delivery" wins over the one beside it.
test.each([
  [{ delivery: { status: HEADING } }, true],
  [{ delivery_status: HEADING, status: 'delivery_picked' }, true],
  [{ delivery: { status: HEADING }, status: 'completed' }, false],
  [{ delivery: { status: 'driver_arrived_at_business' }, delivery_status: HEADING }, false],
])('the driver of %j is followed: %s', (order, followed) => {
  expect(shouldTrackDriverLocation(readOrder({ ...order }))).toBe(followed);
});

test.each([
  [30, 1],
  [61, 2],
  [-1, null],
  [NaN, null],
])('in %d seconds are %s minutes', (seconds, minutes) => {
  // Part minutes round up, so 30 seconds give 1 and 61 give 2. "soon" is no time and counts as
  // long past, which gives null.
  const time = new Date(Date.now() + seconds * 1000);
  const estimated_delivery_at = Number.isNaN(seconds) ? 'soon' : time.toISOString();
  expect(getRemainingEta(readOrder({ delivery: { estimated_delivery_at } }))).toBe(minutes);
});
