import { answerOf } from '@/core/api/answerOf';
import { valueAt } from '@/core/api/records';
import { normalizePositiveId } from '@/core/records/positiveId';
import {
  getMultiBusinessBasketErrorMessage,
  getMultiBusinessCopy,
} from '@/orders/multiBusinessCopy';

import { getCartLineKey } from '../lines/cartLine';
import { stepBasketLine } from '../lines/cartRows';
import type { MultiBusinessCartGroup } from '../stores/basketGroups';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import {
  disableMultiBusinessCheckoutCache,
  estimateCompanyFee,
  submitMultiBusinessOrder,
} from './orderGroupApi';
import { beginAttempt, forgetAttempt, markAttemptAnswered } from './orderGroupAttempt';
import { buildOrderGroupFingerprint, buildOrderGroupPayload } from './orderGroupPayload';

export type OrderGroupOutcome =
  /** What the answer says of the order; each can be missing. */
  | { kind: 'placed'; publicCode: unknown; companyFee: unknown; total: unknown }
  /** An earlier try, of another order, may have arrived. Try again with `sure` if it shall be both. */
  | { kind: 'inDoubt' }
  | { kind: 'signedOut' }
  /** There are no such orders now, so the checkout has nothing more to offer. */
  | { kind: 'disabled'; message: string }
  | { kind: 'refused'; message: string };

interface Order {
  addressId: unknown;
  language: string;
  sure?: boolean;
}

let sending: Promise<OrderGroupOutcome> | null = null;

/**
 * Sends the basket. It ends as it ends, also when the checkout is left; whoever asks meanwhile gets
 * the outcome of the same order. Never rejects.
 */
export function placeOrderGroup(order: Order) {
  sending ??= send(order).finally(() => (sending = null));
  return sending;
}

async function send({ addressId, language, sure = false }: Order): Promise<OrderGroupOutcome> {
  const { groups, availability } = useMultiBusinessCartStore.getState();
  const complete = normalizePositiveId(addressId) && groups.length;
  if (!complete || estimateCompanyFee(groups.length, availability) === null) {
    return { kind: 'refused', message: getMultiBusinessCopy(language).validationFailed };
  }
  const idempotencyKey = await beginAttempt(
    buildOrderGroupFingerprint({ groups, addressId }),
    sure,
  );
  if (!idempotencyKey) return { kind: 'inDoubt' };

  let reply: unknown;
  try {
    const payload = buildOrderGroupPayload({ groups, addressId, idempotencyKey });
    reply = await submitMultiBusinessOrder(payload, idempotencyKey);
  } catch (error) {
    return explainFailure(error, language);
  }
  takeOutOfBasket(groups);
  await forgetAttempt();
  return {
    kind: 'placed',
    publicCode: valueAt(reply, 'order_group.public_code'),
    companyFee: valueAt(reply, 'order_group.multi_business_fee.amount'),
    total: valueAt(reply, 'order_group.grand_total'),
  };
}

/** What came into the basket since it was sent stays there. */
function takeOutOfBasket(sent: MultiBusinessCartGroup[]) {
  const { groups, clearCart } = useMultiBusinessCartStore.getState();
  if (groups === sent) return clearCart();
  for (const { businessId, items } of sent) {
    for (const line of items) stepBasketLine(businessId, getCartLineKey(line), -line.qty!);
  }
}

async function explainFailure(error: unknown, language: string): Promise<OrderGroupOutcome> {
  const copy = getMultiBusinessCopy(language);
  const refuse = (message: string) => ({ kind: 'refused', message }) as const;
  const answer = answerOf(error);
  // The key stays, so another try can't become a second order.
  if (!answer) return refuse(copy.retry);

  const { status, data } = answer;
  const code = valueAt(data, 'code');
  if (status === 409 && code === 'idempotency_key_reused') {
    // The server would refuse this key for ever.
    await forgetAttempt();
    return refuse(copy.keyConflict);
  }
  await markAttemptAnswered();
  if (status === 503 && code === 'multi_business_checkout_disabled') {
    const disabled = disableMultiBusinessCheckoutCache(code);
    useMultiBusinessCartStore.getState().setAvailability(disabled);
    return { kind: 'disabled', message: copy.unavailable };
  }
  if (status === 503 && code === 'multi_business_fee_configuration_invalid') {
    return refuse(copy.feeInvalid);
  }
  if (status === 422) {
    return refuse(getMultiBusinessBasketErrorMessage(language, data) ?? copy.validationFailed);
  }
  if (status === 401) return { kind: 'signedOut' };
  const message = valueAt(data, 'message');
  return refuse(typeof message === 'string' && message ? message : copy.retry);
}
