/*
 * Answers what customers ask about their past and present orders: the list, one status, items to
 * buy again, recent businesses and orders still to be rated. The answers are worked out from
 * state.orders at each request, narrowed to the signed-in person. Rating is the one thing here
 * that writes, and the flag it sets takes the order off the feedback list.
 */
import { findBusiness } from '../directory/businesses';
import { describeBusiness } from '../directory/describeBusiness';
import { findMenu } from '../menus/catalogue';
import { describeItem } from '../menus/describeItem';
import { ok, refuse, refuseFields, type SignedInHandler, wholeNumber } from '../protocol';
import type { Order, Person } from '../records';
import type { State } from '../state';
import { describeOrders } from './describeOrder';
import { stateOf } from './groupParts';
import { progressOf } from './progress';
import { forCustomer } from './withoutFields';

export const listMyOrders: SignedInHandler = ({ person }, state) =>
  ok(describeOrders(state, (order) => order.customerId === person.id).map(forCustomer));

export const readMyOrder: SignedInHandler = ({ person, params }, state) => {
  const order = findMine(person, params.id, state);
  return order
    ? ok({ status: stateOf(order, state).status })
    : refuse(404, 'There is no such order.');
};

/** What somebody ordered before, most often first. */
export const listBuyAgain: SignedInHandler = ({ person, query }, state) => {
  const businessId = wholeNumber(query.get('business_id'));
  const bought = new Map<number, { order: Order; times: number; last: number }>();
  for (const order of state.orders) {
    // Rejected orders were never received, so they don't count as bought.
    if (order.customerId !== person.id || order.rejection) continue;
    if (businessId && order.businessId !== businessId) continue;
    for (const { itemId } of order.lines) {
      const { times = 0, last = 0 } = bought.get(itemId) ?? {};
      // This counts lines, not quantities: three of an item on one line add 1. The order kept is
      // the last one walked over, and it serves only to find the menu.
      bought.set(itemId, { order, times: times + 1, last: Math.max(last, order.placedAt) });
    }
  }
  // Items that are no longer on the menu drop out, since they can't be ordered again.
  const rows = [...bought].flatMap(([itemId, { order, times, last }]) => {
    const menu = findMenu(state, order.businessId);
    const item = menu?.find(itemId);
    return item
      ? {
          ...describeItem(item, state),
          // The first tab shows them without their menu.
          currency: menu?.currency,
          menu_item_id: itemId,
          times_ordered: times,
          last_ordered_at: new Date(last).toISOString(),
        }
      : [];
  });
  // Equal counts are settled by the latest purchase. The dates are ISO strings in UTC, so
  // comparing them as text puts them in order of time.
  rows.sort(
    (one, other) =>
      other.times_ordered - one.times_ordered ||
      other.last_ordered_at.localeCompare(one.last_ordered_at),
  );
  // The limit applies after sorting, so it cuts off what was bought least.
  return ok({ items: rows.slice(0, wholeNumber(query.get('limit')) ?? 30) });
};

export const listRecentBusinesses: SignedInHandler = ({ person, query }, state) => {
  const mine = state.orders
    .filter(({ customerId }) => customerId === person.id)
    .sort((one, other) => other.placedAt - one.placedAt);
  // A Set keeps the order in which ids first appear, so the businesses stay sorted by their newest
  // order. Orders from shops 5, 3 and 5 give 5, then 3.
  const ids = [...new Set(mine.map(({ businessId }) => businessId))];
  // The limit shortens the list of businesses only; the counts still cover the person's whole
  // history, rejected orders included.
  const recent = ids.slice(0, wholeNumber(query.get('limit')) ?? 10).map((id) => ({
    ...describeBusiness(findBusiness(state, id), 'en', state),
    orders_count: mine.filter(({ businessId }) => businessId === id).length,
  }));
  return ok({ businesses: recent });
};

export const listPendingFeedback: SignedInHandler = ({ person, query }, state) => {
  // An order waits for feedback once it is delivered and until rateOrder has marked it.
  const waiting = describeOrders(
    state,
    (order) =>
      order.customerId === person.id && !order.rated && progressOf(order).status === 'delivered',
  );
  const data = waiting.slice(0, wholeNumber(query.get('limit')) ?? 10).map(forCustomer);
  return ok({ data });
};

export const rateOrder: SignedInHandler = ({ person, params, body }, state) => {
  const order = findMine(person, params.id, state);
  if (!order) return refuse(404, 'There is no such order.');
  // The checks run from the order to the rating, so a second attempt gets the 409 even if its
  // stars are invalid.
  if (progressOf(order).status !== 'delivered')
    return refuse(422, 'This order is still on its way.');
  if (order.rated) {
    return refuse(409, 'You have rated this order already.', { already_submitted: true });
  }
  const rating = wholeNumber(body.rating);
  // A missing rating and a 0 are both refused here, as is anything above 5. Nothing has been
  // changed up to this point, so the customer can try again.
  if (!rating || rating > 5) return refuseFields({ rating: 'Please choose one to five stars.' });
  order.rated = true;
  return ok({ message: 'Thank you.' });
};

/**
 * Ownership is part of the search: the id of another customer's order finds nothing, and callers
 * answer as if there were no such order.
 */
const findMine = (person: Person, id: unknown, { orders }: State) =>
  orders.find((order) => order.customerId === person.id && order.id === wholeNumber(id));
