/*
 * Steps a fake clock through the loading of categories ahead and counts the calls, with a pause
 * halfway.
 */
import { renderHook } from '@testing-library/react-native';

import { readMenuCategory } from '@/catalogue/categories/readMenuCategory';

import { useCategoriesAhead } from './useCategoriesAhead';

test('the first four categories are loaded ahead, but none while the customer searches', () => {
  jest.useFakeTimers();
  const categories = [1, 2, 3, 4, 5].map((id) => readMenuCategory({ id, name: 'Tea' }));
  const load = jest.fn();
  const { rerender } = renderHook(
    ({ isWanted }: { isWanted: boolean }) => useCategoriesAhead(categories, isWanted, load),
    { initialProps: { isWanted: true } },
  );
  // Loads are due after 160, 380, 600 and 820 ms, so two have run by 400.
  jest.advanceTimersByTime(400);
  expect(load.mock.calls).toEqual([[{ categoryId: 1 }], [{ categoryId: 2 }]]);
  rerender({ isWanted: false });
  jest.advanceTimersByTime(5000);
  expect(load).toHaveBeenCalledTimes(2);
  rerender({ isWanted: true });
  jest.advanceTimersByTime(5000);
  // Being wanted again starts from the first category, so the first two are loaded twice; the
  // fifth stays out.
  expect(load).toHaveBeenCalledTimes(2 + 4);
  jest.useRealTimers();
});
