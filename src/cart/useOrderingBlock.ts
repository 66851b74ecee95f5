import type { MenuCurrency } from '@/catalogue/prices';
import type { MenuSettings } from '@/core/records/menuOverview';
import { useLocale, useText } from '@/i18n/LocaleProvider';

import { getOrderingBlockedReason, getOrderRestrictionMessage } from './orderRestrictions';
import { useCartStore } from './useCartStore';

/** Why the cart can't be ordered as it is, and how to say that in a line. */
export function useOrderingBlock(
  settings: MenuSettings | null | undefined,
  currency: MenuCurrency,
) {
  const text = useText();
  const { locale } = useLocale();
  const subtotal = useCartStore((cart) => cart.getSubtotal());
  const reason = getOrderingBlockedReason(settings, subtotal);
  const message = getOrderRestrictionMessage(reason, settings, subtotal, currency, text, locale);
  return { reason, message };
}
