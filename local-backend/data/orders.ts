/*
 * Puts together the orders the backend starts with, all dated back from one `now`. Single orders
 * are written out by their goods, histories come from `pastOrders`, and the deliveries on offer
 * are added at the end. What varies between them, such as driver, notes or a rejection, travels in
 * the details. Each name must exist in the menu of its business, or building the list throws.
 */
import type { DeliveryPlace, Order } from '../records';
import { avinsAddresses, husseinsAddresses, rebwarsAddresses, soransAddresses } from './addresses';
import { offeredDeliveries } from './deliveries';
import { karwan, rebwar } from './drivers';
import { DRIVER, GOLD_CUSTOMER, OWNER, SILVER_CUSTOMER } from './ids';
import { createOrder, pastOrders, placeOf } from './orderSeeds';
import { hana, lana, NO_NUTS, NO_ONIONS, yusuf } from './strangers';

/** Sample orders move on slowly, so that there is time to look at them. */
const SLOWNESS = 16;

/** The silver customer's orders move on; those of the owner and the driver wait for them. */
export function sampleOrders(now: number): Order[] {
  const order = createOrder(now);
  // The place is taken from the first address in the list, so that list must not be empty.
  const avin = { customerId: SILVER_CUSTOMER, deliverTo: placeOf('Avin Rasul', avinsAddresses) };
  // Adds a driver and the slower pace for orders still under way. Past orders are given plain
  // `avin`, as they have nothing left to move through.
  const mine = { ...avin, driver: karwan, slowness: SLOWNESS };
  // The mark `waitsAt` is shared by these orders, whatever stage they begin in. Callers spread the
  // result first and add notes, a driver or a rejection after it.
  const stranger = (customerId: number, deliverTo: DeliveryPlace) => ({
    customerId,
    deliverTo,
    waitsAt: 'placed' as const,
  });

  // Histories count their ids down by 13, so 14 orders from 49870 end at 49701, and 40 from 48120
  // end at 47613. The four runs do not meet each other or the single orders above 50000; keep it
  // so when raising a count. The two orders with `groupId` 771 belong together and share age and
  // stage. Ages are in minutes and may be fractions: 0.2 is 12 seconds.
  return [
    order(
      50231,
      106,
      2,
      'placed',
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
      'taken',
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
      'checked',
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
      'checked',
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
      'checked',
      [
        ['Lamb tikka', 1],
        ['Hummus', 1],
        ['Water', 2],
      ],
      { ...stranger(901, lana), notes: NO_NUTS },
    ),
    order(
      50233,
      101,
      4,
      'checked',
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
      'checked',
      [
        ['Kebab', 1],
        ['Lentil soup', 1],
      ],
      stranger(903, hana),
    ),

    // The owner's own, one of each further stage.
    order(50236, 101, 0.2, 'placed', [['Chicken tikka', 2]], {
      ...stranger(921, yusuf),
      notes: NO_ONIONS,
    }),
    order(50235, 126, 3, 'checked', [['Shirin summer dress', 1]], stranger(922, lana)),
    order(50215, 101, 24, 'confirmed', [['Kebab', 3]], { ...stranger(923, lana), driver: karwan }),
    order(50214, 101, 31, 'atShop', [['Mixed grill', 1]], {
      ...stranger(924, hana),
      driver: karwan,
    }),
    order(50213, 101, 38, 'collected', [['Hummus', 2]], {
      ...stranger(925, yusuf),
      driver: karwan,
    }),
    order(50212, 101, 52, 'checked', [['Dolma', 2]], {
      ...stranger(926, hana),
      rejection: { reason: 'The last dolma of today is gone.', at: now - 50 * 60_000 },
    }),

    order(
      50225,
      108,
      16,
      'confirmed',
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
      'confirmed',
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
      'collected',
      [
        ['Cappuccino', 2],
        ['Cheesecake', 1],
      ],
      {
        ...stranger(906, yusuf),
        notes: NO_NUTS,
        driver: rebwar,
      },
    ),
    ...offeredDeliveries(now),
  ];
}
