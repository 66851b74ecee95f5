import { BackendError, getData } from '@/core/api/http';
import { isWebPage } from '@/core/api/isWebPage';
import { nameOfOrder } from '@/core/api/myOrders';
import { queryClient } from '@/core/api/queryClient';
import type { Sender } from '@/core/api/sender';
import { isRecord, readRecord, valueAt } from '@/core/api/values';
import { readUserKey } from '@/core/session/useUserStore';

import type { MultiBusinessCartLimits } from '../stores/basketGroups';
import type { OrderGroupPayload } from './orderGroupPayload';

/** Whether one order can go to several businesses now, and within which limits. */
export interface MultiBusinessCheckoutAvailability {
  enabled?: boolean;
  /** Why it isn't. */
  code?: string;
  limits?: { [Name in keyof MultiBusinessCartLimits]?: unknown };
  company_fee?: { rate_iqd?: unknown };
}

const AVAILABILITY_LIFE_MS = 30000;

const availabilityKey = () => ['order-group-availability', readUserKey()];

/** Asks the server when the last answer is older than half a minute, or always with `force`. */
export async function getMultiBusinessCheckoutAvailability({ force = false } = {}) {
  const queryKey = availabilityKey();
  const known = queryClient.getQueryState<MultiBusinessCheckoutAvailability>(queryKey);
  // An answer holds for its time even when a later question failed.
  if (!force && known?.data && Date.now() - known.dataUpdatedAt < AVAILABILITY_LIFE_MS) {
    return known.data;
  }
  return queryClient.fetchQuery({ queryKey, queryFn: fetchAvailability, staleTime: 0 });
}

async function fetchAvailability(): Promise<MultiBusinessCheckoutAvailability> {
  try {
    const { data } = await getData('/menu/order-groups/availability');
    if (isWebPage(data)) throw new BackendError('No word about order groups');
    // An empty answer means that there are none.
    const { enabled, limits, company_fee } = readRecord(data);
    return {
      enabled: enabled === true,
      limits: isRecord(limits) ? limits : undefined,
      company_fee: isRecord(company_fee) ? company_fee : undefined,
    };
  } catch (error) {
    const response = error instanceof BackendError ? error.response : undefined;
    if (response?.status !== 503 && response?.status !== 404) throw error;
    const code = valueAt(response.data, 'code') || 'multi_business_checkout_unavailable';
    return { enabled: false, code: String(code) };
  }
}

/** The server said so elsewhere, so nobody needs to ask for a while. */
export function disableMultiBusinessCheckoutCache(code = 'multi_business_checkout_disabled') {
  const disabled: MultiBusinessCheckoutAvailability = { enabled: false, code };
  queryClient.setQueryData(availabilityKey(), disabled);
  return disabled;
}

/** What the company takes for each business beyond the first, in dinars; null when nobody knows. */
export function estimateCompanyFee(
  businessCount: number,
  availability: MultiBusinessCheckoutAvailability | null | undefined,
) {
  const rate = availability?.company_fee?.rate_iqd;
  const amount = rate === undefined ? NaN : Number(rate);
  return Number.isFinite(amount) && amount >= 0 ? amount * Math.max(0, businessCount - 1) : null;
}

/** Places the order. It goes out once, and is looked for when its answer gets lost. */
export const submitMultiBusinessOrder = (
  by: Sender,
  payload: OrderGroupPayload,
  idempotencyKey: string,
) =>
  by.post('/menu/order-groups', payload, {
    headers: { 'Idempotency-Key': idempotencyKey },
    ifLost: { because: 'The list of orders tells.' },
    holds: (answer) => !!nameOfOrder(readRecord(valueAt(answer, 'order_group'))),
  });
