import { sampleMenu } from '../menus/sampleMenus';
import type { DeliveryPlace, Order, OrderGroup } from '../records';
import { rebwar } from './drivers';
import { createOrder, pastOrders } from './orderSeeds';
import { hana, lana, NO_NUTS, yusuf } from './strangers';

/** It goes to three businesses. */
export const offeredGroup: OrderGroup = { id: 772, customerId: 909 };

const MARKET = 108;

/** What drivers can take from the start. They wait until somebody does. */
export function offeredDeliveries(now: number): Order[] {
  const order = createOrder(now);
  const offered = (customerId: number, deliverTo: DeliveryPlace) => ({
    customerId,
    deliverTo,
    waitsAt: 'placed' as const,
  });
  const part = { ...offered(offeredGroup.customerId, lana), groupId: offeredGroup.id };
  const fromPartner = { lines: [], deliveryPrice: 0 };
  const shopping = (sampleMenu(MARKET)?.items ?? [])
    .filter(({ variants, comboSlots }) => !variants.length && !comboSlots.length)
    .slice(0, 40);

  return [
    order(50221, 106, 6, 'confirmed', [['Latte', 2]], { ...part, notes: NO_NUTS }),
    order(50220, MARKET, 6, 'confirmed', [['Bananas, 1 kg', 2]], part),
    order(50219, 114, 6, 'confirmed', [['Laurel soap', 1]], part),
    order(
      50218,
      MARKET,
      9,
      'confirmed',
      shopping.map(({ name }, index) => [name.en, (index % 3) + 1]),
      { ...offered(910, yusuf), pointsUsed: 2500 },
    ),
    order(50217, 110, 12, 'confirmed', [], {
      ...offered(911, hana),
      ...fromPartner,
      subtotal: 64000,
      partner: { invoiceNumber: 'NB-20418', isPrepaid: true },
    }),
    order(50216, 118, 14, 'confirmed', [], {
      // Somebody has written down an address, and nobody has looked for it on a map.
      ...offered(912, { ...yusuf, name: 'Dilan Ahmed', lat: 0, lon: 0 }),
      ...fromPartner,
      currency: 'IQD',
      subtotal: 87500,
      partner: { invoiceNumber: 'KE-7731', isPrepaid: false },
    }),
  ];
}

/** Three hundred orders that the sample driver has brought, but for some whose customers weren't there. */
export function pastDeliveries(now: number): Order[] {
  const customers = [lana, yusuf, hana];
  const orders = customers.flatMap((deliverTo, index) =>
    pastOrders(now, 46000 - index, 100, [106, MARKET, 114], {
      customerId: 913 + index,
      deliverTo,
      driver: rebwar,
    }),
  );
  for (const { rejection } of orders) if (rejection) rejection.atTheDoor = true;
  return orders.sort((one, other) => other.placedAt - one.placedAt);
}
