import { fullAddress } from '../account/addresses';
import type { MenuItem } from '../menus/menu';
import { afterDiscount } from '../menus/prices';
import { sampleMenu } from '../menus/sampleMenus';
import { createChance } from '../random';
import type { Address, DeliveryPlace, Order, OrderLine } from '../records';
import { priceLine } from '../orders/priceLine';
import { DELIVERED } from '../orders/progress';
import { avinsAddresses, husseinsAddresses, rebwarsAddresses, soransAddresses } from './addresses';
import { karwan, rebwar } from './drivers';
import { DRIVER, GOLD_CUSTOMER, OWNER, SILVER_CUSTOMER } from './ids';

const MINUTE = 60_000;
const DAY = 1440;
/** Sample orders move on slowly, so that there is time to look at them. */
const SLOWNESS = 16;

type Wanted = [item: string, quantity: number];
type Details = Partial<Order> & Pick<Order, 'customerId' | 'deliverTo'>;

/** The silver customer's orders move on; those of the owner and the driver wait for them. */
export function sampleOrders(now: number): Order[] {
  const order = createOrder(now);
  const avin = { customerId: SILVER_CUSTOMER, deliverTo: placeOf('Avin Rasul', avinsAddresses) };
  const mine = { ...avin, driver: karwan, slowness: SLOWNESS };
  const stranger = (customerId: number, deliverTo: DeliveryPlace) => ({
    customerId,
    deliverTo,
    waitsAt: 0,
  });

  return [
    order(
      50231,
      106,
      2,
      0,
      [
        ['Latte', 1],
        ['Croissant', 2],
      ],
      mine,
    ),
    order(
      50226,
      101,
      20,
      3,
      [
        ['Kebab', 2],
        ['Fattoush', 1],
        ['Ayran', 2],
      ],
      mine,
    ),
    order(
      50229,
      108,
      8,
      1,
      [
        ['Tomatoes, 1 kg', 2],
        ['Bananas, 1 kg', 1],
        ['Samoon, 5 pieces', 3],
      ],
      {
        ...mine,
        groupId: 771,
      },
    ),
    order(
      50230,
      115,
      8,
      1,
      [
        ['Cough syrup', 1],
        ['Plasters, 30 pieces', 1],
      ],
      { ...mine, groupId: 771 },
    ),
    ...pastOrders(now, 49870, 14, [101, 106, 108, 114, 115], avin),
    ...pastOrders(now, 48120, 40, [104, 105, 109, 111, 113, 116, 117], {
      customerId: GOLD_CUSTOMER,
      deliverTo: placeOf('Hussein Al-Jubouri', husseinsAddresses),
    }),
    ...pastOrders(now, 47310, 4, [108, 106], {
      customerId: OWNER,
      deliverTo: placeOf('Soran Mahmood', soransAddresses),
    }),
    ...pastOrders(now, 47105, 3, [101], {
      customerId: DRIVER,
      deliverTo: placeOf('Rebwar Salih', rebwarsAddresses),
    }),

    order(
      50234,
      101,
      1,
      1,
      [
        ['Lamb tikka', 1],
        ['Hummus', 1],
        ['Water', 2],
      ],
      stranger(901, lana),
    ),
    order(
      50233,
      101,
      4,
      1,
      [
        ['Mixed grill', 2],
        ['Dolma', 1],
        ['Ayran', 4],
      ],
      stranger(902, yusuf),
    ),
    order(
      50228,
      101,
      11,
      1,
      [
        ['Kebab', 1],
        ['Lentil soup', 1],
      ],
      stranger(903, hana),
    ),

    order(
      50225,
      108,
      16,
      2,
      [
        ['Apples, 1 kg', 3],
        ['Potatoes, 3 kg', 2],
      ],
      stranger(904, hana),
    ),
    order(
      50224,
      114,
      19,
      2,
      [
        ['Argan shampoo', 1],
        ['Laurel soap', 2],
      ],
      stranger(905, lana),
    ),
    order(
      50222,
      106,
      25,
      5,
      [
        ['Cappuccino', 2],
        ['Cheesecake', 1],
      ],
      {
        ...stranger(906, yusuf),
        driver: rebwar,
      },
    ),
  ];
}

function placeOf(name: string, [home]: Address[]): DeliveryPlace {
  if (!home) throw new Error(`${name} has no address`);
  return { name, phone: home.mobile, address: fullAddress(home), lat: home.lat, lon: home.lon };
}

const lana: DeliveryPlace = {
  name: 'Lana Hiwa',
  phone: '+9647500000901',
  address: 'Dream City, Erbil\nStreet No: 18',
  lat: 36.2046,
  lon: 43.9672,
};
const yusuf: DeliveryPlace = {
  name: 'Yusuf Sabah',
  phone: '+9647500000902',
  address: 'Ankawa, Erbil\nLandmark: near the church',
  lat: 36.2284,
  lon: 43.9951,
};
const hana: DeliveryPlace = {
  name: 'Hana Jalal',
  phone: '+9647500000903',
  address: 'Iskan, Erbil\nFloor: 3',
  lat: 36.1815,
  lon: 44.0112,
};

const createOrder =
  (now: number) =>
  (
    id: number,
    businessId: number,
    minutesAgo: number,
    stage: number,
    wanted: Wanted[],
    details: Details,
  ): Order => {
    const lines = wanted.map(([name, quantity]) => lineOf(businessId, name, quantity, now));
    const placedAt = now - minutesAgo * MINUTE;
    return {
      id,
      businessId,
      placedAt,
      stage,
      stageSince: stage === DELIVERED ? placedAt + 40 * MINUTE : now,
      lines,
      currency: sampleMenu(businessId)?.currency ?? 'IQD',
      subtotal: sumOf(lines),
      deliveryPrice: 2000,
      pointsUsed: 0,
      ...details,
    };
  };

/** Delivered orders, each a few days before the last, rated and rewarded long ago. */
function pastOrders(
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
    const names = (sampleMenu(businessId)?.items ?? [])
      .filter(({ comboSlots }) => comboSlots.length === 0)
      .slice(0, 30)
      .map(({ name }) => name.en) as [string, ...string[]];
    const wanted = new Set([chance.pick(names), chance.pick(names), chance.pick(names)]);
    const minutesAgo = (index * 9 + 2) * DAY + Math.floor(chance.between(0, 600));
    const past = order(
      newestId - index * 13,
      businessId,
      minutesAgo,
      DELIVERED,
      [...wanted].map((name): Wanted => [name, Math.floor(chance.between(1, 4))]),
      { ...details, rated: true, rewarded: true },
    );
    if (index === 1) reviseInvoice(past);
    if (index === 2) {
      past.stage = 1;
      past.rejection = { reason: 'The kitchen closes early today.', at: past.stageSince };
    }
    return past;
  });
}

/** The shop had run out of the first item, and sent another one for it. */
function reviseInvoice(order: Order) {
  const [first, ...others] = order.lines;
  const menu = sampleMenu(order.businessId);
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
  if (!line || typeof line === 'string') throw new Error(`Nobody can order ${name}: ${line}`);
  return line;
}

function firstChoices({ variants, optionGroups }: MenuItem) {
  return {
    variant_id: variants.find(({ stock }) => stock > 0)?.id,
    option_selections: optionGroups
      .filter(({ required }) => required)
      .map(({ id, options }) => ({ option_group_id: id, option_ids: [options[0]?.id] })),
  };
}
