import type { Currency } from '../../src/i18n/money';
import type { DeliveryRule } from '../directory/business';

interface CurrencyTerms {
  minimumOrder: number;
  /** Of businesses without rules of their own. */
  deliveryRules: [DeliveryRule, ...DeliveryRule[]];
}

/** On what terms menus in each of the app's currencies sell. */
export const CURRENCY_TERMS: Record<Currency, CurrencyTerms> = {
  IQD: {
    minimumOrder: 3000,
    deliveryRules: [
      { minimum: 0, maximum: 14_999, price: 2000 },
      { minimum: 15_000, maximum: 39_999, price: 1000 },
      { minimum: 40_000, maximum: null, price: 0 },
    ],
  },
  USD: {
    minimumOrder: 5,
    deliveryRules: [
      { minimum: 0, maximum: 49.99, price: 2.5 },
      { minimum: 50, maximum: null, price: 0 },
    ],
  },
};

export const isCurrency = (value: unknown): value is Currency =>
  typeof value === 'string' && Object.hasOwn(CURRENCY_TERMS, value);
