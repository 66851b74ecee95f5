import { useNavigation } from '@react-navigation/native';
import { notifyManager } from '@tanstack/react-query';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { answerRequests } from '../../../testing/answerRequests';
import { showScreen } from '../../../testing/showScreen';
import { useExploreBusinesses } from './useExploreBusinesses';

notifyManager.setScheduler(queueMicrotask);

let navigation: { navigate: (name: 'Auth') => void; goBack: () => void };

function Names() {
  navigation = useNavigation();
  const { businesses, failed } = useExploreBusinesses();
  return <Text>{`${businesses.map(({ name }) => name)}${failed ? ' failed' : ''}`}</Text>;
}

test('pages of businesses show as they come, also while the screen is behind others, and are asked for again after a failure', async () => {
  let waiting: ((answer: object) => void)[] = [];
  const requests = answerRequests(({ url }) => {
    if (!url.includes('with-menu')) return { data: [] };
    return new Promise((answer) => waiting.push(answer));
  });
  const answer = async (answer: object) => {
    const [first] = waiting.splice(0, 1);
    first!(answer);
    await act(async () => undefined);
  };
  const page = (name: string) => ({ data: { data: [{ id: name, name }], last_page: 3 } });

  await showScreen('Main', () => <Names />);
  await answer(page('A'));
  screen.getByText('A');
  await act(async () => navigation.navigate('Auth'));
  await answer(page('B'));
  await act(async () => navigation.goBack());
  screen.getByText('A,B');
  await answer({ status: 500 });
  screen.getByText('A,B failed');

  await act(async () => navigation.navigate('Auth'));
  expect(waiting).toEqual([]);
  await act(async () => navigation.goBack());
  for (const name of ['A', 'B', 'C']) await answer(page(name));
  screen.getByText('A,B,C');
  await act(async () => navigation.navigate('Auth'));
  await act(async () => navigation.goBack());
  expect(requests.filter(({ url }) => url.includes('with-menu'))).toHaveLength(6);
});
