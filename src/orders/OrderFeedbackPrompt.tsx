import { useAuth } from '@/core/session/AuthProvider';
import { useUserKey } from '@/core/session/userKey';

import { useIsCheckoutOpen } from './openCheckouts';
import { OrderFeedbackSheet } from './OrderFeedbackSheet';
import { useUnratedOrder } from './useUnratedOrder';

/** Asks the signed-in user to rate delivered orders, one after the other. */
export function OrderFeedbackPrompt() {
  const userKey = useUserKey();
  // It belongs to its user: it goes with them, with all that they had typed.
  return userKey ? <Prompt key={userKey} /> : null;
}

function Prompt() {
  const { loading } = useAuth();
  const isCheckoutOpen = useIsCheckoutOpen();
  const { order, close } = useUnratedOrder(!loading);
  return order ? (
    <OrderFeedbackSheet key={order.id} open={!isCheckoutOpen} order={order} onClose={close} />
  ) : null;
}
