import type { MenuCurrency } from '@/catalogue/items/prices';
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
  const reason = getOrderingBlockedReason(settings, subtotal);
  return reason && getOrderRestrictionDetails(reason, settings, subtotal, currency, text, locale);
}
