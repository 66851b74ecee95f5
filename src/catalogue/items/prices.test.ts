/*
 * Checks the prices of an item from the record to the card: the discount taken off an amount, the
 * signs of a discount, the price to pay, the figures on the badge and the currency. Items are made
 * by readMenuItem, so the reading of raw fields is tested along with the sums.
 */
import { getDiscountVisualMeta, isDiscountedMenuItem, parseComparableNumber } from './discounts';
import { applyMenuItemDiscountToAmount, getMenuCurrency } from './prices';
import { readMenuItem } from './readMenuItem';

// A value without a kind takes nothing off. 12.5 percent of 999 is 124.875, which leaves 874.125.
// A discount_percent of 0 is still an answer, so the value of 20 isn't used in its place. Results
// stay between 0 and the price, whether the discount is too large or negative.
test.each([
  ['no kind', { discount_value: 50 }, 1000, 1000],
  ['the kind "0"', { discount_type: '0', discount_value: 50 }, 1000, 1000],
  ['a fixed amount', { discount_type: 'Fixed ', discount_value: '500' }, 8000, 7500],
  ['more than the price', { discount_type: 'fixed', discount_value: 500 }, 300, 0],
  ['percent', { discount_type: 'percent', discount_percent: 12.5 }, '999', 874.125],
  ['its value as percent', { discount_type: 'percent', discount_value: 20 }, 1000, 800],
  ['0 percent', { discount_type: 'percent', discount_percent: 0, discount_value: 20 }, 1000, 1000],
  ['150 percent', { discount_type: 'percent', discount_percent: 150 }, 1000, 0],
  ['-10 percent', { discount_type: 'percent', discount_percent: -10 }, 1000, 1000],
  ['an amount below 0', {}, -5, 0],
  ['words', {}, 'abc', 0],
])('takes a discount off: %s', (_case, item, amount, expected) => {
  expect(applyMenuItemDiscountToAmount(readMenuItem({ ...item }), amount)).toBe(expected);
});

// One sign is enough: is_discount false doesn't cancel an amount of 10. Prices written as text are
// compared as numbers, 900 with 1000. Equal prices and an empty discount are no sign.
test.each([
  ['a flag in words', { price: 100, has_discount: 'yes' }, true],
  ['an amount without its kind', { price: 100, is_discount: false, discount_value: 10 }, true],
  ['a sale price', { price: '1,000', sale_price: '900 IQD' }, true],
  ['a sale price alone', { sale_price: 900 }, true],
  ['an old price above the final one', { final_price: 900, old_price: 1000 }, true],
  ['nothing but a price', { price: 100, final_price: 100, discount: '' }, false],
])('tells a discounted item by %s', (_case, item, expected) => {
  expect(isDiscountedMenuItem(readMenuItem({ ...item }))).toBe(expected);
});

// A final price that was sent comes first, then a sale price above 0, then the price less its
// discount: 1000 less 10 percent is 900.
test.each([
  ['what the server says', { price: 1000, final_price: '850', discount_percent: 10 }, 850],
  [
    'its price without the discount',
    { price: 1000, discount_type: 'percent', discount_value: 10 },
    900,
  ],
  ['its sale price', { price: 1000, sale_price: 700 }, 700],
  ['its price, when a sale price of 0 means none', { price: 1000, discount_price: 0 }, 1000],
  ['its only price, whatever that is called', { unit_price: '500' }, 500],
])('an item costs %s, on its card and in the cart', (_case, sent, price) => {
  const item = readMenuItem({ ...sent });
  expect([item.final_price, getDiscountVisualMeta(item).finalPrice]).toEqual([price, price]);
});

// In the second case old_price 9 is below the final 10, so 12.5 is struck through; the savings of
// 2.5 round to 3, and the 15 percent sent wins over the computed 20. In the third the final price
// is 9500 itself, and no price lies above it. In the last, 0.1 percent rounds to 0 and leaves the
// generic badge.
test.each([
  [
    { price: 10000, final_price: '8000' },
    { finalPrice: 8000, oldPrice: 10000, badgeLabel: '-20%', savings: 2000 },
  ],
  [
    { price: 12.5, old_price: 9, final_price: 10, discount_percent: 15 },
    { oldPrice: 12.5, badgeLabel: '-15%', savings: 3 },
  ],
  [
    { price: 9500, old_price: 9000, has_discount: true },
    { oldPrice: null, badgeLabel: null, savings: 0, showGenericBadge: true },
  ],
  [
    { price: 1000, final_price: 999 },
    { oldPrice: 1000, badgeLabel: null, showGenericBadge: true },
  ],
])('shows the discount of %j', (item, expected) => {
  expect(getDiscountVisualMeta(readMenuItem({ ...item }))).toMatchObject(expected);
});

// A hyphen survives the clean-up, so a range and a lone hyphen both fail as numbers.
test.each([
  ['1,500 IQD', 1500],
  ['5-10', null],
  ['-', null],
  [null, null],
])('reads the number in %s', (text, expected) => {
  expect(parseComparableNumber(text)).toBe(expected);
});

test('finds the currency in the settings before any other place', () => {
  const overview = {
    currency: 'IQD',
    settings: {},
    business: { menu_settings: { currency: 'usd' } },
  };
  // The empty settings are passed over, and the menu_settings of the business come before the
  // currency at the top.
  expect(getMenuCurrency(overview)).toBe('USD');
  expect(getMenuCurrency({ data: { currency: 'USD' } })).toBe('USD');
  // With no currency in any place, the dinar is the default.
  expect(getMenuCurrency(null)).toBe('IQD');
});
