/*
 * Runs the catalogue's filters, sorting and size rules over four items whose prices, sizes and
 * colours are written in different ways.
 */
import { readMenuItem } from '../items/readMenuItem';
import {
  applyFashionCatalogControls,
  fashionSizeBelongsToWearer,
  fashionSizeIsAvailable,
  getAvailableFashionFilters,
  getFashionRecommendScore,
  getFashionSizesForWearer,
  type FashionCatalogControls,
} from './fashionFilters';

const items = [
  { id: 'A', price: 9000, is_featured: 1, sizes: ['S', 'M'], color: 'Red' },
  { id: 'B', price: 12000, final_price: 5000, order_count: 150, sizes: 'xxl', color: 'red' },
  { id: 'C', price: '7000', is_popular: true, sizes: '3Y, M', color: 'Blue' },
  { id: 'D', price: 'ask' },
].map(readMenuItem);

// B sorts by its final price of 5000, not 12000, so ascending prices give B, C, A. D has no
// numeric price and passes both price limits, even a minimum above the maximum. A maximum of "0"
// sets no limit. Sizes match across spellings, such as "medium" and M or 3T and 3Y.
test.each<[FashionCatalogControls, string]>([
  [{}, 'ACBD'],
  [{ sort: 'popular' }, 'ACBD'],
  [{ sort: 'price', maxPrice: 99999, sizes: ['M', '2XL'] }, 'BCA'],
  [{ sort: 'price', priceDir: 'desc', colors: ['RED', 'blue'] }, 'ACB'],
  [{ sizes: ['medium'], colors: ['blue'] }, 'C'],
  [{ sizes: ['3T', 'XXL'] }, 'CB'],
  [{ minPrice: '7,000', maxPrice: '0' }, 'ACD'],
  [{ minPrice: '٩٠٠٠', maxPrice: '8000' }, 'D'],
])('%j shows %s', (controls, ids) => {
  expect(
    applyFashionCatalogControls(items, controls)
      .map(({ id }) => id)
      .join(''),
  ).toBe(ids);
});

test('a popular item of few orders leads when it is also on offer', () => {
  expect(
    getFashionRecommendScore(
      readMenuItem({ is_featured: 1, popular: 1, discount_percent: '5', order_count: 40 }),
    ),
  ).toBe(640);
});

// Sizes run from small to large rather than in the order of the items, and "xxl" is offered as
// 2XL. Red and red make one colour, spelled as it was first met.
test('filters offer what is there', () => {
  expect(getAvailableFashionFilters(items)).toEqual({
    sizes: ['3Y', 'S', 'M', '2XL'],
    colors: ['Red', 'Blue'],
  });
});

// XXS is refused for Women but accepted when no wearer is named, so leaving the wearer out lifts
// that restriction.
test('each wearer has sizes of their own', () => {
  expect(getFashionSizesForWearer([], 'Kids')).toHaveLength(31);
  expect(getFashionSizesForWearer([], 'Men')).toHaveLength(81);
  expect(fashionSizeBelongsToWearer('M', 'Kids')).toBe(false);
  expect(fashionSizeBelongsToWearer('youth m', 'Women')).toBe(true);
  expect(fashionSizeBelongsToWearer('XXS', 'Women')).toBe(false);
  expect(fashionSizeBelongsToWearer('XXS')).toBe(true);
  expect(fashionSizeIsAvailable('2T', ['2Y'])).toBe(true);
});
