/*
 * Turns presses on the task cards into steps and hands them to `report`. Single orders and groups
 * are built by different functions, and a group's step can be null, in which case an alert is
 * shown instead. An order that wasn't delivered takes two calls: the first only notes which order
 * it is, the second sends the reason.
 */
import { useState } from 'react';

import { useZezPoints } from '@/account/points/ZezPointsProvider';
import { useText } from '@/i18n/LocaleProvider';

import {
  buildDeliveryStep,
  buildGroupDeliveryActionRequest,
  type DeliveryAction,
  type GroupAction,
  type NotDeliveredReason,
} from './deliverySteps';
import { showDriverAlert } from '../driverAlert';
import { useDeliverySteps } from './useDeliverySteps';

interface Options {
  isOffShift: boolean;
  onAccepted: () => void;
}

/** What the buttons of the task cards do. */
export function useDeliveryActions({ isOffShift, onAccepted }: Options) {
  const text = useText();
  const { report, running } = useDeliverySteps();
  const { refreshZezPoints } = useZezPoints();
  // Passed on with an accept alone, of an order or of a group.
  const hint = isOffShift ? text('delivery.offShiftHint') : undefined;
  /** The order of which the driver is asked why it wasn't delivered. */
  const [undelivered, setUndelivered] = useState<string | null>(null);

  function handleAction(orderId: string, action: DeliveryAction) {
    // Nothing is sent yet: the step needs a reason, which comes through `submitNotDelivered`.
    if (action === 'not-delivered') return setUndelivered(orderId);
    report({
      step: buildDeliveryStep(orderId, action),
      hint: action === 'accept' ? hint : undefined,
      onSuccess() {
        if (action === 'accept') onAccepted();
        // The driver may be a customer as well.
        if (action === 'delivered') void refreshZezPoints({ silent: true });
      },
    });
  }

  function submitNotDelivered(orderId: string, reason: NotDeliveredReason) {
    report({
      step: buildDeliveryStep(orderId, 'not-delivered', reason),
      success: text('delivery.notDeliveredRecorded'),
      // By now the driver can be asked about another one.
      onSuccess: () => setUndelivered((asked) => (asked === orderId ? null : asked)),
    });
  }

  function handleGroupAction(wanted: GroupAction) {
    // Null when the report can't be made, such as a delivery with "15,000" typed as its amount;
    // then nothing is sent.
    const step = buildGroupDeliveryActionRequest(wanted);
    if (step) {
      return report(wanted.action === 'accept' ? { step, hint, onSuccess: onAccepted } : { step });
    }
    const isAmount = wanted.action === 'delivered';
    showDriverAlert(
      text,
      text(isAmount ? 'delivery.invalidCollectedAmount' : 'delivery.couldNotUpdateOrder'),
    );
  }

  return {
    handleAction,
    submitNotDelivered,
    handleGroupAction,
    running,
    undelivered,
    // Drops the question without reporting anything, so the order stays as it is.
    closeReasons: () => setUndelivered(null),
  };
}
