/*
 * Runs the real retry timers against a fake picture that reports a failure from an effect and
 * notes the time of each attempt. Jest lifts the mock above the imports and lets it use outer
 * names only if they start with "mock", hence `MockText` and `mockLoads`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text as MockText } from 'react-native';

import { RetriedPicture } from './RetriedPicture';

const mockLoads: number[] = [];
jest.mock('@/platform/Picture', () => ({
  // Fails as soon as it is drawn.
  Picture: ({ onError }: { onError: () => void }) => {
    const { useEffect } = jest.requireActual('react');
    useEffect(() => {
      mockLoads.push(Date.now());
      onError();
    }, [onError]);
    return <MockText>picture</MockText>;
  },
}));

test('a picture that always fails is tried again after 2.5 and 5 seconds, and then no more', async () => {
  jest.useFakeTimers();
  const start = Date.now();
  render(<RetriedPicture source="a.png" icon="solar:shop-bold" style={{}} />);
  await act(() => jest.advanceTimersByTimeAsync(60000));
  // The first retry waits 2500 × 1 ms, the second 2500 × 2 ms from the failure at 2500, so it
  // falls at 7500. The third failure finds both retries used and sets no timer.
  expect(mockLoads.map((at) => at - start)).toEqual([0, 2500, 7500]);
  expect(screen.queryByText('picture')).toBeNull();
});
