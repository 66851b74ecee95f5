import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ErrorBoundary } from './ErrorBoundary';
import { lazyScreen } from '@/core/navigation/lazy';

test('a screen that could not be loaded is loaded again after "Try again"', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn(async () => ({ default: () => <Text>The screen</Text> }));
  load.mockRejectedValueOnce(new Error('No network'));
  const Screen = lazyScreen(load);
  render(
    <ErrorBoundary>
      <Screen />
    </ErrorBoundary>,
  );
  expect(await screen.findByText('No network')).toBeTruthy();
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('The screen')).toBeTruthy();
});
