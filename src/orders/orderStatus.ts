import { serverNow } from '@/core/api/serverClock';
import { toInstant } from '@/core/records/instant';
import type {
  DeliveryStatus,
  MenuOrderStatus,
  OrderProgress,
  OrderStage,
} from '@/core/records/order';
import type { MessageKey } from '@/i18n/i18n';
import { config, ZEZ_COLORS } from '@/kit/theme';

interface Badge {
  label: MessageKey;
  background: string;
  color: string;
  dot: string;
}

const PURPLE = {
  background: ZEZ_COLORS.softPurple,
  color: ZEZ_COLORS.purple,
  dot: ZEZ_COLORS.purple,
};

export const ORDER_STATUS_BADGES: Record<MenuOrderStatus, Badge> = {
  pending: {
    label: 'myOrders.pending',
    background: config.colors.warningSoft,
    color: config.colors.warning,
    dot: config.colors.amber,
  },
  admin_confirmed: { label: 'myOrders.confirmed', ...PURPLE },
  business_confirmed: {
    label: 'myOrders.preparing',
    background: config.colors.infoSoft,
    color: config.colors.info,
    dot: config.colors.indigo,
  },
  confirmed: { label: 'myOrders.confirmed', ...PURPLE },
  delivery_accepted: {
    label: 'myOrders.onTheWay',
    background: config.colors.violetSoft,
    color: config.colors.violetInk,
    dot: config.colors.violet,
  },
  delivery_picked: {
    label: 'myOrders.pickedUp',
    background: '#FFF7ED',
    color: '#C2410C',
    dot: '#F97316',
  },
  delivered: { label: 'myOrders.delivered', ...PURPLE },
  completed: { label: 'myOrders.completed', ...PURPLE },
  rejected: {
    label: 'myOrders.rejected',
    background: config.colors.dangerSoft,
    color: ZEZ_COLORS.danger,
    dot: config.colors.red,
  },
};

/** Customers aren't told about further statuses: such an order is pending to them. */
export const getOrderStatusBadge = (status: string) =>
  ORDER_STATUS_BADGES[status as MenuOrderStatus] ?? ORDER_STATUS_BADGES.pending;

/** What is said at each stage of a delivery. */
export const DELIVERY_LABELS: Partial<Record<string, MessageKey>> = {
  pending_driver: 'myOrders.waitingDeliveryDriver',
  driver_heading_to_business: 'myOrders.driverFound',
  driver_arrived_at_business: 'myOrders.driverArrivedBusiness',
  driver_heading_to_customer: 'myOrders.orderOnTheWay',
  delivered: 'myOrders.delivered',
} satisfies Record<DeliveryStatus, MessageKey>;

const SUPPORT_TEXTS: Partial<Record<string, MessageKey>> = {
  pending_driver: 'myOrders.waitingDriverBody',
  driver_heading_to_business: 'myOrders.driverToBusinessBody',
  driver_arrived_at_business: 'myOrders.driverArrivedBody',
  driver_heading_to_customer: 'myOrders.headingToCustomerBody',
  delivered: 'myOrders.deliveredBody',
} satisfies Record<DeliveryStatus, MessageKey>;

/** A sentence about the stage of a delivery. */
export const getDeliverySupportText = (status: string | null): MessageKey =>
  SUPPORT_TEXTS[status ?? ''] ?? 'myOrders.trackingBody';

export const getDeliveryStatus = (order: OrderStage) => order.delivery_status || null;

export const isOrderDelivered = ({ status, delivery_status }: OrderStage) =>
  delivery_status === 'delivered' || status === 'delivered' || status === 'completed';

/** Whether the driver is on the way to the customer. */
export const shouldTrackDriverLocation = (order: OrderStage) =>
  order.delivery_status === 'driver_heading_to_customer' && !isOrderDelivered(order);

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
