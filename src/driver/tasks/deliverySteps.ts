import { normalizePositiveId } from '@/core/records/positiveId';

import { parseCollectedAmount } from './collectedAmount';
import { getDeliveryTaskKey } from './deliveryTasks';

/** What a driver reports of an order from one business. */
export type DeliveryAction = 'accept' | 'picked-up' | 'delivered' | 'not-delivered';

export type StepName = DeliveryAction | 'arrived';

export type NotDeliveredReason = 'no_answer' | 'refused' | 'wrong_address' | 'phone_off' | 'other';

/** A step of a delivery, as it is sent. */
export interface DeliveryStep {
  /** The same for each press of one button. */
  key: string;
  path: string;
  body?: object;
  name: StepName;
  /** The task that it is about, and its stop if it is only about one. */
  taskKey: string;
  pickupId?: string;
}

/** The key of a step of an order, or of a group or one of its stops. */
export const orderStepKey = (orderId: string, action: DeliveryAction) => `${orderId}:${action}`;

export const groupStepKey = (groupId: string, action: string, pickupId?: string | null) =>
  ['group', groupId, ...(pickupId ? ['pickup', pickupId] : []), action].join(':');

export const buildDeliveryStep = (
  orderId: string,
  action: DeliveryAction,
  reason?: NotDeliveredReason,
): DeliveryStep => ({
  key: orderStepKey(orderId, action),
  name: action,
  taskKey: getDeliveryTaskKey({ type: 'single', id: orderId }),
  path: `/driver/orders/${orderId}/${action}`,
  body: reason && { reason },
});

export interface GroupAction {
  groupId: unknown;
  /** The stop that it is about. */
  pickupId?: unknown;
  action: string;
  /** As it was typed. */
  amountCollected?: unknown;
}

/** A step of an order from several businesses; nothing when that can't be reported. */
export function buildGroupDeliveryActionRequest(wanted: GroupAction): DeliveryStep | null {
  const { action } = wanted;
  const group = normalizePositiveId(wanted.groupId);
  const pickup = normalizePositiveId(wanted.pickupId);
  const amount = parseCollectedAmount(wanted.amountCollected);
  if (!group) return null;

  const step = {
    key: groupStepKey(group, action, pickup),
    taskKey: getDeliveryTaskKey({ type: 'group', id: group }),
  };
  const path = `/driver/order-groups/${group}`;
  if (action === 'accept') return { ...step, name: action, path: `${path}/accept` };
  if (action === 'delivered' && amount !== null) {
    const body = { collection_confirmed: true, amount_collected: amount };
    return { ...step, name: action, path: `${path}/delivered`, body };
  }
  if (pickup && (action === 'picked-up' || action === 'arrived')) {
    const name = action;
    return { ...step, name, pickupId: pickup, path: `${path}/pickups/${pickup}/${name}` };
  }
  return null;
}
