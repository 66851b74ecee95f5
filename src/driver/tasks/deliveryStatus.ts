import type { DeliveryStatus } from '@/core/records/order';
import type { MessageKey } from '@/i18n/i18n';
import { config, ZEZ_COLORS } from '@/kit/theme';

/** While a task stands at one of these, the driver is under way with it. */
export const LOCATION_SHARING_STATUSES: readonly string[] = [
  'assigned',
  'driver_assigned',
  'driver_heading_to_business',
  'driver_arrived_at_business',
  'driver_heading_to_customer',
  'delivery_accepted',
  'delivery_picked',
  'picked_up',
  'pickedup',
  'on_the_way',
  'delivering',
  'out_for_delivery',
];

export const shouldShareDriverLocationForOrder = (task: { delivery_status: string }) =>
  LOCATION_SHARING_STATUSES.includes(task.delivery_status);

interface StatusStyle {
  color: string;
  background: string;
  icon: string;
  label: MessageKey;
}

const PENDING: StatusStyle = {
  color: config.colors.warning,
  background: config.colors.warningSoft,
  icon: 'solar:clock-circle-linear',
  label: 'delivery.pending_driver',
};

export const DELIVERY_STATUS_STYLES: Record<DeliveryStatus | 'delivery_rejected', StatusStyle> = {
  pending_driver: PENDING,
  driver_heading_to_business: {
    color: ZEZ_COLORS.purple,
    background: ZEZ_COLORS.softPurple,
    icon: 'solar:delivery-linear',
    label: 'delivery.driver_heading_to_business',
  },
  driver_arrived_at_business: {
    color: config.colors.violetInk,
    background: config.colors.violetSoft,
    icon: 'solar:map-point-linear',
    label: 'delivery.driver_arrived_at_business',
  },
  driver_heading_to_customer: {
    color: '#0F766E',
    background: ZEZ_COLORS.softPurple,
    icon: 'solar:scooter-linear',
    label: 'delivery.driver_heading_to_customer',
  },
  delivered: {
    color: ZEZ_COLORS.purple,
    background: ZEZ_COLORS.softPurple,
    icon: 'solar:check-circle-linear',
    label: 'delivery.delivered',
  },
  delivery_rejected: {
    color: ZEZ_COLORS.danger,
    background: config.colors.dangerSoft,
    icon: 'solar:close-circle-linear',
    label: 'delivery.notDelivered',
  },
};

/** One that the app doesn't know looks like a task that waits, and is called by its own words. */
export function describeStatus(
  status: string,
): Omit<StatusStyle, 'label'> & { label?: MessageKey } {
  const isKnown = Object.hasOwn(DELIVERY_STATUS_STYLES, status);
  return isKnown
    ? DELIVERY_STATUS_STYLES[status as DeliveryStatus]
    : { ...PENDING, label: undefined };
}

/** A status in words: "driver heading to customer". */
export const formatStatus = (status: string, fallback = '-') =>
  status.trim().replaceAll('_', ' ') || fallback;
