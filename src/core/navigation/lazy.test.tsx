import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { showScreen } from '../../../testing/showScreen';
import { queryClient } from '../api/queryClient';

import { lazyScreen } from './lazy';

test('a screen that could not be loaded takes no other along, and is loaded again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn(async () => ({ default: () => <Text>The screen</Text> }));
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

test('a screen that cannot draw an answer asks for another after a retry', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const answers = [undefined, { name: 'Kebab' }];
  const ask = async () => ({ item: answers.shift() });
  const Screen = lazyScreen(async () => ({
    default: function Item() {
      const { data } = useQuery({ queryKey: ['item'], queryFn: ask });
      return data ? <Text>{data.item!.name}</Text> : null;
    },
  }));
  await showScreen('Addresses', () => (
    <QueryClientProvider client={queryClient}>
      <Screen />
    </QueryClientProvider>
  ));
  fireEvent.press(await screen.findByText('Retry'));
  expect(await screen.findByText('Kebab')).toBeTruthy();
  queryClient.clear();
});
