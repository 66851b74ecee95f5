/*
 * Builds orders from goods named in English, priced by the same `priceLine` that is imported from
 * the orders code. `createOrder` fixes the present moment once and returns a function that makes
 * single orders; `pastOrders` uses it for a whole history and then alters two of them. Goods that
 * cannot be priced throw at once, so a renamed item shows up early.
 */
import { fullAddress } from '../account/addresses';
import type { MenuItem } from '../menus/menu';
import { afterDiscount } from '../menus/prices';
import { sampleMenu } from '../menus/sampleMenus';
import { priceLine } from '../orders/priceLine';
import type { Stage } from '../orders/stages';
import { createChance } from '../random';
import type { Address, DeliveryPlace, Order, OrderLine } from '../records';

const MINUTE = 60_000;
const DAY = 1440;

type Wanted = [item: string, quantity: number];
/**
 * The customer and the place are required; whatever else is given here is spread last and wins
 * over the defaults of `createOrder`.
 */
type Details = Partial<Order> & Pick<Order, 'customerId' | 'deliverTo'>;

/** A sample order: its business, how many minutes old it is, its stage, and its goods by their names. */
export const createOrder =
  (now: number) =>
  (
    id: number,
    businessId: number,
    minutesAgo: number,
    stage: Stage,
    wanted: Wanted[],
    details: Details,
  ): Order => {
    const lines = wanted.map(([name, quantity]) => lineOf(businessId, name, quantity, now));
    const placedAt = now - minutesAgo * MINUTE;
    // A delivered order reached that stage 40 minutes after it was placed; any other stage counts
    // from now.
    return {
      id,
      businessId,
      placedAt,
      stage,
      stageSince: stage === 'delivered' ? placedAt + 40 * MINUTE : now,
      lines,
      currency: sampleMenu(businessId)?.currency ?? 'IQD',
      subtotal: sumOf(lines),
      deliveryPrice: 2000,
      pointsUsed: 0,
      ...details,
    };
  };

/** Delivered orders, each a few days before the last, rated and rewarded long ago. */
export function pastOrders(
  now: number,
  newestId: number,
  count: number,
  businessIds: [number, ...number[]],
  details: Details,
): Order[] {
  const order = createOrder(now);
  const chance = createChance(`orders before ${newestId}`);
  return Array.from({ length: count }, (_, index) => {
    const businessId = chance.pick(businessIds);
    // Combos are left out because `firstChoices` picks nothing for their slots.
    const names = (sampleMenu(businessId)?.items ?? [])
      .filter(({ comboSlots }) => comboSlots.length === 0)
      .slice(0, 30)
      .map(({ name }) => name.en) as [string, ...string[]];
    // The set drops repeated picks, so an order has one to three different goods.
    const wanted = new Set([chance.pick(names), chance.pick(names), chance.pick(names)]);
    // Index 0 is 2 days old, index 1 is 11 and index 2 is 20, each plus up to ten hours.
    const minutesAgo = (index * 9 + 2) * DAY + Math.floor(chance.between(0, 600));
    const past = order(
      newestId - index * 13,
      businessId,
      minutesAgo,
      'delivered',
      [...wanted].map((name): Wanted => [name, Math.floor(chance.between(1, 4))]),
      { ...details, rated: true, rewarded: true },
    );
    if (index === 1) reviseInvoice(past);
    if (index === 2) {
      past.stage = 'checked';
      past.rejection = { reason: 'The kitchen closes early today.', at: past.stageSince };
    }
    return past;
  });
}

/** The shop had run out of the first item, and sent another one for it. */
function reviseInvoice(order: Order) {
  const [first, ...others] = order.lines;
  const menu = sampleMenu(order.businessId);
  // The replacement has no variants, as the added line names none, and is not already in the
  // order.
  const other = menu?.items.find(
    ({ id, variants }) => variants.length === 0 && order.lines.every(({ itemId }) => itemId !== id),
  );
  if (!first || !other) return;
  const added: OrderLine = {
    itemId: other.id,
    quantity: 1,
    price: afterDiscount(other.price, other),
    optionIds: [],
    comboItemIds: [],
    change: { kind: 'added', replacesItemId: first.itemId },
  };
  first.change = { kind: 'removed', reason: 'Out of stock' };
  order.lines.push(added);
  // The removed line stays in the order to be shown, but only the others and the replacement count
  // towards the subtotal.
  order.subtotal = sumOf([...others, added]);
}

const sumOf = (lines: OrderLine[]) =>
  lines.reduce((total, { price, quantity }) => total + price * quantity, 0);

/** A line with the first of everything that has to be chosen. */
function lineOf(businessId: number, name: string, quantity: number, now: number): OrderLine {
  const menu = sampleMenu(businessId);
  const item = menu?.items.find((one) => one.name.en === name);
  const line =
    menu &&
    item &&
    priceLine(
      menu,
      { item_id: item.id, qty: quantity, ...firstChoices(item) },
      { startedAt: now, soldOutItems: new Map() },
    );
  // A string in place of a line is a refusal, and goes into the message.
  if (!line || typeof line === 'string') throw new Error(`Nobody can order ${name}: ${line}`);
  return line;
}

/**
 * Takes the first variant not at zero stock, and the first option of each required group.
 */
export function firstChoices({ variants, optionGroups }: MenuItem) {
  return {
    variant_id: variants.find(({ stock }) => stock !== 0)?.id,
    option_selections: optionGroups
      .filter(({ required }) => required)
      .map(({ id, options }) => ({ option_group_id: id, option_ids: [options[0]?.id] })),
  };
}

export function placeOf(name: string, [home]: Address[]): DeliveryPlace {
  if (!home) throw new Error(`${name} has no address`);
  return { name, phone: home.mobile, address: fullAddress(home), lat: home.lat, lon: home.lon };
}
