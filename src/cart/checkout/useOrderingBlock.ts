import type { MenuSettings } from '@/core/records/menuOverview';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import type { Currency } from '@/i18n/money';

import { useCartStore } from '../stores/useCartStore';
import { getOrderingBlockedReason, getOrderRestrictionDetails } from './orderRestrictions';

/** Why the cart can't be ordered as it is; nothing when it can. */
export function useOrderingBlock(settings: MenuSettings | null | undefined, currency: Currency) {
  const text = useText();
  const { locale } = useLocale();
  const subtotal = useCartStore((cart) => cart.getSubtotal());
  const reason = getOrderingBlockedReason(settings, subtotal);
  return reason && getOrderRestrictionDetails(reason, settings, subtotal, currency, text, locale);
}
