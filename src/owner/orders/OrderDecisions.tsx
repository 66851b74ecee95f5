import { useState } from 'react';
import { View } from 'react-native';

import { answerOf } from '@/core/api/answerOf';
import { useSingleRequest } from '@/core/api/useSingleRequest';
import { showAlert } from '@/core/chrome/showAlert';
import { watchUser } from '@/core/session/userKey';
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
  const [reason, setReason] = useState<string>();
  const [chosen, setChosen] = useState<OrderDecision['status']>();
  const { mutate, isPending } = useSingleRequest(async (decision: OrderDecision) => {
    const hasChangedHands = watchUser();
    try {
      await decideOnOrder(order.id!, decision);
    } catch (error) {
      if (hasChangedHands()) return;
      if (answerOf(error)?.status === 409) {
        void showDecided(order.id!);
        return showAlert(text, 'menuOrders.alreadyAnswered');
      }
      // Said here, so that the owner hears of it also when the card is no longer in view.
      return showAlert(text, 'menuOrders.errorUpdating');
    }
    if (hasChangedHands()) return;
    showToast({ kind: 'success', title: text('menuOrders.orderUpdated') });
    void showDecided(order.id!, decision.status);
  });

  function decide(decision: OrderDecision) {
    setChosen(decision.status);
    mutate(decision);
  }

  const isRejecting = reason !== undefined;
  return (
    <View style={{ gap: 8 }}>
      {isRejecting ? (
        <Field
          value={reason}
          onChangeText={setReason}
          placeholder={text('menuOrders.rejectionReasonPlaceholder')}
          autoFocus
        />
      ) : null}
      <ButtonRow>
        {isRejecting ? (
          <>
            <Button
              kind="soft"
              text={text('common.cancel')}
              disabled={isPending}
              onPress={() => setReason(undefined)}
            />
            <Button
              kind="danger"
              text={text('menuOrders.reject')}
              disabled={!reason.trim()}
              busy={isPending && chosen === 'rejected'}
              onPress={() => decide({ status: 'rejected', rejection_reason: reason })}
            />
          </>
        ) : (
          <>
            <Button
              kind="danger"
              text={text('menuOrders.reject')}
              disabled={isPending}
              onPress={() => setReason('')}
            />
            <Button
              icon="solar:check-circle-linear"
              text={text('menuOrders.confirmOrder')}
              busy={isPending && chosen === 'business_confirmed'}
              onPress={() => decide({ status: 'business_confirmed' })}
            />
          </>
        )}
      </ButtonRow>
    </View>
  );
}
