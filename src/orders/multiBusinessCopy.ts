import { firstText, valueAt } from '@/core/api/values';
import type { MenuOrder, OrderGroupPickup } from '@/core/records/order';
import { findOrderWords, ORDER_WORDS } from '@/core/records/orderWords';
import { normalizePositiveId } from '@/core/records/positiveId';
import { textIn } from '@/i18n/i18n';
import { formatMoney, normalizeCurrency } from '@/i18n/money';

import { isPartCollected } from './orderGroups';

/** How far one business is with its part of an order, until the driver brings it. */
export function getMultiBusinessChildStatusLabel(
  language: string,
  order: Pick<MenuOrder, 'business_id' | 'status'>,
  pickups: OrderGroupPickup[],
) {
  const text = textIn(language);
  if (isPartCollected(order, pickups))
    return text('multiBusiness.childStatusLabels.readyForPickup');
  return text((findOrderWords(order.status) ?? ORDER_WORDS.pending).part);
}

/** Why a business that takes dollars can have no part in an order with others. */
export function getCurrencyRefusal(language: string, businessName: string | null | undefined) {
  const text = textIn(language);
  const business = businessName || text('multiBusiness.unknownBusiness');
  return text('multiBusiness.basketErrors.currency_unsupported', undefined, { business });
}

/** Why the server refuses the basket, in a sentence; null when it gives no reason to tell. */
export function getMultiBusinessBasketErrorMessage(language: string, refusal: unknown) {
  const text = textIn(language);
  const code = BASKET_ERRORS.find((known) => known === valueAt(refusal, 'code'));
  if (!code) return null;

  const name = valueAt(refusal, 'business_name');
  const id = normalizePositiveId(valueAt(refusal, 'business_id'));
  const unknown = text('multiBusiness.unknownBusiness');
  const business =
    (typeof name === 'string' && name.trim()) || (id ? `${unknown} #${id}` : unknown);
  const values = { business, minimum: '' };
  if (code === 'basket_below_minimum') {
    const minimum = Number(valueAt(refusal, 'data.minimum') ?? NaN);
    const currency = valueAt(refusal, 'data.currency');
    if (!Number.isFinite(minimum) || minimum < 0 || !firstText(currency)) return null;
    values.minimum = formatMoney(minimum, normalizeCurrency(currency));
  }
  return text(`multiBusiness.basketErrors.${code}`, undefined, values);
}

const BASKET_ERRORS = [
  'unavailable_item',
  'invalid_catalog_price',
  'invalid_basket_amount',
  'basket_below_minimum',
  'invalid_delivery_pricing',
  'invalid_delivery_rules',
  'currency_unsupported',
  'business_closed',
  'business_menu_inactive',
  'invalid_variant_price',
] as const;
