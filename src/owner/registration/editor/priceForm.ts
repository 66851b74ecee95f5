import type { TextLookup } from '@/i18n/i18n';

import type { ServicePrice } from './servicePrice';

/** What a service costs and how long it takes, as it is typed. */
export interface PriceTerms {
  price: string;
  discount: string;
  duration_minutes: string;
  safe_payment: boolean;
}

export const NO_TERMS: PriceTerms = {
  price: '',
  discount: '',
  duration_minutes: '',
  safe_payment: false,
};

/** Customers read the price struck through beside what they pay. */
export const checkTerms =
  (text: TextLookup) =>
  ({ price, discount }: PriceTerms) => ({
    discount:
      Number(discount) && Number(discount) >= Number(price)
        ? text('registerBusinessForm.pricing.fields.discount.errors.invalid')
        : undefined,
  });

const typed = (amount: number) => (amount ? String(amount) : '');

export const termsOf = (service: ServicePrice): PriceTerms => ({
  price: typed(service.price),
  discount: typed(service.discount),
  duration_minutes: typed(service.duration_minutes),
  safe_payment: service.safe_payment,
});

export const termsBody = ({ price, discount, safe_payment, duration_minutes }: PriceTerms) => ({
  price,
  discount,
  safe_payment: safe_payment ? 1 : 0,
  duration_minutes,
});
