import { toAmount, valueAt } from '@/core/api/values';
import type { MenuItem } from '@/core/records/menuItem';
import { normalizeCurrency } from '@/i18n/money';

type Discount = Pick<MenuItem, 'discount_type' | 'discount_value' | 'discount_percent'>;

/**
 * An item's discount, taken off its own price, a variant's or an option's. A fixed discount comes
 * off each of them in full. For display: the server prices every order itself.
 */
export function applyMenuItemDiscountToAmount(
  { discount_type: kind, discount_value: value, discount_percent: percent }: Discount,
  amount: unknown,
) {
  const price = toAmount(amount);
  if (kind === '' || kind === '0') return roundMenuAmount(price);
  if (kind === 'fixed') {
    return roundMenuAmount(Math.max(0, price - toAmount(value)));
  }
  return roundMenuAmount(price - (price * Math.min(100, toAmount(percent ?? value))) / 100);
}

/** To four decimals, which is as exact as a menu's prices are. */
export const roundMenuAmount = (amount: number) =>
  Math.round((amount + Number.EPSILON) * 10000) / 10000;

/** The currency of a menu, from its overview or from any reply that contains one. */
export const getMenuCurrency = (overview: unknown) =>
  normalizeCurrency(CURRENCY_PLACES.map((path) => valueAt(overview, path)).find(Boolean));

const SETTINGS = ['settings', 'setting', 'menu_settings', 'menu_setting'];
const CURRENCY_PLACES = [
  ...['', 'business.', 'data.'].flatMap((place) => SETTINGS.map((name) => place + name)),
  'data.business.settings',
  'data.business.menu_settings',
  '',
  'business',
  'data',
  'data.business',
].map((place) => (place ? `${place}.currency` : 'currency'));
