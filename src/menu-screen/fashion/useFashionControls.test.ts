/*
 * Checks that the default order sorts within loaded pages only, while sorting by price works
 * across the whole list.
 */
import { act, renderHook } from '@testing-library/react-native';

import { readMenuItem } from '@/catalogue/items/readMenuItem';

import { useFashionControls } from './useFashionControls';

test('a page that comes later moves nothing above it, unless the customer sorts', () => {
  const { result } = renderHook(() => useFashionControls(true));
  const shirts = Array.from({ length: 30 }, (_, i) => readMenuItem({ id: i + 1, price: 100 - i }));
  const items = [...shirts, readMenuItem({ id: 31, price: 1, is_featured: true })];
  const shown = () => result.current!.apply(items).map(({ id }) => id);
  // Item 31 is featured, so it leads the second page, ahead of 25, but doesn't pass the first 24.
  expect(shown().slice(0, 26)).toEqual([...Array.from({ length: 24 }, (_, i) => i + 1), 31, 25]);

  act(() => result.current!.sortByPrice());
  // Ascending: item 31 costs 1, item 30 costs 71.
  expect(shown().slice(0, 2)).toEqual([31, 30]);
});
