/*
 * Takes an order from a single business and holds the steps that group orders share. placeOrder
 * finds the address, has the basket priced, stores the order through addOrder, and takes off
 * points last. addOrder is the step that gives out order ids and sets the starting stage, and
 * placeGroup uses it too. Refusals all come before the order is stored, so a refused request
 * changes nothing.
 */
import { CURRENCIES } from '../../src/i18n/money';
import { findAddress, fullAddress } from '../account/addresses';
import { findBusiness } from '../directory/businesses';
import { pointsOf, spendPoints } from '../account/points';
import { refuse, refuseFields, type Reply, type SignedInHandler, wholeNumber } from '../protocol';
import type { Address, DeliveryPlace, Order, Person } from '../records';
import type { State } from '../state';
import { type BasketProblem, priceBasket } from './basket';
import { stagesToWaitAt } from './decisions';
import { totalOf } from './describeOrder';
import { stateOf } from './groupParts';

/** Each request is an order of its own, also one that says the same as the last. */
export const placeOrder: SignedInHandler = ({ person, params, body }, state) => {
  const address = findAddress(person, body.address_id);
  if (!address) return refuseFields({ address_id: 'Please choose a delivery address.' });
  const basket = priceBasket(wholeNumber(params.businessId) ?? 0, body.items, state);
  if ('problem' in basket) return refuseBasket(basket.problem);

  const order = addOrder(state, {
    ...basket,
    customerId: person.id,
    pointsUsed: 0,
    deliverTo: placeOf(address, person),
    waitsAt: stagesToWaitAt(state, [basket.businessId])[0],
    notes: typeof body.notes === 'string' ? body.notes : undefined,
  });
  // Points are settled after addOrder, because spendPoints is handed the finished order. Setting
  // pointsUsed here also changes the stored order, since addOrder returns the very object it put
  // into the state.
  if (body.use_zez_points === true) {
    const worth = order.subtotal + order.deliveryPrice;
    // Points count in dinars, so the worth is converted and rounded down. With 20,000 points, an
    // order worth 16,000 dinars uses 16,000, and with 5,000 points it uses 5,000.
    const inDinars = Math.floor(worth * CURRENCIES[order.currency].dinars);
    order.pointsUsed = Math.min(pointsOf(person, state), inDinars);
    if (order.pointsUsed > 0) spendPoints(person, order);
  }
  return {
    status: 201,
    body: { order: describePlaced(order, state), whatsapp_link: whatsAppLink(order, state) },
  };
};

/** It says neither whose menu it comes from nor in which currency. */
const describePlaced = (order: Order, state: State) => ({
  id: order.id,
  status: stateOf(order, state).status,
  subtotal: order.subtotal,
  delivery_price: order.deliveryPrice,
  zez_points_discount_iqd: order.pointsUsed,
  total: totalOf(order),
});

/**
 * The fields left out are set by addOrder, so no caller can choose an id or a starting time.
 */
type NewOrder = Omit<Order, 'id' | 'placedAt' | 'stage' | 'stageSince'>;

export function addOrder(state: State, order: NewOrder): Order {
  // One reading of the clock serves both times, so a new order starts its first stage exactly when
  // it is placed.
  const now = Date.now();
  const placed = {
    ...order,
    id: state.nextOrderId,
    placedAt: now,
    stage: 'placed' as const,
    stageSince: now,
  };
  state.nextOrderId += 1;
  state.orders.push(placed);
  return placed;
}

export const placeOf = (address: Address, person: Person): DeliveryPlace => ({
  name: `${person.name} ${person.fname}`,
  phone: address.mobile,
  address: fullAddress(address),
  lat: address.lat,
  lon: address.lon,
});

function refuseBasket(problem: BasketProblem): Reply {
  // There is no default case, so a new kind of problem without an answer shows up as a type error.
  switch (problem.kind) {
    case 'unknown_business':
      return refuse(404, 'This business has no menu.');
    case 'menu_inactive':
      return refuse(422, 'This menu takes no orders at the moment.', { code: 'menu_inactive' });
    case 'closed':
      return refuse(422, 'This business is closed.', {
        code: 'business_closed',
        today_hours: problem.hours,
        next_open_at: problem.nextOpening,
      });
    case 'below_minimum':
      return refuse(422, 'The order is below the minimum of this business.', {
        code: 'minimum_order_not_met',
        minimum_order_amount: problem.minimum,
        current_order_amount: problem.subtotal,
      });
    case 'unknown_item':
      return refuse(422, 'This cart has an item that is not on this menu.', {
        code: 'cart_business_mismatch',
      });
    case 'unavailable_item':
      return refuse(422, 'An item of this cart is not available right now.');
    case 'invalid_quantity':
      return refuse(422, 'There is too much of one item in this cart.');
    case 'invalid_choices':
      return refuse(422, 'Please choose the options of each item again.');
    case 'empty':
      return refuse(422, 'The cart is empty.');
  }
}

function whatsAppLink({ id, businessId }: Order, state: State): string {
  // The link takes the number without its leading plus: +9647500000101 becomes 9647500000101. The
  // text is encoded because a bare # would cut the query short.
  const phone = findBusiness(state, businessId).phone.slice(1);
  return `https://wa.me/${phone}?text=${encodeURIComponent(`Order #${id}`)}`;
}
