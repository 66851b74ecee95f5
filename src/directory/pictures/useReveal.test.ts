/*
 * Checks on a fake clock when the hook lets a page show: at the time limit, at once, or as soon as
 * the pictures have settled, even by failing.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useReveal } from './useReveal';

jest.mock('@/platform/prefetchPicture', () => ({
  // An address that starts with "lost" is rejected after 50 ms; for others nothing is scheduled,
  // so the promise stays pending.
  prefetchPicture: (address: string) =>
    new Promise((_, reject) => address.startsWith('lost') && setTimeout(reject, 50)),
}));

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());

test('a picture that never answers holds the page up for 2.4 seconds, and later ones not at all', async () => {
  const { result, rerender } = renderHook((pictures: string[]) => useReveal(true, pictures), {
    initialProps: ['silent.png'],
  });
  await wait(1000);
  rerender(['silent.png', 'of a rail.png']);
  // 1000 + 1399 is 1 ms short of 2400. The second picture restarts the fetch but not the timer,
  // which depends on there being pictures, not on which.
  await wait(1399);
  expect(result.current).toBe(false);
  await wait(1);
  expect(result.current).toBe(true);
  rerender(['silent.png', 'another.png']);
  expect(result.current).toBe(true);
});

test('the page shows at once without pictures, and after those that fail', async () => {
  expect(renderHook(() => useReveal(true, [])).result.current).toBe(true);
  const { result, rerender } = renderHook((ready: boolean) => useReveal(ready, ['lost.png']), {
    initialProps: false,
  });
  await wait(5000);
  expect(result.current).toBe(false);
  rerender(true);
  // Neither timer nor fetch began before the page was ready. 100 ms covers the rejection at 50 ms
  // but not the limit, so the settled fetch must have revealed the page.
  await wait(100);
  expect(result.current).toBe(true);
});
