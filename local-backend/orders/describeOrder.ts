/*
 * Builds the full description of an order that the app reads: its state, money, lines, tracking
 * steps and seller. The state comes from the progress of the order and its group, the money from
 * what was fixed on the order. Names and pictures are looked up in today's menu, so they can
 * change or drop out after the order was placed, while prices can't. Nothing is written to the
 * state.
 */
import { CURRENCIES } from '../../src/i18n/money';
import { findBusiness } from '../directory/businesses';
import { bannerOf, logoOf, positionOf } from '../directory/describeBusiness';
import { pictureAddress } from '../files/uploads';
import { findMenu } from '../menus/catalogue';
import { describeVariant } from '../menus/describeItem';
import type { MenuItem } from '../menus/menu';
import { inAllLanguages } from '../translations';
import { roundAmount } from '../menus/prices';
import type { Order, OrderLine } from '../records';
import type { State } from '../state';
import { driverOf, VEHICLE } from './drivers';
import { stateOf } from './groupParts';
import { hasReached, progressOf, timeOfStage } from './progress';

/** The orders that somebody may see, newest first, as customers, owners and drivers read them. */
export function describeOrders(state: State, isWanted: (order: Order) => boolean) {
  // Sorting works on the filtered copy. Orders placed in the same millisecond fall back on their
  // ids, so the list keeps a steady order.
  return state.orders
    .filter(isWanted)
    .sort((one, other) => other.placedAt - one.placedAt || other.id - one.id)
    .map((order) => describeOrder(order, state));
}

/**
 * Points are held in dinars and are converted before they are taken off. With a dinars value of
 * 1,500, 3,000 points take off 2, so a subtotal of 12 with delivery at 3 comes to 13. The total
 * doesn't go below zero.
 */
export function totalOf({ subtotal, deliveryPrice, pointsUsed, currency }: Order): number {
  const discount = pointsUsed / CURRENCIES[currency].dinars;
  return roundAmount(Math.max(0, subtotal + deliveryPrice - discount));
}

export function describeOrder(order: Order, state: State) {
  const { stage } = progressOf(order);
  // This can be ahead of the stage above: a part of a group that the driver already has reads as
  // collected while the group is still under way.
  const { status, delivery } = stateOf(order, state);
  const driver = driverOf(order);
  const lines = order.lines.map((line, index) => describeLine(order, line, index, state));
  // A single added or removed line makes the invoice a second revision, and only then are the
  // payable and removed lines listed apart.
  const isRevised = order.lines.some(({ change }) => change);
  // A rejection counts as the last change; otherwise it is the time at which the present stage
  // began.
  const lastChange = order.rejection?.at ?? timeOfStage(order, stage);
  return {
    id: order.id,
    order_number: `#${order.id}`,
    status,
    order_group_id: order.groupId ?? null,
    business_id: order.businessId,
    business: describeSeller(order, state),
    currency: order.currency,
    subtotal: order.subtotal,
    delivery_price: order.deliveryPrice,
    discount: 0,
    zez_points_discount_iqd: order.pointsUsed,
    total: totalOf(order),
    items: lines,
    ...(isRevised && {
      payable_items: lines.filter((line) => line.invoice_payable),
      removed_items: lines.filter((line) => !line.invoice_payable),
    }),
    invoice_revision: isRevised ? 2 : 1,
    delivery: delivery && {
      status: delivery,
      estimated_delivery_at: isoTime(timeOfStage(order, 'delivered')),
      driver_name: driver?.name ?? null,
      driver_phone: driver?.phone ?? null,
      vehicle: driver ? VEHICLE : null,
    },
    delivery_status: delivery,
    tracking: describeTracking(order),
    customer_name: order.deliverTo.name,
    phone: order.deliverTo.phone,
    address: order.deliverTo.address,
    latitude: order.deliverTo.lat,
    longitude: order.deliverTo.lon,
    notes: order.notes ?? null,
    delivery_method: 'delivery',
    payment_method: 'cash_on_delivery',
    created_at: isoTime(order.placedAt),
    updated_at: isoTime(lastChange),
    delivered_at: status === 'delivered' ? isoTime(timeOfStage(order, 'delivered')) : null,
    rejection_reason: order.rejection?.reason ?? null,
  };
}

const isoTime = (time: number) => new Date(time).toISOString();

/**
 * The currency is that of the order, not one looked up from the business.
 */
