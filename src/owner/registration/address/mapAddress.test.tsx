/*
 * Runs the hook against answered requests and fake timers, to check when a point is looked up and
 * which names come out. The first point's answers are held back until the marker has moved on, so
 * that they arrive too late to count.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/core/api/queryClient';
import { LocaleProvider } from '@/i18n/LocaleProvider';

import { answerRequests } from '../../../../testing/answerRequests';
import { useMapAddress } from './mapAddress';
import { NO_PLACE } from './placeForm';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <LocaleProvider>{children}</LocaleProvider>
  </QueryClientProvider>
);
const nameless = { detected: '', en: '', ckb: '', ar: '' };
const everywhere = (name: string) => ({ detected: name, en: name, ckb: name, ar: name });

test('only the point where the marker rests is named, in the languages that the map knows', async () => {
  jest.useFakeTimers();
  const late: (() => void)[] = [];
  const requests = answerRequests(async ({ url }) => {
    const isFirst = url.includes('lat=36.1');
    if (isFirst) await new Promise<void>((resolve) => late.push(resolve));
    const knows = url.includes('accept-language=ar');
    // Only Arabic has a name, so the expected result has the Arabic one in all four fields.
    return { data: { display_name: knows ? (isFirst ? 'عنكاوا' : 'أربيل') : '' } };
  });
  const start = { latitude: 36.1, longitude: 44 };
  const { result, rerender } = renderHook(
    (position: typeof start) => useMapAddress(position, NO_PLACE),
    { wrapper, initialProps: start },
  );
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  // Long enough for the marker to count as resting: one request for each of three languages goes
  // out.
  await wait(600);
  expect(requests).toHaveLength(3);

  // Each stop lasts 400 ms, too short for a request, so 36.3 and 36.4 are never asked about.
  for (const latitude of [36.3, 36.4, 36.5]) {
    rerender({ latitude, longitude: 44 });
    await wait(400);
  }
  late.forEach((answer) => answer());
  await wait(50);
  // At 450 ms after the last move there is still no name, not even the first point's. At 550 ms
  // the new one is there, and three more requests make six.
  expect(result.current.mapAddress).toEqual(nameless);
  await wait(100);
  expect(result.current.mapAddress).toEqual(everywhere('أربيل'));
  expect(requests).toHaveLength(6);
});
