/*
 * Checks the device's copy of the home categories by saving through the real filter and reading
 * back what the store holds.
 */
import { keyValueStore } from '@/platform/keyValueStore';

import { filterValidHomeCategories } from '../home/homeRecords';
import { persistHomeCategories, restoreHomeCategories } from './homeCategoriesCopy';

test('the device keeps forty real categories for each language, and nothing replaces them with none', async () => {
  const categories = Array.from({ length: 45 }, (_, i) => ({
    id: i + 1,
    name: `C${i}`,
    rows: [1],
  }));
  await persistHomeCategories('ku', filterValidHomeCategories(categories));
  // The filter drops this one, so the second save gets an empty list and returns before it writes;
  // the first copy survives.
  const madeUp = { slug: 'cafe', name: 'Cafe', _isFallbackCategory: true };
  await persistHomeCategories('ku', filterValidHomeCategories([madeUp]));
  const restored = await restoreHomeCategories('ku');
  expect(restored).toHaveLength(40);
  expect(restored[0]!.source).toEqual({
    id: 1,
    name: 'C0',
    name_translations: null,
    icon: null,
    parent: null,
    has_subcategories: false,
    business_count: 0,
  });
  expect(await restoreHomeCategories('ar')).toEqual([]);
});

test('a copy that can’t be read counts as none', async () => {
  // An empty language shares the "en" entry, so the restore below meets this broken JSON and
  // catches the error.
  await keyValueStore.set('home_categories_v2_en', '{"id":');
  expect(await restoreHomeCategories('')).toEqual([]);
});