function describeSeller({ businessId, currency }: Order, state: State) {
  const business = findBusiness(state, businessId);
  const position = positionOf(business);
  const logo = logoOf(business);
  return {
    id: business.id,
    ...inAllLanguages('name', business.name),
    logo,
    banner: bannerOf(business),
    image_url: logo,
    phone: business.phone,
    whatsapp: business.phone,
    latitude: position.lat,
    longitude: position.lon,
    currency,
  };
}

/** The steps as customers follow them, each with the stage that completes it. */
const STEPS = [
  ['submitted', 'placed'],
  ['admin_approved', 'checked'],
  ['business_approved', 'confirmed'],
  ['waiting_driver', 'taken'],
  ['driver_assigned', 'collected'],
  ['picked_up', 'delivered'],
  ['delivered', 'delivered'],
] as const;

function describeTracking(order: Order) {
  // The first step that isn't completed is the current one. For an order that has reached
  // collected but not delivered, that is picked_up. The last two steps complete together, so
  // delivered goes straight from pending to completed. Once all are done the index is -1 and
  // matches no step.
  const current = STEPS.findIndex(([, doneAt]) => !hasReached(order, doneAt));
  return STEPS.map(([key, doneAt], index) => {
    const isDone = hasReached(order, doneAt);
    // A rejected order shows the rejection at the step where it stopped; the steps after it stay
    // pending.
    const underWay = order.rejection ? 'rejected' : 'current';
    return {
      key,
      status: isDone ? 'completed' : index === current ? underWay : 'pending',
      at: isDone ? isoTime(timeOfStage(order, doneAt)) : null,
    };
  });
}

function describeLine(order: Order, line: OrderLine, index: number, state: State) {
  // The item may be gone from the menu. The line then keeps its ids, quantity and price but goes
  // without names, picture and choices.
  const item = findMenu(state, order.businessId)?.find(line.itemId);
  const isRemoved = line.change?.kind === 'removed';
  // A removed line stays in the list with the quantity that was ordered, but counts as 0 in its
  // total. Three at 2.50 give 7.50, and 0 once removed.
  const quantity = isRemoved ? 0 : line.quantity;
  const total = roundAmount(line.price * quantity);
  const picture = item && pictureAddress('item', item.picture);
  // The line's id follows from its place, so it holds only while the order of the lines does: the
  // second line of order 12 is 1202.
  return {
    id: order.id * 100 + index + 1,
    item_id: line.itemId,
    ...(item && inAllLanguages('name', item.name)),
    menu_item: { id: line.itemId, final_price: line.price, image_url: picture },
    image_url: picture,
    original_qty: line.quantity,
    effective_quantity: quantity,
    qty: line.quantity,
    quantity: line.quantity,
    price: line.price,
    effective_line_subtotal: total,
    total,
    is_removed_from_invoice: isRemoved,
    invoice_payable: !isRemoved,
    adjustment_reason: line.change?.kind === 'removed' ? line.change.reason : null,
    is_added_to_invoice: line.change?.kind === 'added',
    replacement_for_item_id:
      line.change?.kind === 'added' ? (line.change.replacesItemId ?? null) : null,
    ...(item && describeChoices(item, line, state)),
  };
}

function describeChoices(item: MenuItem, line: OrderLine, state: State) {
  // A line without a variant, or with one that the item no longer has, gets null in the four
  // fields below.
  const variant = item.variants.find(({ id }) => id === line.variantId);
  const described = variant && describeVariant(variant);
  return {
    variant: described ?? null,
    variant_label: described?.label ?? null,
    size: described?.size ?? null,
    color: described?.color ?? null,
    option_selections: item.optionGroups.flatMap((group) => {
      // Going through the item's groups puts the choices in the order of the menu, not in the
      // order they were picked. Groups without a choice are left out.
      const chosen = group.options.filter(({ id }) => line.optionIds.includes(id));
      const options = chosen.map(({ id, name }) => ({
        id,
        label: name.en,
        label_ar: name.ar,
        label_ku: name.ckb,
      }));
      return options.length > 0 ? { option_group_id: group.id, options } : [];
    }),
    combo_selections: line.comboItemIds.flatMap((id) => {
      // Choices are ids of other items on the same menu. One that can't be found any more is
      // skipped.
      const choice = findMenu(state, item.businessId)?.find(id);
      return choice
        ? {
            choice_item_id: id,
            choice_name: choice.name.en,
            choice_name_ar: choice.name.ar,
            choice_name_ku: choice.name.ckb,
            choice_image: pictureAddress('item', choice.picture),
          }
        : [];
    }),
  };
}
