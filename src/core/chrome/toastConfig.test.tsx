/*
 * Checks that the close button of a toast does nothing until the toast has slid into place.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { LocaleProvider } from '@/i18n/LocaleProvider';

import { toastConfig } from './toastConfig';

test('a toast on its way takes no press of what it passes', async () => {
  jest.useFakeTimers();
  const hide = jest.fn();
  render(<toastConfig.success isVisible text1="Added" hide={hide} />, { wrapper: LocaleProvider });
  await act(async () => undefined);
  const close = screen.getByLabelText('Close');
  fireEvent.press(close);
  expect(hide).not.toHaveBeenCalled();

  // One second is well past the 400 ms of the slide, so presses count from here on.
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.press(close);
  expect(hide).toHaveBeenCalled();
});
