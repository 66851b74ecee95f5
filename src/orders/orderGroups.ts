import type { MenuOrder, OrderGroup, OrderGroupPickup, OrderProgress } from '@/core/records/order';
import { isOrderCancelled, isOrderDelivered } from '@/core/records/orderFacts';
import { normalizePositiveId } from '@/core/records/positiveId';
import type { MessageKey } from '@/i18n/i18n';

import { getTrackingSteps, shouldTrackDriverLocation } from './orderStatus';

/** Whether the driver has this part of a group already. */
export function isPartCollected(
  { business_id }: Pick<MenuOrder, 'business_id'>,
  pickups: OrderGroupPickup[],
) {
  const id = normalizePositiveId(business_id);
  const pickup = pickups.find((each) => id && normalizePositiveId(each.business_id) === id);
  return pickup?.status === 'delivery_picked';
}

/** What is said of a part that has left its business: it is as far as the group. */
export function describeCollectedPart(part: MenuOrder, group: OrderGroup): MessageKey | null {
  if (isOrderDelivered(group)) return 'myOrders.delivered';
  if (!isPartCollected(part, group.pickups)) return null;
  // The driver may still be collecting the other parts.
  return shouldTrackDriverLocation(group) ? 'myOrders.orderOnTheWay' : 'myOrders.pickedUp';
}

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
