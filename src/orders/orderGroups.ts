import { asOneOrder } from '@/core/chrome/activeOrders';
import type { MenuOrder, OrderGroup } from '@/core/records/order';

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
export const isChildCancelled = ({ status, delivery_status }: MenuOrder) =>
  CANCELLED.includes(status ?? '') || CANCELLED.includes(delivery_status ?? '');

/** A group as one order. Its parts arrive together, so it is as far as the slowest of them. */
export function followAsOne(group: OrderGroup): MenuOrder {
  const parts = group.orders?.filter((part) => !isChildCancelled(part)) ?? [];
  const [slowest] = parts.sort((one, other) => countSteps(one) - countSteps(other));
  const { estimated_delivery_at } = slowest?.delivery ?? {};
  return {
    ...asOneOrder(group),
    tracking: slowest?.tracking,
    delivery: { estimated_delivery_at, ...group.delivery },
  };
}

const countSteps = (order: MenuOrder) =>
  getTrackingSteps(order).filter(({ state }) => state === 'completed').length;
