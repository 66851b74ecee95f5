import type { Order } from '../records';
import { DRIVER, SILVER_CUSTOMER } from './ids';

const MINUTE = 60_000;

/** The silver customer's orders move on; those of the owner and the driver wait for them. */
export function sampleOrders(now: number): Order[] {
  const karwan = { id: 900, name: 'Karwan Aziz', phone: '+9647500000900' };
  const rebwar = { id: DRIVER, name: 'Rebwar Salih', phone: '+9647500000005' };
  const mine = { customerId: SILVER_CUSTOMER, driver: karwan };
  const waiting = { waiting: true, deliveryPrice: 2000 };
  const at = (minutesAgo: number) => ({ placedAt: now - minutesAgo * MINUTE });

  return [
    {
      id: 50231,
      ...mine,
      ...at(2),
      businessId: 106,
      stage: 0,
      subtotal: 9500,
      deliveryPrice: 1500,
    },
    {
      id: 50226,
      ...mine,
      ...at(20),
      businessId: 101,
      stage: 3,
      subtotal: 24000,
      deliveryPrice: 2000,
    },
    {
      id: 50229,
      ...mine,
      ...at(8),
      groupId: 771,
      businessId: 108,
      stage: 1,
      subtotal: 31250,
      deliveryPrice: 2000,
    },
    {
      id: 50230,
      ...mine,
      ...at(8),
      groupId: 771,
      businessId: 115,
      stage: 1,
      subtotal: 12000,
      deliveryPrice: 0,
    },
    {
      id: 49870,
      ...mine,
      ...at(2900),
      businessId: 114,
      stage: 6,
      subtotal: 38500,
      deliveryPrice: 2000,
    },

    {
      id: 50234,
      ...waiting,
      ...at(1),
      customerId: 901,
      businessId: 101,
      stage: 1,
      subtotal: 18500,
    },
    {
      id: 50233,
      ...waiting,
      ...at(4),
      customerId: 902,
      businessId: 101,
      stage: 1,
      subtotal: 42000,
    },
    {
      id: 50228,
      ...waiting,
      ...at(11),
      customerId: 903,
      businessId: 101,
      stage: 1,
      subtotal: 11000,
    },

    {
      id: 50225,
      ...waiting,
      ...at(16),
      customerId: 904,
      businessId: 108,
      stage: 2,
      subtotal: 27500,
    },
    {
      id: 50224,
      ...waiting,
      ...at(19),
      customerId: 905,
      businessId: 114,
      stage: 2,
      subtotal: 16000,
    },
    {
      id: 50222,
      ...waiting,
      ...at(25),
      customerId: 906,
      businessId: 106,
      stage: 5,
      subtotal: 13500,
      driver: rebwar,
    },
  ];
}
