import { formatMenuPrice, normalizeMenuCurrency } from '@/catalogue/items/prices';
import { formatNumber } from '@/i18n/numbers';

/** An amount where there is no room or no need for parts of a dinar: 12,500 IQD. */
export const formatWholePrice = (amount: number, currency?: unknown) =>
  normalizeMenuCurrency(currency) === 'USD'
    ? formatMenuPrice(amount, currency)
    : `${formatNumber(amount, 0)} IQD`;
