import { formatNumber } from '@/i18n/numbers';

export {
  formatMenuPrice as formatOrderPrice,
  normalizeMenuCurrency as normalizeCurrency,
} from '@/catalogue/items/prices';

/** An amount of a group, in the currency that its record names. */
export const formatMoney = (amount: unknown, currency?: string | null) =>
  `${formatNumber(Number(amount || 0))} ${currency || 'IQD'}`;
