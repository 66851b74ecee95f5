import { serverNow } from '@/core/api/serverClock';
import { toInstant } from '@/core/records/instant';
import type { OrderProgress, OrderStage } from '@/core/records/order';
import { findFacts, isOrderDelivered } from '@/core/records/orderFacts';
import { findDeliveryWords, findOrderWords, ORDER_WORDS } from '@/core/records/orderWords';
import type { MessageKey } from '@/i18n/i18n';

/** Customers aren't told about further statuses: such an order is pending to them. */
export const getOrderStatusBadge = (status: string) =>
  (findOrderWords(status) ?? ORDER_WORDS.pending).customer;

/** A sentence about the stage of a delivery. */
export const getDeliverySupportText = (status: string | null): MessageKey =>
  findDeliveryWords(status ?? '')?.customer.sentence ?? 'myOrders.trackingBody';

export const getDeliveryStatus = (order: OrderStage) => order.delivery_status || null;

/** Whether the driver is on the way to the customer. */
export const shouldTrackDriverLocation = (order: OrderStage) =>
  findFacts(order.delivery_status)?.stage === 'onTheWay' && !isOrderDelivered(order);

/** The minutes until an order arrives; nothing when they are over or nobody knows. */
export function getRemainingEta({ delivery }: OrderProgress) {
  const arrival = toInstant(delivery.estimated_delivery_at) ?? 0;
  const minutes = Math.ceil((arrival - serverNow()) / 60000);
  return minutes > 0 ? minutes : null;
}

/** The steps that each order takes, in this order. */
export const DELIVERY_STEP_CONFIG = [
  { key: 'submitted', label: 'myOrders.orderSubmitted', icon: 'solar:cart-check-linear' },
  { key: 'admin_approved', label: 'myOrders.adminApproved', icon: 'solar:shield-check-linear' },
  { key: 'business_approved', label: 'myOrders.businessApproved', icon: 'solar:shop-linear' },
  {
    key: 'waiting_driver',
    label: 'myOrders.waitingDeliveryDriver',
    icon: 'solar:clock-circle-linear',
  },
  { key: 'driver_assigned', label: 'myOrders.driverAssigned', icon: 'solar:delivery-linear' },
  { key: 'picked_up', label: 'myOrders.headingToCustomer', icon: 'solar:scooter-linear' },
  { key: 'delivered', label: 'myOrders.delivered', icon: 'ion:checkmark-circle-outline' },
] as const;

/** Where an order stands on each step. What the server doesn't mention is pending. */
export function getTrackingSteps({ tracking }: Pick<OrderProgress, 'tracking'>) {
  return DELIVERY_STEP_CONFIG.map((step) => {
    const entry = tracking?.find(({ key }) => key === step.key);
    return { ...step, state: entry?.status || 'pending', at: entry?.at };
  });
}
