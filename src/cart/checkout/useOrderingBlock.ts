import type { MenuSettings } from '@/core/records/menuOverview';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import type { Currency } from '@/i18n/money';

import { getOrderingBlockedReason, getOrderRestrictionDetails } from './orderRestrictions';

/** Why nothing for that much can be ordered from a business; nothing when it can. */
export function useOrderingBlock(
  settings: MenuSettings | null | undefined,
  currency: Currency,
  subtotal: number,
) {
  const text = useText();
  const { locale } = useLocale();
  const reason = getOrderingBlockedReason(settings, subtotal);
  return reason && getOrderRestrictionDetails(reason, settings, subtotal, currency, text, locale);
}
