import { keepDigits } from '../keepDigits';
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

const digitsOf = (amount: number) => (amount ? keepDigits(String(amount)) : '');

export const termsOf = (service: ServicePrice): PriceTerms => ({
  price: digitsOf(service.price),
  discount: digitsOf(service.discount),
  duration_minutes: digitsOf(service.duration_minutes),
  safe_payment: service.safe_payment,
});

export const termsBody = ({ price, discount, safe_payment, duration_minutes }: PriceTerms) => ({
  price,
  discount,
  safe_payment: safe_payment ? 1 : 0,
  duration_minutes,
});
