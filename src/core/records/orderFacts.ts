import type { OrderStage } from './order';
import {
  findDeliveryState,
  findOrderState,
  type DeliveryStatus,
  type MenuOrderStatus,
} from './orderStates';

type Statuses = Pick<OrderStage, 'status' | 'delivery_status'>;

/** Whether somebody still waits for an order. */
export const isActiveMenuOrder = ({ id, ...order }: OrderStage) =>
  !!id && !!(order.status || order.delivery_status) && !factsOf(order).some(({ isOver }) => isOver);

export const isOrderDelivered = (order: Statuses) =>
  factsOf(order).some(({ stage }) => stage === 'delivered');

/** Whether an order has ended, and not at its customer's. */
export const isOrderCancelled = (order: Statuses) =>
  factsOf(order).some(({ isOver, stage }) => isOver && stage !== 'delivered');

/** Whether the business can confirm or reject it, and nobody else has to act before. */
export const needsDecision = ({ status }: Pick<Statuses, 'status'>) =>
  findOrderState(status)?.waitsForBusiness === 'now';

/** Whether Ziruzi has to check it before the business can act. */
export const isBeingChecked = ({ status }: Pick<Statuses, 'status'>) =>
  findOrderState(nameOf(status))?.waitsForBusiness === 'soon';

/** Whether an order waits for its business, or will as soon as Ziruzi has checked it. */
export const isAttentionOrder = ({ status }: Pick<Statuses, 'status'>) =>
  ['now', 'soon'].includes(findOrderState(nameOf(status))?.waitsForBusiness ?? '');

/** What holds in a state, whatever the server calls it; nothing for one that the app doesn't know. */
export const findFacts = (status: string) =>
  findOrderState(nameOf(status)) ?? findDeliveryState(nameOf(status));

export const factsOf = ({ status, delivery_status }: Statuses) =>
  [findFacts(status), findFacts(delivery_status)].filter((facts) => facts !== undefined);

const nameOf = (status: string) => {
  const name = status.trim().toLowerCase();
  return OTHER_NAMES.get(name) ?? name;
};

/** What some endpoints call the states. */
const OTHER_NAMES = new Map<string, MenuOrderStatus | DeliveryStatus>([
  ['new', 'pending'],
  ['waiting_for_business', 'pending'],
  ['approved', 'confirmed'],
  ['accepted', 'business_confirmed'],
  ['preparing', 'business_confirmed'],
  ['ready', 'pending_driver'],
  ['assigned', 'driver_heading_to_business'],
  ['driver_assigned', 'driver_heading_to_business'],
  ['picked_up', 'driver_heading_to_customer'],
  ['pickedup', 'driver_heading_to_customer'],
  ['on_the_way', 'driver_heading_to_customer'],
  ['delivering', 'driver_heading_to_customer'],
  ['out_for_delivery', 'driver_heading_to_customer'],
  ['admin_rejected', 'rejected'],
  ['business_rejected', 'rejected'],
  ['cancelled', 'rejected'],
  ['canceled', 'rejected'],
  ['refunded', 'rejected'],
  ['failed', 'rejected'],
]);
