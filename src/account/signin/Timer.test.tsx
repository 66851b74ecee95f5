/*
 * Runs Timer against Jest's fake clock, to show that its display follows the date and not the
 * number of ticks.
 */
import { act, render, screen } from '@testing-library/react-native';

import { Timer } from './Timer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the countdown goes on while the app is in the background', () => {
  const onEnd = jest.fn();
  render(<Timer min={1} sec={30} onEnd={onEnd} />);
  expect(screen.getByText('01:30')).toBeTruthy();

  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('01:29')).toBeTruthy();

  // The date jumps 80 seconds without a tick, as in the background. With the two ticked seconds,
  // 82 of 90 are gone, so 8 remain.
  jest.setSystemTime(Date.now() + 80_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('00:08')).toBeTruthy();
  expect(onEnd).not.toHaveBeenCalled();

  act(() => jest.advanceTimersByTime(8000));
  expect(onEnd).toHaveBeenCalledTimes(1);
});
