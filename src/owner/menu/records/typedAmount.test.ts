/*
 * Pins down which typed texts are amounts and which are prices. Null stands for an empty field and
 * NaN for text that can't be read, so the two are checked apart. Prices also depend on the
 * currency.
 */
import type { Currency } from '@/i18n/money';

import { readTypedAmount, readTypedPrice } from './typedAmount';

test.each([
  ['25000', 25000],
  [' 25,000 ', 25000],
  ['1,250,000.5', 1250000.5],
  ['٢٥٬٠٠٠', 25000],
  ['۲۵۰۰', 2500],
  ['٢٫٥', 2.5],
  ['2.5', 2.5],
  ['0', 0],
  ['', null],
])('an owner who types %j means %j', (typed, amount) => {
  expect(readTypedAmount(typed)).toBe(amount);
});

// `Number` alone would take "-5" and "1e3"; the pattern refuses them before it is asked.
test.each(['2,5', '25,00', '25.000', '1.250.000', '-5', '5 000', '25000 IQD', '1e3', '.', 'NaN'])(
  '%j is no amount',
  (typed) => {
    expect(readTypedAmount(typed)).toBeNaN();
  },
);

// In dinars, both separators part thousands, but one number can't mix them, and a first group
// can't begin with 0. Dollars have cents, so "7.500" could be read in two ways and is refused.
test.each<[string, Currency, number | null]>([
  ['7500', 'IQD', 7500],
  ['7.500', 'IQD', 7500],
  ['7,500', 'IQD', 7500],
  ['٧٫٥٠٠', 'IQD', 7500],
  [' ٧٬٥٠٠ ', 'IQD', 7500],
  ['1.250.000', 'IQD', 1250000],
  ['0', 'IQD', 0],
  ['', 'IQD', null],
  ['7.5', 'IQD', NaN],
  ['0.500', 'IQD', NaN],
  ['25,00', 'IQD', NaN],
  ['1.250,5', 'IQD', NaN],
  ['1.250,500', 'IQD', NaN],
  ['7.5', 'USD', 7.5],
  ['1,250.50', 'USD', 1250.5],
  ['7.500', 'USD', NaN],
])('%j in a menu in %s is %j', (typed, currency, price) => {
  // `toBe` also matches NaN with NaN.
  expect(readTypedPrice(typed, currency)).toBe(price);
});

test('what is stored and untouched stays as it is', () => {
  // Typed anew, "7.5" would be NaN in dinars and "1.234" would become 1234.
  expect(readTypedPrice('7.5', 'IQD', '7.5')).toBe(7.5);
  expect(readTypedPrice('1.234', 'IQD', '1.234')).toBe(1.234);
  expect(readTypedPrice('', 'IQD', '')).toBeNull();
});
