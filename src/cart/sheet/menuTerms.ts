import type { DeliveryRule, MenuBusiness, MenuSettings } from '@/core/records/menuOverview';
import type { Currency } from '@/i18n/money';

/** The menu that a cart belongs to, and on which terms it takes orders. */
export interface MenuTerms {
  businessId: string;
  business: MenuBusiness | null | undefined;
  settings: MenuSettings | null | undefined;
  deliveryRules: DeliveryRule[] | null;
  currency: Currency;
}

/**
 * "manual" when the customer closes the cart without having ordered, which can lead back to where
 * it was opened from; "checkout" in all other cases.
 */
export type CloseCart = (reason: 'manual' | 'checkout') => void;
