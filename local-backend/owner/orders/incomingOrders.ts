/*
 * Lets owners list, read and decide on the orders at their businesses, and keeps new ones coming.
 * Listing can itself place an order, so it changes the state although it looks like a plain read.
 * Reading and deciding share a wrapper that finds the order among the owner's own, and what is
 * read loses the customer's details on its way out. Another handler places a stranger's order at
 * once.
 */
import { confirmOrder, rejectOrder } from '../../orders/decisions';
import { describeOrder, describeOrders } from '../../orders/describeOrder';
import { stateOf } from '../../orders/groupParts';
import { hasReached, progressOf } from '../../orders/progress';
import { placeStrangerOrder } from '../../orders/strangerOrder';
import { IDS, withoutFields } from '../../orders/withoutFields';
import {
  type Handler,
  ok,
  refuse,
  refuseFields,
  type Reply,
  type SignedInHandler,
  type SignedInRequest,
} from '../../protocol';
import type { Order, Person } from '../../records';
import { keep, type State } from '../../state';
import { businessesOf } from '../../directory/businesses';

const MINUTE = 60_000;
const BETWEEN_ORDERS = 4 * MINUTE;
/** An owner who lets this many wait gets no more. */
const MOST_WAITING = 8;

export const listIncomingOrders: SignedInHandler = ({ person, query }, state) => {
  // This runs before the orders are collected, so that a new one is already in this answer.
  bringNewOrder(person, state);
  const ids = businessesOf(person, state).map(({ id }) => id);
  const [businessId, status] = [query.get('business_id'), query.get('status')];
  // Ownership is tested whatever the query says, so asking for somebody else's business gives an
  // empty list and not an error.
  const isWanted = (order: Order) =>
    ids.includes(order.businessId) &&
    (!businessId || order.businessId === Number(businessId)) &&
    (!status || stateOf(order, state).status === status);
  return ok({ data: describeOrders(state, isWanted).map(forOwner) });
};

export const readIncomingOrder = withOwnOrder((order, _request, state) =>
  ok(forOwner(describeOrder(order, state))),
);

export const decideOnOrder = withOwnOrder((order, { body }, state) => {
  // A reason of nothing but blanks is trimmed to an empty text and counts as missing.
  const reason = typeof body.rejection_reason === 'string' ? body.rejection_reason.trim() : '';
  if (body.status !== 'business_confirmed' && body.status !== 'rejected') {
    return refuseFields({ status: 'An order is confirmed or rejected.' });
  }
  if (body.status === 'rejected' && !reason) {
    return refuseFields({ rejection_reason: 'Please tell the customer why.' });
  }
  // The order has to be exactly at this step: before it the decision is too early, and once it is
  // made the status has moved on, so a second one gets the 409 as well.
  if (progressOf(order).status !== 'admin_confirmed') {
    return refuse(409, 'This order does not wait for you.');
  }
  if (body.status === 'rejected') rejectOrder(state, order, reason);
  else confirmOrder(state, order);
  return ok({ message: 'Saved.' });
});

/** Places an order as a customer would: {businessId}, or at the sample owner's restaurant. */
export const orderAsStranger: Handler = ({ body }, state) => {
  const order = placeStrangerOrder(state, Number(body.businessId ?? 101));
  return order ? ok({ id: order.id }) : refuse(404, 'Nothing can be ordered there.');
};

export function withOwnOrder(
  handle: (order: Order, request: SignedInRequest, state: State) => Reply,
): SignedInHandler {
  return (request, state) => {
    const ids = businessesOf(request.person, state).map(({ id }) => id);
    const order = state.orders.find(
      ({ id, businessId }) => String(id) === request.params.id && ids.includes(businessId),
    );
    // Another owner's order and one that doesn't exist get the same answer, so the reply doesn't
    // tell which ids are taken.
    return order ? handle(order, request, state) : refuse(404, 'There is no such order.');
  };
}

/** Owners aren't to know who gets what they sell, nor where. The notes are for them. */
const OF_CUSTOMER = ['customer_name', 'phone', 'address', 'latitude', 'longitude'];

const forOwner = (order: object) => withoutFields(order, [...OF_CUSTOMER, ...IDS, 'business']);

/** When the next stranger orders from an owner's first business, by the owner. */
const nextOrders = keep(() => new Map<number, number>());

/** While an owner looks at their orders, a new one comes now and then. */
function bringNewOrder(person: Person, state: State) {
  const now = Date.now();
  const next = nextOrders(state).get(person.id);
  // The first look finds no time and only sets one. Looking at minute 0 sets minute 4, a look at
  // minute 3 changes nothing, and one at minute 5 places an order and sets minute 9.
  if (next && now < next) return;
  // The time moves on even if no order is placed below, so an owner with too many waiting is asked
  // about again after another four minutes.
  nextOrders(state).set(person.id, now + BETWEEN_ORDERS);
  // A registration is there until a business is approved, so businesses still waiting or refused
  // are passed over.
  const business = businessesOf(person, state).find(({ registration }) => !registration);
  // Orders count as waiting until they are confirmed or rejected. Without an approved business the
  // id is undefined and nothing matches.
  const waiting = state.orders.filter(
    (order) =>
      order.businessId === business?.id && !hasReached(order, 'confirmed') && !order.rejection,
  );
  if (next && business && waiting.length < MOST_WAITING) placeStrangerOrder(state, business.id);
}
