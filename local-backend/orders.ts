/*
 * Describes orders and groups of orders, with a status that is worked out from the clock instead
 * of being stored. Both handlers filter the state's orders down to those of the signed-in person,
 * and both go through describeOrder, which asks stageOf where the order stands. Nothing here
 * changes the state, so the same order can read differently a few minutes later.
 */
import { businesses } from './data/businesses';
import { ok, pageOf, type SignedInHandler } from './protocol';
import type { Order } from './records';
import type { State } from './state';
import { translated } from './translations';

const MINUTES_PER_STAGE = 6;

/**
 * The order of these entries is the course of an order, and an order's own stage is an index into
 * them. Inserting one shifts the meaning of the stages that orders already have.
 */
const STAGES = [
  { status: 'pending', delivery: null },
  { status: 'admin_confirmed', delivery: null },
  { status: 'business_confirmed', delivery: 'pending_driver' },
  { status: 'delivery_accepted', delivery: 'driver_heading_to_business' },
  { status: 'delivery_accepted', delivery: 'driver_arrived_at_business' },
  { status: 'delivery_picked', delivery: 'driver_heading_to_customer' },
  { status: 'delivered', delivery: 'delivered' },
] as const;

export const listMyOrders: SignedInHandler = ({ person }, state) =>
  ok({ data: describeOrders(state, (order) => order.customerId === person.id) });

export const listMyOrderGroups: SignedInHandler = ({ person, query }, state) => {
  const mine = state.orders.filter(({ customerId }) => customerId === person.id);
  // Orders without a group give an empty list, which flatMap drops, so they don't show up among
  // the groups. The Set leaves one id per group.
  const groupIds = new Set(mine.flatMap(({ groupId }) => groupId ?? []));
  const groups = [...groupIds].map((id) =>
    describeGroup(
      id,
      mine.filter(({ groupId }) => groupId === id),
      state,
    ),
  );
  const { data, ...meta } = pageOf(groups, query, 20);
  return ok({ data, meta });
};

/** The orders that somebody may see, newest first, as customers, owners and drivers read them. */
export function describeOrders(state: State, isWanted: (order: Order) => boolean) {
  // The filter makes a new array, so sorting it leaves the order of state.orders as it was.
  return state.orders
    .filter(isWanted)
    .sort((one, other) => other.placedAt - one.placedAt)
    .map((order) => describeOrder(order, state));
}

/** Where an order stands by now. It follows from the clock, so nothing has to run in between. */
export function stageOf(order: Order, state: State) {
  const minutes = (Date.now() - state.startedAt) / 60_000;
  // Time counts from the start of the state, not from when the order was placed. After 13 minutes
  // two stages have passed, so an order that began at stage 1 stands at 3, with its driver heading
  // to the business. A waiting order stays at the stage it began with.
  const passed = order.waiting ? 0 : Math.floor(minutes / MINUTES_PER_STAGE);
  // The last entry is the end: a delivered order stays delivered however long the clock runs.
  const stage = STAGES[Math.min(order.stage + passed, STAGES.length - 1)];
  // Large numbers are capped above, so this catches a stage that is negative or not a whole
  // number.
  if (!stage) throw new Error(`Order ${order.id} begins at an unknown stage`);
  return stage;
}

function describeOrder(order: Order, state: State) {
  const { status, delivery } = stageOf(order, state);
  const business = businesses.find(({ id }) => id === order.businessId);
  // While a driver is still being looked for there is a delivery but nobody to name, so name and
  // phone stay null even if the order has a driver on it.
  const hasDriver = delivery !== null && delivery !== 'pending_driver';
  return {
    id: order.id,
    status,
    order_group_id: order.groupId ?? null,
    business: business && {
      id: business.id,
      ...translated('name', business.name, 'en'),
      logo: `pictures/logo/${business.picture}.svg`,
      phone: business.phone,
    },
    currency: 'IQD',
    subtotal: order.subtotal,
    delivery_price: order.deliveryPrice,
    total: order.subtotal + order.deliveryPrice,
    delivery: delivery && {
      status: delivery,
      driver_name: hasDriver ? order.driver?.name : null,
      driver_phone: hasDriver ? order.driver?.phone : null,
    },
    created_at: new Date(order.placedAt).toISOString(),
  };
}

/** One driver collects all parts, so they stand at the same stage. */
function describeGroup(id: number, parts: Order[], state: State) {
  // Status and delivery are taken from the first part and stand for the group. The grand total
  // adds up the totals of the parts, so each part's delivery price is in it.
  const orders = parts.map((part) => describeOrder(part, state));
  return {
    id,
    public_code: `ZZ-${id}`,
    aggregate_status: orders[0]?.status,
    currency: 'IQD',
    grand_total: orders.reduce((total, order) => total + order.total, 0),
    business_count: orders.length,
    delivery: orders[0]?.delivery,
    orders,
  };
}
