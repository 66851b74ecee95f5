import type { OrderGroup, OrderProgress, OrderStage } from '@/core/records/order';

import { getTrackingSteps } from './orderStatus';

const CANCELLED = [
  'rejected',
  'cancelled',
  'canceled',
  'admin_rejected',
  'business_rejected',
  'delivery_rejected',
];

/** Whether the group comes without this part. */
export const isChildCancelled = ({ status, delivery_status }: OrderStage) =>
  CANCELLED.includes(status) || CANCELLED.includes(delivery_status);

/** A group as one order. Its parts arrive together, so it is as far as the slowest of them. */
export function followAsOne(group: OrderGroup): OrderProgress {
  const [slowest] = group.orders
    .filter((part) => !isChildCancelled(part))
    .sort((one, other) => countSteps(one) - countSteps(other));
  const arrival = group.delivery.estimated_delivery_at || slowest?.delivery.estimated_delivery_at;
  return {
    ...group,
    tracking: slowest?.tracking,
    delivery: { ...group.delivery, estimated_delivery_at: arrival ?? '' },
  };
}

const countSteps = (order: OrderProgress) =>
  getTrackingSteps(order).filter(({ state }) => state === 'completed').length;
