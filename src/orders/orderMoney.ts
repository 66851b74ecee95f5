export {
  formatMenuPrice as formatOrderPrice,
  normalizeMenuCurrency as normalizeCurrency,
} from '@/catalogue/items/prices';

/** An amount of a group, in the currency that its record names. */
export function formatMoney(amount: unknown, currency?: string | null) {
  const number = Number(amount || 0);
  return `${groupFormat.format(Number.isFinite(number) ? number : 0)} ${currency || 'IQD'}`;
}

const groupFormat = new Intl.NumberFormat('en-US');
