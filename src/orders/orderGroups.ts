import type { OrderGroup, OrderProgress } from '@/core/records/order';
import { isOrderCancelled } from '@/core/records/orderFacts';

import { getTrackingSteps } from './orderStatus';

/** A group as one order. Its parts arrive together, so it is as far as the slowest of them. */
export function followAsOne(group: OrderGroup): OrderProgress {
  const [slowest] = group.orders
    .filter((part) => !isOrderCancelled(part))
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
