/*
 * Runs useExploreBusinesses through a list of three pages, with another screen moved in front and
 * away between the answers. Page requests are held back in a queue, so the test decides when a
 * page arrives or fails.
 */
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { answerRequests } from '../../../testing/answerRequests';
import { showScreen } from '../../../testing/showScreen';
import { useExploreBusinesses } from './useExploreBusinesses';

function Names() {
  const navigation = useNavigation();
  const { businesses, failed } = useExploreBusinesses();
  return (
    <>
      <Text>{`${businesses.map(({ name }) => name)}${failed ? ' failed' : ''}`}</Text>
      <Text onPress={() => navigation.navigate('Auth')}>Leave</Text>
      <Text onPress={() => navigation.navigate('Main', undefined, { pop: true })}>Return</Text>
    </>
  );
}

/**
 * Return is pressed while its own screen is behind Auth, where a plain query would not find it.
 */
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByText(name, { includeHiddenElements: true })));

test('pages of businesses show as they come, also while the screen is behind others, and are asked for again after a failure', async () => {
  const waiting: ((answer: object) => void)[] = [];
  const requests = answerRequests(({ url }) => {
    if (!url.includes('with-menu')) return { data: [] };
    return new Promise((answer) => waiting.push(answer));
  });
  const answer = async (answer: object) => {
    // The oldest request is answered first; the empty act below lets the hook take it in and ask
    // for the next page.
    const [first] = waiting.splice(0, 1);
    first!(answer);
    await act(async () => undefined);
  };
  const page = (name: string) => ({ data: { data: [{ id: name, name }], last_page: 3 } });

  await showScreen('Main', () => <Names />);
  await answer(page('A'));
  screen.getByText('A');
  await press('Leave');
  await answer(page('B'));
  await press('Return');
  screen.getByText('A,B');
  await answer({ status: 500 });
  screen.getByText('A,B failed');

  await press('Leave');
  expect(waiting).toEqual([]);
  await press('Return');
  for (const name of ['A', 'B', 'C']) await answer(page(name));
  screen.getByText('A,B,C');
  await press('Leave');
  await press('Return');
  // A, B and the failure make three requests, and A, B, C after the return three more. The last
  // return adds none, as the complete list is still fresh.
  expect(requests.filter(({ url }) => url.includes('with-menu'))).toHaveLength(6);
});
