/*
 * Checks that a lazily loaded screen fails alone and can be loaded again by the user.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { showScreen } from '../../../testing/showScreen';

import { lazyScreen } from './lazy';

test('a screen that could not be loaded takes no other along, and is loaded again', async () => {
  // The failure is expected, and its error output would only clutter the test run.
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn(async () => ({ default: () => <Text>The screen</Text> }));
  // Only the first call fails; the one after the retry falls back to the working implementation.
  load.mockRejectedValueOnce(new Error('No network'));
  const Screen = lazyScreen(load);
  await showScreen('Addresses', () => (
    <>
      <Text>Another</Text>
      <Screen />
    </>
  ));
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  expect(screen.getByText('Another')).toBeTruthy();
  fireEvent.press(screen.getByText('Retry'));
  expect(await screen.findByText('The screen')).toBeTruthy();
});
