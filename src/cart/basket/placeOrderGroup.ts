/*
 * Turns the basket in the store into one order and the server's answer into an outcome that the
 * screen can explain. An incomplete basket is refused before anything is sent. Otherwise sendOrder
 * gets the fingerprint as the order's name and a callback that posts the payload with the key it
 * is handed. Refusals are then told apart by their code first and by their status after that.
 */
import { readMenuOverview } from '@/catalogue/menus/readMenuOverview';
import type { BackendResponse } from '@/core/api/http';
import { queryClient } from '@/core/api/queryClient';
import type { Sender } from '@/core/api/sender';
import { readNumber, readRecord, readWord, valueAt } from '@/core/api/values';
import { normalizePositiveId } from '@/core/records/positiveId';
import type { ServerRecord } from '@/core/records/serverRecord';
import { textIn } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';
import { getMultiBusinessBasketErrorMessage } from '@/orders/multiBusinessCopy';

import { codeOf, sendOrder, type SentOrder } from '../checkout/sendOrder';
import { findGroup } from '../stores/basketGroups';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { menuTermsQuery, nameOfBusiness } from './basketMenus';
import {
  disableMultiBusinessCheckoutCache,
  estimateCompanyFee,
  submitMultiBusinessOrder,
} from './orderGroupApi';
import { buildOrderGroupFingerprint, buildOrderGroupPayload } from './orderGroupPayload';

/**
 * Kinds of sendOrder other than 'placed' and 'refused' pass through unchanged, so a new one there
 * also reaches whoever explains the outcome.
 */
export type OrderGroupOutcome =
  /** What the answer says of the order; each can be missing. */
  | { kind: 'placed'; publicCode: string; companyFee?: number; total?: number }
  | { kind: 'signedOut' }
  /** There are no such orders now, which the basket knows from then on. */
  | { kind: 'disabled' }
  | { kind: 'refused'; message: string }
  | Exclude<SentOrder, { kind: 'placed' | 'refused' }>;

interface Order {
  addressId: unknown;
  /** The orders that there were before; see `listOrdersBefore`. */
  before: Promise<ServerRecord[] | null>;
  /**
   * Texts are made in this language here, outside of any component.
   */
  language: AppLanguage;
}

/** Sends the basket. It ends as it ends, also when the checkout is left. Never rejects. */
export async function placeOrderGroup(
  by: Sender,
  { addressId, before, language }: Order,
): Promise<OrderGroupOutcome> {
  // Read once, so that the fingerprint, the lines and the payload all come from the same groups,
  // even if the basket changes while the order is on its way.
  const { groups, availability } = useMultiBusinessCartStore.getState();
  const complete = normalizePositiveId(addressId) && groups.length;
  // A fee of null means that it is unknown. A fee of 0 would pass, so the comparison must stay
  // with null.
  if (!complete || estimateCompanyFee(groups.length, availability) === null) {
    return { kind: 'refused', message: textIn(language)('multiBusiness.validationFailed') };
  }
  // The name ignores the order of groups and lines, so the same basket for the same address has
  // the same name on a second try. Each line gets its businessId, which the flat list would
  // otherwise lose.
  const sent = await sendOrder(by, {
    kind: 'group',
    name: buildOrderGroupFingerprint({ groups, addressId }),
    lines: groups.flatMap(({ businessId, items }) =>
      items.map((line) => ({ ...line, businessId })),
    ),
    before,
    async post(idempotencyKey) {
      const payload = buildOrderGroupPayload({ groups, addressId, idempotencyKey });
      const answer = await submitMultiBusinessOrder(by, payload, idempotencyKey);
      return { order: readRecord(valueAt(answer, 'order_group')) };
    },
  });
  if (sent.kind === 'refused') return explainRefusal(sent.refusal, language);
  // Without a placed order there are no figures to read, and the kind alone says what happened.
  if (sent.kind !== 'placed') return sent;
  const { order } = sent.placed;
  return {
    kind: 'placed',
    publicCode: readWord(order.public_code),
    companyFee: readNumber(valueAt(order, 'multi_business_fee.amount')),
    total: readNumber(order.grand_total),
  };
}

/**
 * Codes go before statuses, because a status alone is too coarse: the tests have 503 both for a
 * feature that is off and for a fee that is not configured.
 */
function explainRefusal(answer: BackendResponse, language: AppLanguage): OrderGroupOutcome {
  const text = textIn(language);
  const refuse = (message: string) => ({ kind: 'refused', message }) as const;
  const { status, data } = answer;
  const code = codeOf(answer);
  if (code === 'idempotency_key_reused') return refuse(text('multiBusiness.keyConflict'));
  if (code === 'multi_business_checkout_disabled') {
    const disabled = disableMultiBusinessCheckoutCache(code);
    // Has to happen before the outcome is returned, since 'disabled' carries no message and the
    // store is what tells the screens.
    useMultiBusinessCartStore.getState().setAvailability(disabled);
    return { kind: 'disabled' };
  }
  if (code === 'multi_business_fee_configuration_invalid') {
    return refuse(text('multiBusiness.feeInvalid'));
  }
  // The copy may have no text for the refusal; then the general one stands in.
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
  // Only looks into the cache and asks for nothing, so the menu can be undefined. Then the name
  // kept in the basket's group is left to go by, and after that the server's own.
  const menu = queryClient.getQueryData(menuTermsQuery(id).queryKey);
  const group = findGroup(useMultiBusinessCartStore.getState().groups, id);
  const name = nameOfBusiness(menu && readMenuOverview(menu), group?.businessName, language);
  return { ...refusal, business_name: name || refusal.business_name };
}
