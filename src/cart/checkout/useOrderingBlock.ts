import type { MenuCurrency } from '@/catalogue/items/prices';
import { sourceOf } from '@/core/api/records';
import type { MenuSettings } from '@/core/records/menuOverview';
import { useLocale, useText } from '@/i18n/LocaleProvider';

import { useCartStore } from '../stores/useCartStore';
import { getOrderingBlockedReason, getOrderRestrictionDetails } from './orderRestrictions';

/** Why the cart can't be ordered as it is; nothing when it can. */
export function useOrderingBlock(
  settings: MenuSettings | null | undefined,
  currency: MenuCurrency,
) {
  const text = useText();
  const { locale } = useLocale();
  const subtotal = useCartStore((cart) => cart.getSubtotal());
  const terms = sourceOf(settings);
  const reason = getOrderingBlockedReason(terms, subtotal);
  return reason && getOrderRestrictionDetails(reason, terms, subtotal, currency, text, locale);
}
