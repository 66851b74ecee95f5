/*
 * Handles baskets that span several businesses: tells the limits, takes such an order, and lists
 * or reads a customer's groups. A request passes the checks of key, address, size and price before
 * anything is stored. Then one group record and one order per business go into the state, tied
 * together by groupId. The record holds just an id, a customer and a key, so totals, fee, status
 * and delivery are worked out from the orders at each read.
 */
import { findAddress } from '../account/addresses';
import {
  isRecord,
  ok,
  pageOf,
  refuse,
  refuseFields,
  type SignedInHandler,
  wholeNumber,
} from '../protocol';
import type { Order, OrderGroup } from '../records';
import type { State } from '../state';
import { type BasketProblem, priceBasket } from './basket';
import { stagesToWaitAt } from './decisions';
import { describeOrder, totalOf } from './describeOrder';
import { driverOf } from './drivers';
import { isCollected, partsOf } from './groupParts';
import { addOrder, placeOf } from './placeOrder';
import { MOST_OF_ONE } from './priceLine';
import { progressOf } from './progress';
import { forCustomer } from './withoutFields';

const FEE_PER_FURTHER_BUSINESS = 1000;
/**
 * The same object is sent to clients and checked by isWithinLimits, so the two can't drift apart.
 * The quantity per line is checked elsewhere, in priceLine, through the shared MOST_OF_ONE.
 */
const LIMITS = {
  max_businesses: 5,
  max_items_per_business: 50,
  max_items_total: 100,
  max_quantity_per_line: MOST_OF_ONE,
};

export const readAvailability: SignedInHandler = () =>
  ok({ enabled: true, limits: LIMITS, company_fee: { rate_iqd: FEE_PER_FURTHER_BUSINESS } });

/** Takes an order from several businesses whole, or not at all; a key serves for one. */
export const placeGroup: SignedInHandler = ({ person, body, headers }, state) => {
  const key = headers['idempotency-key'];
  // The key has to arrive twice, as a header and in the body, and both must be equal.
  if (typeof key !== 'string' || !key || key !== body.idempotency_key) {
    return refuseFields({ idempotency_key: 'The idempotency key is missing.' });
  }
  // Keys are compared within one customer, so two customers may use the same one. A repeat gets a
  // 409 even when its content is identical, not the first answer again.
  if (state.orderGroups.some((group) => group.customerId === person.id && group.key === key)) {
    return refuse(409, 'This key belongs to another order.', { code: 'idempotency_key_reused' });
  }

  const address = findAddress(person, body.address_id);
  if (!address) return refuseFields({ address_id: 'Please choose a delivery address.' });
  // Anything but a list becomes an empty one, which isWithinLimits turns down.
  const parts = Array.isArray(body.businesses) ? body.businesses.filter(isRecord) : [];
  if (!isWithinLimits(parts)) {
    return refuse(422, 'This basket is too large.', { code: 'basket_limit_exceeded' });
  }
  // Pricing comes before any write: a refusal here leaves no group behind, and the key can still
  // be used for another try.
  const baskets = priceParts(parts, state);
  if (!Array.isArray(baskets)) return baskets;

  const group: OrderGroup = {
    id: state.nextOrderGroupId,
    customerId: person.id,
    key,
  };
  state.nextOrderGroupId += 1;
  state.orderGroups.push(group);
  // The stages come back in the order of the baskets, and the loop below pairs them by index.
  const waits = stagesToWaitAt(
    state,
    baskets.map(({ businessId }) => businessId),
  );
  const shared = { customerId: person.id, groupId: group.id, pointsUsed: 0 };
  baskets.forEach((basket, index) => {
    // Built anew in each round, so no two orders share one place object.
    const deliverTo = placeOf(address, person);
    addOrder(state, { ...basket, ...shared, deliverTo, waitsAt: waits[index] });
  });
  return { status: 201, body: { order_group: describeGroup(group, state) } };
};

function isWithinLimits(parts: Record<string, unknown>[]): boolean {
  const sizes = parts.map(({ items }) => (Array.isArray(items) ? items.length : 0));
  // A Set keeps equal ids once, so a business sent twice makes it smaller than the list. Ids that
  // aren't numbers all become NaN, which a Set also counts as one value.
  const ids = new Set(parts.map(({ business_id }) => Number(business_id)));
  return (
    parts.length > 0 &&
    ids.size === parts.length &&
    parts.length <= LIMITS.max_businesses &&
    Math.max(...sizes) <= LIMITS.max_items_per_business &&
    sizes.reduce((total, size) => total + size, 0) <= LIMITS.max_items_total
  );
}

