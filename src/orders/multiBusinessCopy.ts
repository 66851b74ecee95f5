import { firstText, valueAt } from '@/core/api/records';
import type { MenuOrder, OrderGroupPickup } from '@/core/records/order';
import { findOrderState } from '@/core/records/orderStates';
import { normalizePositiveId } from '@/core/records/positiveId';
import { formatMoney, normalizeCurrency } from '@/i18n/money';

import { ar } from './multiBusinessTexts/ar';
import { en, type MultiBusinessCopy } from './multiBusinessTexts/en';
import { ku } from './multiBusinessTexts/ku';
import { isPartCollected } from './orderGroups';

export type { MultiBusinessCopy };

/** The texts of orders that span several businesses. */
export const getMultiBusinessCopy = (language?: string): MultiBusinessCopy =>
  language === 'ar' ? ar : language === 'ku' ? ku : en;

/** How far one business is with its part of an order, until the driver brings it. */
export function getMultiBusinessChildStatusLabel(
  language: string,
  order: Pick<MenuOrder, 'business_id' | 'status'>,
  pickups: OrderGroupPickup[],
) {
  const labels = getMultiBusinessCopy(language).childStatusLabels;
  if (isPartCollected(order, pickups)) return labels.readyForPickup;
  return labels[findOrderState(order.status)?.part ?? 'waitingForBusiness'];
}

/** Why a business that takes dollars can have no part in an order with others. */
export function getCurrencyRefusal(language: string, businessName: string | null | undefined) {
  const { basketErrors, unknownBusiness } = getMultiBusinessCopy(language);
  return basketErrors.currency_unsupported(businessName || unknownBusiness);
}

/** Why the server refuses the basket, in a sentence; null when it gives no reason to tell. */
export function getMultiBusinessBasketErrorMessage(language: string, refusal: unknown) {
  const copy = getMultiBusinessCopy(language);
  const code = String(valueAt(refusal, 'code') ?? '');
  if (!Object.hasOwn(copy.basketErrors, code)) return null;
  const write = copy.basketErrors[code as keyof typeof copy.basketErrors];

  const name = valueAt(refusal, 'business_name');
  const id = normalizePositiveId(valueAt(refusal, 'business_id'));
  const business =
    (typeof name === 'string' && name.trim()) ||
    (id ? `${copy.unknownBusiness} #${id}` : copy.unknownBusiness);
  if (code !== 'basket_below_minimum') return write(business, '');

  const minimum = Number(valueAt(refusal, 'data.minimum') ?? NaN);
  const currency = valueAt(refusal, 'data.currency');
  if (!Number.isFinite(minimum) || minimum < 0 || !firstText(currency)) return null;
  return write(business, formatMoney(minimum, normalizeCurrency(currency)));
}
