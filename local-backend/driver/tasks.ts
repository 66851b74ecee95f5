/*
 * Handles single orders for drivers, from the offer to the door, and holds the rules that groups
 * share. An order is offered while it is confirmed and has no driver; accept puts the driver on
 * it, and the handlers made by step then move it through collected to delivered, or reject it.
 * isOffered, isOver and accept work for groups too, which is why the first and the last take a
 * list of parts.
 */
import { rejectOrder } from '../orders/decisions';
import { advance, hasReached, progressOf } from '../orders/progress';
import type { Stage } from '../orders/stages';
import { ok, refuse, type Reply, type SignedInHandler, wholeNumber } from '../protocol';
import type { Order, Person } from '../records';
import type { State } from '../state';
import { describeTasks } from './describeTask';
import { driversOnly } from './driversOnly';
import { pastDeliveries } from './pastDeliveries';

/**
 * Not wrapped in driversOnly, so that somebody whose status is not approved can still read it.
 */
export const readDriver: SignedInHandler = ({ person }) =>
  person.driver
    ? ok({ data: { id: person.id, name: `${person.name} ${person.fname}`, ...person.driver } })
    : refuse(404, 'You are not registered as a driver.');

export const listAvailable = listOf((order) => isOffered([order]));
export const listActive = listOf((order, { id }) => order.driver?.id === id && !isOver(order));
export const listHistory = listOf(
  (order, { id }) => order.driver?.id === id && isOver(order),
  pastDeliveries,
);

/** An order that is part of a group stands with its group only. */
function listOf(
  isWanted: (order: Order, driver: Person) => boolean,
  more: (state: State) => Order[] = () => [],
) {
  return driversOnly(({ person, headers }, state) => {
    // filter makes a new array, so sorting it leaves the order of state.orders alone.
    const orders = state.orders
      .filter((order) => !order.groupId && isWanted(order, person))
      .sort((one, other) => other.placedAt - one.placedAt);
    return ok({ data: describeTasks([...orders, ...more(state)], state, headers.host) });
  });
}

/** Whether drivers may take an order, all of whose businesses have confirmed it. */
export const isOffered = (parts: Order[]) =>
  parts.length > 0 &&
  parts.every((part) => !part.driver && !part.rejection && progressOf(part).stage === 'confirmed');

/**
 * A rejected order is over as well, so a failed delivery moves from the active list to the
 * history.
 */
export const isOver = (order: Order) =>
  !!order.rejection || progressOf(order).stage === 'delivered';

/**
 * Parts of a group are left out, so they can't be taken one by one: their ids give 404 here.
 */
export const acceptOrder = driversOnly(({ person, params }, state) =>
  accept(
    person,
    state.orders.filter((order) => !order.groupId && order.id === wholeNumber(params.id)),
  ),
);

/** From now on the order moves when its driver says so. */
export function accept({ id, name, fname, phone }: Person, parts: Order[]): Reply {
  // Has to come before isOffered, which is false for an empty list too and would turn the 404 into
  // a 409.
  if (!parts.length) return refuse(404, 'There is no such order.');
  if (!isOffered(parts)) return refuse(409, 'This order is taken already.');
  for (const part of parts) {
    part.driver = { id, name: `${name} ${fname}`, phone };
    // With this value, endShiftOf no longer picks the order as one waiting at confirmed.
    part.waitsAt = 'placed';
    advance(part, 'taken');
  }
  return ok({});
}

export const pickUpOrder = step(['taken', 'collected'], (order) => {
  advance(order, 'collected');
  return ok({});
});

export const deliverOrder = step(['collected', 'delivered'], (order) => {
  advance(order, 'delivered');
  return ok({});
});

const REASONS: Record<string, string> = {
  no_answer: 'The driver could not reach you.',
  refused: 'The order was not accepted at the door.',
  wrong_address: 'The driver did not find the address.',
  phone_off: 'Your phone was switched off.',
  other: 'The order could not be delivered.',
};

export const failOrder = step(['collected', 'delivered'], (order, state, reason) => {
  // A missing reason becomes the text "undefined", which is not in the list and gives 422.
  const words = REASONS[String(reason)];
  if (!words) return refuse(422, 'Please choose one of the reasons.');
  rejectOrder(state, order, words);
  // The mark goes onto the rejection, so rejectOrder has to run first.
  order.rejection!.atTheDoor = true;
  return ok({});
});

/** A step of an order that the driver has, from one stage on until it reaches the other. */
function step(
  [from, until]: [Stage, Stage],
  take: (order: Order, state: State, reason: unknown) => Reply,
): SignedInHandler {
  return driversOnly(({ person, params, body }, state) => {
    // The driver is part of the search, so another driver's order looks like an unknown one.
    const order = state.orders.find(
      (one) => !one.groupId && one.id === wholeNumber(params.id) && one.driver?.id === person.id,
    );
    if (!order) return refuse(404, 'There is no such order.');
    // The first stage is included and the second is not: picking up works at taken, but a repeated
    // request at collected gets 409.
    return hasReached(order, from) && !hasReached(order, until) && !order.rejection
      ? take(order, state, body.reason)
      : refuse(409, 'This order is at another step by now.');
  });
}