/** What each business gets, or the refusal of the first that can't take its part. */
function priceParts(parts: Record<string, unknown>[], state: State) {
  const baskets = [];
  for (const { business_id, items, note } of parts) {
    const basket = priceBasket(wholeNumber(business_id) ?? 0, items, state);
    if ('problem' in basket) return refusePart(state, business_id, basket.problem);
    // The parts are added up to one total in dinars, together with a fee in dinars, so another
    // currency can't be mixed in.
    if (basket.currency !== 'IQD')
      return refusePart(state, business_id, { kind: 'other_currency' });
    baskets.push({ ...basket, notes: typeof note === 'string' ? note : undefined });
  }
  return baskets;
}

/**
 * The Record type demands a code for each kind of problem. These codes differ from those of a
 * single order: below_minimum is basket_below_minimum here, but minimum_order_not_met in
 * placeOrder.
 */
const CODES: Record<BasketProblem['kind'] | 'other_currency', string> = {
  unknown_business: 'business_menu_inactive',
  menu_inactive: 'business_menu_inactive',
  closed: 'business_closed',
  below_minimum: 'basket_below_minimum',
  empty: 'invalid_basket_amount',
  invalid_quantity: 'invalid_basket_amount',
  unknown_item: 'unavailable_item',
  unavailable_item: 'unavailable_item',
  invalid_choices: 'invalid_variant_price',
  other_currency: 'currency_unsupported',
};

function refusePart(
  state: State,
  businessId: unknown,
  problem: BasketProblem | { kind: 'other_currency' },
) {
  const business = state.businesses.find(({ id }) => id === wholeNumber(businessId));
  return refuse(422, 'A part of this order can not be taken.', {
    code: CODES[problem.kind],
    business_id: businessId,
    business_name: business?.name.en,
    ...(problem.kind === 'below_minimum' && {
      data: { minimum: problem.minimum, currency: problem.currency },
    }),
  });
}

export const listGroups: SignedInHandler = ({ person, query }, state) => {
  // The filter makes a new array, so sorting it leaves the order in the state alone. Ids count
  // upwards, which puts the newest group first.
  const mine = state.orderGroups
    .filter(({ customerId }) => customerId === person.id)
    .sort((one, other) => other.id - one.id);
  const { data, ...meta } = pageOf(mine, query, 20);
  // Without any group the answer has neither data nor meta, so a caller can't count on them.
  if (!mine.length) return ok({});
  return ok({ data: data.map((group) => describeGroup(group, state)), meta });
};

export const readGroup: SignedInHandler = ({ person, params }, state) => {
  // Either form finds the group: ZZ-7 and 7 both lead to id 7. A group of another customer gives
  // the same 404 as one that doesn't exist.
  const group = state.orderGroups.find(
    (one) =>
      one.customerId === person.id && (codeOf(one) === params.id || String(one.id) === params.id),
  );
  return group
    ? ok({ order_group: describeGroup(group, state) })
    : refuse(404, 'There is no such order.');
};

export const codeOf = ({ id }: Pick<OrderGroup, 'id'>) => `ZZ-${id}`;

/**
 * Three parts cost 2 × 1,000 = 2,000. The lower bound of 0 keeps the fee from going negative when
 * no part is left.
 */
const feeOf = (parts: Order[]) => FEE_PER_FURTHER_BUSINESS * Math.max(0, parts.length - 1);

/** What the customer pays at the door. */
export const grandTotalOf = (parts: Order[]) =>
  parts.reduce((total, part) => total + totalOf(part), feeOf(parts));

/** One driver collects all parts, so they stand at the same stage, but for those that were refused. */
function describeGroup(group: OrderGroup, state: State) {
  const parts = state.orders.filter(({ groupId }) => groupId === group.id);
  const taken = partsOf(state, group);
  // When every part was refused, the first of all parts stands in, so the group can still report
  // its status.
  const [first = parts[0]] = taken;
  return {
    id: group.id,
    public_code: codeOf(group),
    aggregate_status: first && progressOf(first).status,
    currency: 'IQD',
    grand_total: grandTotalOf(taken),
    children_count: parts.length,
    business_count: parts.length,
    multi_business_fee: { amount: feeOf(taken) },
    delivery: first && describeDelivery(first, taken),
    orders: parts.map((part) => ({
      ...forCustomer(describeOrder(part, state)),
      business_id: part.businessId,
    })),
  };
}

function describeDelivery(first: Order, parts: Order[]) {
  const { delivery } = progressOf(first);
  // Whether one part is collected is judged with its fellow parts at hand, so the whole list goes
  // along.
  const collected = parts.filter((part) => isCollected(part, parts));
  const driver = driverOf(first);
  return {
    status: delivery,
    driver_name: driver?.name ?? null,
    driver_phone: driver?.phone ?? null,
    pickups: parts.map((part) => ({
      business_id: part.businessId,
      status: collected.includes(part) ? 'delivery_picked' : 'pending',
    })),
    completed_pickups: collected.length,
    pickup_count: parts.length,
  };
}
