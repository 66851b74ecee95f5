import {
  firstText,
  isFilled,
  isRecord,
  readEach,
  readFiniteNumber,
  readWord,
  valueAt,
} from '@/core/api/values';
import type { MenuOrder, OrderCustomer } from '@/core/records/order';
import { perRecord } from '@/core/records/perRecord';
import { normalizePositiveId } from '@/core/records/positiveId';
import { readPlace } from '@/core/records/readPlace';
import type { ServerRecord } from '@/core/records/serverRecord';
import { type Currency, normalizeCurrency } from '@/i18n/money';
import { readOrder } from '@/orders/readOrder';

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

export interface SingleDelivery extends MenuOrder {
  type: 'single';
  id: string;
}

export interface GroupDelivery {
  type: 'group';
  id: string;
  /** A `DeliveryStatus`, or one that the app doesn't know. */
  delivery_status: string;
  /** What customers call it by. */
  public_code: string;
  /** What the driver collects from the customer; nothing when it can't be read. */
  amount_due?: number;
  currency: Currency;
  cash: CashCollection;
  customer?: OrderCustomer;
  pickups: OrderGroupPickup[];
}

export interface CashCollection {
  /** How far that payment is. */
  status: string;
  /** What the driver has counted at the door, once that is known. */
  collected?: number;
}

/** A business where the driver collects a part of a group. */
export interface OrderGroupPickup {
  id: string | null;
  /** Its number on the way, from 1. */
  sequence: number;
  business_name: string;
  business_address: string;
  status: string;
  /** What the customer wants this business to know. */
  notes: string;
}

/** The single orders and then the groups, each in the server's order. What can't be read is left out. */
export const mergeDeliveryTasks = (singles: unknown, groups: unknown): DeliveryTask[] => [
  ...(Array.isArray(singles) ? readSingles(singles) : []),
  ...(Array.isArray(groups) ? readGroups(groups) : []),
];

/** An order and a group can have the same id. */
export const getDeliveryTaskKey = ({ type, id }: Pick<DeliveryTask, 'type' | 'id'>) =>
  `${type}:${id}`;

// An answer that hasn't changed is the same list, and is read only once.
const readSingles = perRecord((list: unknown[]) =>
  readEach(list, readSingleDelivery).filter((task) => task !== null),
);
const readGroups = perRecord((list: unknown[]) =>
  readEach(list, readGroupDelivery).filter((task) => task !== null),
);

function readSingleDelivery(order: ServerRecord): SingleDelivery | null {
  const id = normalizePositiveId(order.id);
  return id
    ? { ...readOrder(order), type: 'single', id, delivery_status: readStatus(order) }
    : null;
}

function readGroupDelivery(group: ServerRecord): GroupDelivery | null {
  const id = normalizePositiveId(group.id);
  if (!id) return null;
  const { customer_destination: customer } = group;
  return {
    type: 'group',
    id,
    delivery_status: readStatus(group),
    public_code: firstText(group.public_code) || `#${id}`,
    amount_due: isFilled(group.amount_due) ? readFiniteNumber(group.amount_due) : 0,
    currency: normalizeCurrency(group.currency),
    cash: {
      status: firstText(valueAt(group, 'cod.status')),
      collected: readFiniteNumber(valueAt(group, 'cod.amount_collected')),
    },
    customer: isRecord(customer) ? readDestination(customer) : undefined,
    pickups: readEach(group.pickups, readPickup),
  };
}

const readDestination = (place: ServerRecord): OrderCustomer => ({
  name: '',
  address: firstText(place.address),
  phone: readWord(place.phone),
  position: readPlace(place),
});

const readPickup = (pickup: ServerRecord, index: number): OrderGroupPickup => ({
  id: normalizePositiveId(pickup.id),
  sequence: Number(pickup.sequence) || index + 1,
  business_name: firstText(pickup.business_name) || `Business #${readWord(pickup.business_id)}`,
  business_address: firstText(pickup.business_address),
  status: firstText(pickup.status),
  notes: firstText(pickup.notes, pickup.note),
});

/** Of its delivery, nothing is told before somebody takes it, nor after the order was called off. */
const readStatus = (task: ServerRecord) =>
  firstText(task.delivery_status, valueAt(task, 'delivery.status')) ||
  (task.status === 'rejected' ? 'delivery_rejected' : 'pending_driver');
