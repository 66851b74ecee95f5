/*
 * Offers the two answers to an open order and sends the chosen one. Rejecting takes two steps: the
 * first press opens a field for the reason, the second sends it. One server change serves both
 * answers, and its running entry tells the buttons which of them is on its way. After success, and
 * after failures that leave the order's state in doubt, the order is handed to `showDecided`.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { answerOf } from '@/core/api/answerOf';
import { useServerChange } from '@/core/api/useServerChange';
import { showAlert, showFailure } from '@/core/chrome/showAlert';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { Field } from '@/kit/Field';
import { showToast } from '@/platform/toast';

import type { IncomingOrder } from './incomingOrder';
import { decideOnOrder, type OrderDecision } from './incomingOrdersApi';
import { useDecidedOrder } from './useIncomingOrders';

/** Lets the business confirm an order, or reject it and tell the customer why. */
export function OrderDecisions({ order }: { order: IncomingOrder }) {
  const text = useText();
  const showDecided = useDecidedOrder();
  // Undefined means that nobody is rejecting; an empty string means that the field is open with
  // nothing typed yet.
  const [reason, setReason] = useState<string>();
  const { run, running } = useServerChange({
    of: ['decision on an order', order.id],
    send: (by, decision: OrderDecision) => decideOnOrder(by, order.id!, decision),
    // The new status is taken from the decision that was sent, not from the answer.
    onDone(_answer, { status }) {
      showToast({ kind: 'success', title: text('menuOrders.orderUpdated') });
      void showDecided(order.id!, status);
    },
    // A 409 tells that the order has been answered already, and no answer at all leaves open
    // whether the decision arrived. In both cases the order is shown anew without a status, as
    // none can be assumed. Any other refusal leaves it as it was.
    onFailed(error) {
      const answer = answerOf(error);
      const isKnown = answer?.status === 409;
      if (isKnown) showAlert(text, 'menuOrders.alreadyAnswered');
      else showFailure(text, error, 'menuOrders.errorUpdating');
      // The order may stand elsewhere by now.
      if (isKnown || !answer) void showDecided(order.id!);
    },
  });
  const sent = running[0]?.status;

  // Compared with undefined because "" is falsy too, and the field would close again right after
  // it opened.
  const isRejecting = reason !== undefined;
  return (
    <View style={{ gap: 8 }}>
      {isRejecting ? (
        <Field
          value={reason}
          onChangeText={setReason}
          placeholder={text('menuOrders.rejectionReasonPlaceholder')}
          disabled={!!sent}
          autoFocus
        />
      ) : null}
      <ButtonRow>
        {isRejecting ? (
          <>
            <Button
              kind="soft"
              text={text('common.cancel')}
              disabled={!!sent}
              onPress={() => setReason(undefined)}
            />
            <Button
              kind="danger"
              text={text('menuOrders.reject')}
              disabled={!reason.trim()}
              busy={sent === 'rejected'}
              onPress={() => run({ status: 'rejected', rejection_reason: reason })}
            />
          </>
        ) : (
          <>
            <Button
              kind="danger"
              text={text('menuOrders.reject')}
              disabled={!!sent}
              onPress={() => setReason('')}
            />
            <Button
              icon="solar:check-circle-linear"
              text={text('menuOrders.confirmOrder')}
              busy={sent === 'business_confirmed'}
              onPress={() => run({ status: 'business_confirmed' })}
            />
          </>
        )}
      </ButtonRow>
    </View>
  );
}
