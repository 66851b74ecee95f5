/*
 * Says who brings an order and where that driver is now, for a single order or a group. The
 * handlers pick the customer's parts, drop the rejected ones and ask for a position, which is
 * either a known one or a point worked out from the progress along the streets. Without both a
 * position and a driver the answer is empty.
 */
import { findBusiness } from '../directory/businesses';
import { drivers } from '../data/drivers';
import { positionOf } from '../directory/describeBusiness';
import { findDriver } from '../driver/positions';
import { findRoute, pointAlong, type Position } from '../maps/streets';
import { ok, refuse, type SignedInHandler } from '../protocol';
import type { Order } from '../records';
import type { State } from '../state';
import { hasReached, progressOf } from './progress';

export const VEHICLE = 'motorcycle';

/** Who brings an order, once somebody has accepted it. All parts of a group have the same driver. */
export function driverOf(order: Order) {
  if (!hasReached(order, 'taken') || order.rejection) return undefined;
  // Using the group's id before the order's own gives the parts the same driver. With three
  // drivers, group 7 gets the one at index 1, at each request anew.
  return order.driver ?? drivers[(order.groupId ?? order.id) % drivers.length];
}

/** The driver goes to each business in turn, and from the last one along the streets to the customer. */
function locateDriver(parts: Order[], state: State): Position | undefined {
  const [first] = parts;
  if (!first) return undefined;
  // The first part's progress stands for the whole group.
  const { stage, share } = progressOf(first);
  const shops = parts.map(({ businessId }) => positionOf(findBusiness(state, businessId)));
  const last = shops.at(-1);
  if (!last || !hasReached(first, 'taken') || stage === 'delivered') return undefined;
  // A position that is really known comes before the worked-out one, be it stored on the order or
  // found for its driver.
  const known = first.driverPosition ?? (first.driver && findDriver(state, first.driver.id));
  if (known) return known;
  if (stage === 'collected') return pointAlong(findRoute(last, first.deliverTo), share);
  // Between the way to the shops and the way to the customer, the driver stands at the last
  // business.
  if (stage !== 'taken') return last;
  // Nobody knows where the driver set out, so the way begins at a fixed distance from the first
  // shop and stays the same between requests.
  const start = { lat: shops[0]!.lat + 0.011, lon: shops[0]!.lon - 0.013 };
  // Pairs each stop with the next: for shops A and B the legs are start to A and A to B. The last
  // shop is cut off because no leg begins there.
  const legs = [start, ...shops]
    .slice(0, -1)
    .flatMap((from, index) => findRoute(from, shops[index]!));
  return pointAlong(legs, share);
}

export const locateOrderDriver = locateFor('id');
export const locateGroupDriver = locateFor('groupId');

function locateFor(field: 'id' | 'groupId'): SignedInHandler {
  return ({ person, params }, state) => {
    // Somebody else's order is treated like one that doesn't exist.
    const parts = state.orders.filter(
      (order) => order[field] === Number(params.id) && order.customerId === person.id,
    );
    if (parts.length === 0) return refuse(404, 'There is no such order.');
    // If the businesses have rejected all parts, the list is empty and the answer has no location,
    // rather than being a 404.
    const taken = parts.filter(({ rejection }) => !rejection);
    return describeLocation(taken, state);
  };
}

function describeLocation(parts: Order[], state: State) {
  const position = locateDriver(parts, state);
  const driver = parts[0] && driverOf(parts[0]);
  return ok(
    position && driver
      ? {
          location: {
            lat: position.lat,
            lng: position.lon,
            driver_name: driver.name,
            driver_phone: driver.phone,
            vehicle: VEHICLE,
          },
        }
      : {},
  );
}
