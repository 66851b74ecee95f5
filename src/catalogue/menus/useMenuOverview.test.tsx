/*
 * Runs the hook on fake timers against the shared query client, with canned answers in place of
 * the server. The first test follows one screen through its life: an old copy, the full menu, two
 * turns of polling, then losing and regaining focus. The count of requests after each step shows
 * whether the hook asked when it should and stayed quiet otherwise. The table at the end checks
 * the limits of the refresh period by themselves.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/core/api/queryClient';

import { answerRequests } from '../../../testing/answerRequests';
import { menuOverviewQuery } from './menuOverviews';
import { getPreviewItems } from '../categories/readMenuCategory';
import { getMenuRefreshPeriod, readMenuOverview } from './readMenuOverview';
import { useMenuOverview } from './useMenuOverview';

let mockIsFocused = true;
// Jest lifts this call above the imports and lets its factory use outer variables only when their
// names begin with "mock". The flag is read at each call of useIsFocused, so a test changes the
// focus by setting it and rendering again.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('shows a copy at once, then the menu of now, and keeps what can be ordered up to date', async () => {
  // Must come before the hook is rendered, or its polling would run on real timers that the test
  // can't advance.
  jest.useFakeTimers();
  const bread = { id: 1, name: 'Bread', is_available_now: true, available_again_at: null };
  const menu = {
    settings: { currency: 'IQD' },
    categories: [{ id: 2, name: 'A', items: [bread] }],
  };
  const soldOut = { ...bread, is_available_now: false };
  const copy = { ...menu, categories: [] };
  // The copy is 60 s old, past the 10 s of JUST_LOADED_MS, so it is shown and asked anew. Its
  // empty categories tell it apart from the menu that the server sends.
  queryClient.setQueryData(menuOverviewQuery('182').queryKey, copy, {
    updatedAt: Date.now() - 60000,
  });
  // The address tells the two queries apart: the one for availability gets only the sold-out
  // bread, the other gets the whole menu.
  const requests = answerRequests(({ url }) => ({
    data: url.includes('preview_per_category=0') ? { list: [soldOut] } : menu,
  }));

  const { result, rerender, unmount } = renderHook(() => useMenuOverview(182), { wrapper });
  expect(result.current.data).toBe(readMenuOverview(copy));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current.data).toMatchObject({
    currency: 'IQD',
    categories: [{ id: 2, name: { en: 'A' } }],
  });
  expect(requests).toHaveLength(1);

  // The menu names no refresh period, so the default of 30 s applies and this step holds exactly
  // one turn.
  await act(() => jest.advanceTimersByTimeAsync(30000));
  expect(requests).toHaveLength(2);
  expect(getPreviewItems(result.current.data!.categories[0]!)).toMatchObject([{ source: soldOut }]);
  const shown = result.current.data;
  await act(() => jest.advanceTimersByTimeAsync(30000));
  expect(requests).toHaveLength(3);
  // The third answer equals the second, so the object on screen must be the same one and not just
  // an equal one.
  expect(result.current.data).toBe(shown);

  // Whoever comes back to it doesn't wait for the next turn.
  mockIsFocused = false;
  rerender({});
  // 20 s is past the 10 s for which an answer counts as new but short of the next turn at 30 s. So
  // the fourth request below can only come from the return to the screen.
  await act(() => jest.advanceTimersByTimeAsync(20000));
  expect(requests).toHaveLength(3);
  mockIsFocused = true;
  rerender({});
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(requests).toHaveLength(4);
  unmount();
  jest.useRealTimers();
});

// '20' is text but still beats the 40 of the business. A 0 is passed over for the 5, which is
// raised to 15. 'soon' is no number and gives 30.
test.each([
  [{ settings: { refresh_after_seconds: '20' }, business: { refresh_after_seconds: 40 } }, 20],
  [{ settings: { refresh_after_seconds: 0 }, business: { refresh_after_seconds: 5 } }, 15],
  [{ settings: { refresh_after_seconds: 'soon' } }, 30],
])('looks again as often as the menu wishes: %j', (menu, seconds) => {
  expect(getMenuRefreshPeriod(menu)).toBe(seconds);
});
