/*
 * Plays a refusal that the device won't ask about again, then a return from the settings with the
 * permission given. The platform modules are mocked, while locate runs for real on top of them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { LocaleProvider } from '@/i18n/LocaleProvider';
import { onForeground } from '@/platform/appState';
import { openAppSettings } from '@/platform/links';
import { askToLocate, canAskToLocate, getCurrentPosition, mayLocate } from '@/platform/location';

import { useOwnPlace } from './useOwnPlace';

jest.mock('@/platform/appState');
jest.mock('@/platform/links');
jest.mock('@/platform/location', () => ({
  offersLocation: true,
  askToLocate: jest.fn(),
  canAskToLocate: jest.fn(),
  getCurrentPosition: jest.fn(),
  mayLocate: jest.fn(),
}));

function Place() {
  const { position, missing, enable } = useOwnPlace();
  // "Enable" stands for a search that has ended without a place; before that, the text is
  // "undefined".
  return <Text onPress={enable}>{missing ? 'Enable' : String(position?.latitude)}</Text>;
}

test('who refused for good is led to the settings, and is on the map when they return', async () => {
  jest.mocked(askToLocate).mockResolvedValue(false);
  jest.mocked(canAskToLocate).mockResolvedValue(false);
  jest.mocked(openAppSettings).mockResolvedValue(true);
  render(<Place />, { wrapper: LocaleProvider });
  // Lets the search that starts on mounting fail, or there would be no "Enable" to press.
  await act(async () => undefined);
  await act(async () => void fireEvent.press(screen.getByText('Enable')));
  expect(openAppSettings).toHaveBeenCalledTimes(1);

  jest.mocked(askToLocate).mockResolvedValue(true);
  jest.mocked(mayLocate).mockResolvedValue(true);
  jest.mocked(getCurrentPosition).mockResolvedValue({ latitude: 36.2, longitude: 44 });
  // The hook listens for the foreground once the place is missing. With that module mocked, the
  // test calls the listener itself.
  const [comeBack] = jest.mocked(onForeground).mock.lastCall!;
  await act(async () => comeBack());
  screen.getByText('36.2');
});
