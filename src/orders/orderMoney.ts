import { normalizeMenuCurrency } from '@/catalogue/items/prices';
import { valueAt } from '@/core/api/records';
import type { MenuOrder } from '@/core/records/order';
import { formatNumber } from '@/i18n/numbers';

export {
  formatMenuPrice as formatOrderPrice,
  normalizeMenuCurrency as normalizeCurrency,
} from '@/catalogue/items/prices';

export const getOrderCurrency = (order: MenuOrder) =>
  normalizeMenuCurrency(CURRENCY_PLACES.map((path) => valueAt(order, path)).find(Boolean));

const CURRENCY_PLACES = [
  'currency',
  'settings.currency',
  'business.currency',
  'menu_settings.currency',
];

/** An amount of a group, in the currency that its record names. */
export const formatMoney = (amount: unknown, currency?: string | null) =>
  `${formatNumber(Number(amount || 0))} ${currency || 'IQD'}`;
