import type { MenuCurrency } from '@/catalogue/items/prices';
import { firstText, isRecord, valueAt } from '@/core/api/records';
import type { MenuOrder } from '@/core/records/order';
import { perRecord } from '@/core/records/perRecord';
import { normalizePositiveId } from '@/core/records/positiveId';
import type { ServerRecord } from '@/core/records/serverRecord';
import { getOrderCurrency } from '@/orders/orderMoney';
import { getDeliveryAddress } from '@/orders/orderParties';
import { readPosition, type Position } from '@/platform/position';

/** Offered to the driver, under way, and past. */
export type DeliveryTab = 'available' | 'active' | 'history';

export const DELIVERY_TASK_ENDPOINTS = Object.freeze({
  available: { single: '/driver/orders/available', group: '/driver/order-groups/available' },
  active: { single: '/driver/orders/active', group: '/driver/order-groups/active' },
  history: { single: '/driver/orders/history', group: '/driver/order-groups/history' },
} satisfies Record<DeliveryTab, Record<DeliveryTask['type'], string>>);

export const getDeliveryTaskEndpoints = (tab: DeliveryTab) =>
  DELIVERY_TASK_ENDPOINTS[tab] ?? DELIVERY_TASK_ENDPOINTS.available;

/** One order that a driver brings, from one business or from several. */
export type DeliveryTask = SingleDelivery | GroupDelivery;

interface Delivery {
  id: string;
  /** A `DeliveryStatus`, or one that the app doesn't know. */
  status: string;
  /** What the driver collects from the customer. */
  due: number;
  currency: string;
}

export interface SingleDelivery extends Delivery {
  type: 'single';
  currency: MenuCurrency;
  /** Paid with points already, in dinars. */
  pointsDiscount: number;
  business: DeliveryPlace;
  customer: DeliveryPlace;
  /** For orders that come from a partner's own shop. */
  partner?: { invoiceNumber: string; prepaid: boolean; invoiceImage: string };
  /** What the driver carries, and from whom. */
  order: MenuOrder;
}

export interface GroupDelivery extends Delivery {
  type: 'group';
  /** What customers call it by. */
  code: string;
  /** How far the payment in cash is. */
  cashStatus: string;
  customer?: DeliveryPlace;
  pickups: OrderGroupPickup[];
}

/** A business where the driver collects a part of a group. */
export interface OrderGroupPickup {
  id: string | null;
  /** Its number on the way, from 1. */
  sequence: number;
  businessName: string;
  address: string;
  status: string;
}

export interface DeliveryPlace {
  name: string;
  address: string;
  position?: Position;
  phone?: string;
}

/** The single orders and then the groups, each in the server's order. What can't be read is left out. */
export const mergeDeliveryTasks = (singles: unknown, groups: unknown): DeliveryTask[] => [
  ...readEach(singles, readSingleDelivery),
  ...readEach(groups, readGroupDelivery),
];

/** An order and a group can have the same id. */
export const getDeliveryTaskKey = ({ type, id }: Pick<DeliveryTask, 'type' | 'id'>) =>
  `${type}:${id}`;

const readEach = <Task>(list: unknown, read: (record: ServerRecord) => Task | null) =>
  Array.isArray(list)
    ? list
        .filter(isRecord)
        .map(read)
        .filter((task) => task !== null)
    : [];

const readSingleDelivery = perRecord((order: MenuOrder): SingleDelivery | null => {
  const id = normalizePositiveId(order.id);
  if (!id) return null;
  const { business } = order;
  const customer = [order.customer, order.user].find(isRecord);
  return {
    type: 'single',
    id,
    status: readStatus(order),
    due: readAmount(order.total),
    currency: getOrderCurrency(order),
    pointsDiscount: readAmount(order.zez_points_discount_iqd),
    business: {
      name: order.business_id ? `#${order.business_id}` : '',
      address: joinTexts(business?.address, business?.city, business?.province),
      position: readPlace(business?.lat, business?.lon),
    },
    customer: {
      name: firstText(order.customer_name, customer?.name, customer?.phone, order.phone),
      address: firstText(getDeliveryAddress(order)),
      position: readPlace(order.latitude, order.longitude),
      phone: firstText(order.phone, customer?.phone),
    },
    partner:
      order.source === 'external'
        ? {
            invoiceNumber: String(order.external_invoice_no || `#${id}`),
            prepaid: order.payment_method === 'prepaid',
            invoiceImage: firstText(order.invoice_image_url),
          }
        : undefined,
    order,
  };
});

const readGroupDelivery = perRecord((group: ServerRecord): GroupDelivery | null => {
  const id = normalizePositiveId(group.id);
  if (!id) return null;
  const destination = valueAt(group, 'customer_destination');
  return {
    type: 'group',
    id,
    code: firstText(group.public_code) || `#${id}`,
    status: readStatus(group),
    due: readAmount(group.amount_due),
    currency: (firstText(group.currency) || 'IQD').toUpperCase(),
    cashStatus: firstText(valueAt(group, 'cod.status')),
    customer: isRecord(destination)
      ? {
          name: '',
          address: firstText(destination.address),
          position: readPlace(destination.latitude, destination.longitude),
          phone: firstText(destination.phone),
        }
      : undefined,
    pickups: Array.isArray(group.pickups) ? group.pickups.filter(isRecord).map(readPickup) : [],
  };
});

const readPickup = (pickup: ServerRecord, index: number): OrderGroupPickup => ({
  id: normalizePositiveId(pickup.id),
  sequence: Number(pickup.sequence) || index + 1,
  businessName: firstText(pickup.business_name) || `Business #${pickup.business_id}`,
  address: firstText(pickup.business_address),
  status: firstText(pickup.status),
});

const readStatus = (task: ServerRecord) =>
  firstText(task.delivery_status, valueAt(task, 'delivery.status')) || 'pending_driver';

const readAmount = (value: unknown) => Number(value) || 0;

/** The server writes 0 for a place that it doesn't know. */
const readPlace = (latitude: unknown, longitude: unknown) =>
  Number(latitude) && Number(longitude) ? readPosition(latitude, longitude) : undefined;

const joinTexts = (...texts: unknown[]) =>
  texts
    .map((text) => firstText(text))
    .filter(Boolean)
    .join(' · ');
