import { normalizePositiveId } from '@/core/records/positiveId';

import { parseCollectedAmount } from './collectedAmount';

/** What a driver reports of an order from one business. */
export type DeliveryAction = 'accept' | 'picked-up' | 'delivered' | 'not-delivered';

/** Why an order didn't reach its customer, in the order in which it is asked. */
export const NOT_DELIVERED_REASONS = [
  { reason: 'no_answer', label: 'reasonNoAnswer', icon: 'solar:phone-calling-linear' },
  { reason: 'refused', label: 'reasonRefused', icon: 'solar:close-circle-linear' },
  { reason: 'wrong_address', label: 'reasonWrongAddress', icon: 'solar:map-point-remove-linear' },
  { reason: 'phone_off', label: 'reasonPhoneOff', icon: 'solar:phone-slash-linear' },
  { reason: 'other', label: 'reasonOther', icon: 'solar:question-circle-linear' },
] as const;

export type NotDeliveredReason = (typeof NOT_DELIVERED_REASONS)[number]['reason'];

/** A step of a delivery, as it is sent. */
export interface DeliveryStep {
  /** One step has one key, however often it is pressed. */
  key: string;
  path: string;
  body?: object;
}

export const buildDeliveryStep = (
  orderId: string,
  action: DeliveryAction,
  reason?: NotDeliveredReason,
): DeliveryStep => ({
  key: `${orderId}:${action}`,
  path: `/driver/orders/${orderId}/${action}`,
  body: reason && { reason },
});

interface GroupAction {
  groupId: unknown;
  /** The stop that it is about. */
  pickupId?: unknown;
  action: string;
  /** As it was typed. */
  amountCollected?: unknown;
}

/** The request for a step of an order from several businesses; nothing when it can't be meant so. */
export function buildGroupDeliveryActionRequest({
  groupId,
  pickupId,
  action,
  amountCollected,
}: GroupAction): DeliveryStep | null {
  const group = normalizePositiveId(groupId);
  const pickup = normalizePositiveId(pickupId);
  const path = `/driver/order-groups/${group}`;
  if (!group) return null;
  switch (action) {
    case 'accept':
      return { key: `group:${group}:accept`, path: `${path}/accept` };
    case 'delivered': {
      const amount = parseCollectedAmount(amountCollected);
      const body = { collection_confirmed: true, amount_collected: amount };
      return amount === null
        ? null
        : { key: `group:${group}:delivered`, path: `${path}/delivered`, body };
    }
    case 'arrived':
    case 'picked-up':
      return pickup
        ? {
            key: `group:${group}:pickup:${pickup}:${action}`,
            path: `${path}/pickups/${pickup}/${action}`,
          }
        : null;
    default:
      return null;
  }
}
