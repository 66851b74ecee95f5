/*
 * Checks on one small directory how `rankDirectory` filters and orders its rows and its
 * categories, and that a blank text changes nothing.
 */
import { filterValidHomeCategories, readCategoriesWithBusinesses } from '../home/homeRecords';
import { rankDirectory } from './rankDirectory';

const category = (id: number, name: string, ...businesses: string[]) => ({
  id,
  name,
  businesses: businesses.map((business) => ({ id: business, name: business })),
});

test('a text finds categories with all they hold, and businesses in the others', () => {
  const rows = readCategoriesWithBusinesses([
    category(1, 'Shops', 'Book Bar', 'Barbers'),
    category(2, 'Salons', 'Lana'),
    category(3, 'Bar & Grill', 'Duhok Grill', 'Sara'),
  ]);
  const [barbers, gyms] = filterValidHomeCategories([
    { id: 9, name: 'Barber shops' },
    { id: 8, name: 'Gyms' },
  ]);
  const categories = [barbers!, ...rows, gyms!];
  const found = rankDirectory({ categories, rows }, ' BAR');
  // The text names category 3, which therefore keeps Sara and comes first; category 1 has only its
  // matching businesses, and category 2 drops out.
  expect(found.rows.map(({ id, businesses }) => [id, businesses.map((one) => one.id)])).toEqual([
    [3, ['Duhok Grill', 'Sara']],
    [1, ['Barbers', 'Book Bar']],
  ]);
  // Categories keep the order they came in, not the rank of the rows.
  expect(found.categories.map(({ id }) => id)).toEqual([9, 1, 3]);
  expect(rankDirectory({ categories, rows }, '  ')).toEqual({ categories, rows });
});
