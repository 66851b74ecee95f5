import { readMenuOverview } from '@/catalogue/menus/readMenuOverview';
import { answerOf } from '@/core/api/answerOf';
import type { Sender } from '@/core/api/sender';
import { queryClient } from '@/core/api/queryClient';
import { readNumber, readRecord, readWord, valueAt } from '@/core/api/values';
import { normalizePositiveId } from '@/core/records/positiveId';
import { watchUser } from '@/core/session/watchHolder';
import { textIn } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';
import { getMultiBusinessBasketErrorMessage } from '@/orders/multiBusinessCopy';

import { isKeyUsed, rememberAttempts } from '../checkout/orderAttempts';
import { createOrderGroupIdempotencyKey } from '../checkout/orderKey';
import { getCartLineKey } from '../lines/cartLine';
import { stepBasketLine } from '../lines/cartRows';
import { findGroup, type MultiBusinessCartGroup } from '../stores/basketGroups';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { menuTermsQuery, nameOfBusiness } from './basketMenus';
import {
  disableMultiBusinessCheckoutCache,
  estimateCompanyFee,
  submitMultiBusinessOrder,
} from './orderGroupApi';
import { buildOrderGroupFingerprint, buildOrderGroupPayload } from './orderGroupPayload';

export type OrderGroupOutcome =
  /** What the answer says of the order; each can be missing. */
  | { kind: 'placed'; publicCode: string; companyFee?: number; total?: number }
  /** No answer came, so nobody knows whether there is an order. */
  | { kind: 'unknown' }
  | { kind: 'signedOut' }
  /** There are no such orders now, which the basket knows from then on. */
  | { kind: 'disabled' }
  | { kind: 'refused'; message: string };

interface Order {
  addressId: unknown;
  language: AppLanguage;
}

type Placed = Extract<OrderGroupOutcome, { kind: 'placed' }>;

export const orderGroupAttempts = rememberAttempts<Placed>(
  '@multi_business_order_attempt',
  createOrderGroupIdempotencyKey,
);

/** Sends the basket. It ends as it ends, also when the checkout is left. Never rejects. */
export async function placeOrderGroup(
  by: Sender,
  { addressId, language }: Order,
): Promise<OrderGroupOutcome> {
  const { groups, availability } = useMultiBusinessCartStore.getState();
  const complete = normalizePositiveId(addressId) && groups.length;
  if (!complete || estimateCompanyFee(groups.length, availability) === null) {
    return { kind: 'refused', message: textIn(language)('multiBusiness.validationFailed') };
  }
  const isNextUser = watchUser();
  const order = buildOrderGroupFingerprint({ groups, addressId });
  try {
    return await orderGroupAttempts.send(order, async (idempotencyKey) => {
      const payload = buildOrderGroupPayload({ groups, addressId, idempotencyKey });
      const reply = await submitMultiBusinessOrder(by, payload, idempotencyKey);
      if (!isNextUser()) takeOutOfBasket(groups);
      return {
        kind: 'placed',
        publicCode: readWord(valueAt(reply, 'order_group.public_code')),
        companyFee: readNumber(valueAt(reply, 'order_group.multi_business_fee.amount')),
        total: readNumber(valueAt(reply, 'order_group.grand_total')),
      };
    });
  } catch (error) {
    return explainFailure(error, language);
  }
}

/** What came into the basket since it was sent stays there. */
function takeOutOfBasket(sent: MultiBusinessCartGroup[]) {
  const { groups, clearCart } = useMultiBusinessCartStore.getState();
  if (groups === sent) return clearCart();
  for (const { businessId, items } of sent) {
    for (const line of items) stepBasketLine(businessId, getCartLineKey(line), -line.qty!);
  }
}

function explainFailure(error: unknown, language: AppLanguage): OrderGroupOutcome {
  const text = textIn(language);
  const refuse = (message: string) => ({ kind: 'refused', message }) as const;
  const answer = answerOf(error);
  if (!answer) return { kind: 'unknown' };
  if (isKeyUsed(error)) return refuse(text('multiBusiness.keyConflict'));

  const { status, data } = answer;
  const code = valueAt(data, 'code');
  if (status === 503 && code === 'multi_business_checkout_disabled') {
    const disabled = disableMultiBusinessCheckoutCache(code);
    useMultiBusinessCartStore.getState().setAvailability(disabled);
    return { kind: 'disabled' };
  }
  if (status === 503 && code === 'multi_business_fee_configuration_invalid') {
    return refuse(text('multiBusiness.feeInvalid'));
  }
  if (status === 422) {
    const refusal = withShownName(data, language);
    return refuse(
      getMultiBusinessBasketErrorMessage(language, refusal) ??
        text('multiBusiness.validationFailed'),
    );
  }
  if (status === 401) return { kind: 'signedOut' };
  const message = valueAt(data, 'message');
  return refuse(typeof message === 'string' && message ? message : text('multiBusiness.retry'));
}

/** The server has one name for a business, and the screen that of its language. */
function withShownName(data: unknown, language: AppLanguage) {
  const refusal = readRecord(data);
  const id = normalizePositiveId(refusal.business_id);
  if (!id) return refusal;
  const menu = queryClient.getQueryData(menuTermsQuery(id).queryKey);
  const group = findGroup(useMultiBusinessCartStore.getState().groups, id);
  const name = nameOfBusiness(menu && readMenuOverview(menu), group?.businessName, language);
  return { ...refusal, business_name: name || refusal.business_name };
}
