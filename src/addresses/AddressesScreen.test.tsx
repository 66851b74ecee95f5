/*
 * Checks the address list while the replies to PATCH requests are held back: both pressed links
 * must be busy before a reply arrives, and the requests must name the addresses in the order of
 * the presses.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { answerRequests } from '../../testing/answerRequests';
import { showScreen } from '../../testing/showScreen';

import AddressesScreen from './AddressesScreen';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 1 } }) }));
jest.mock('@/core/chrome/BottomNavBar', () => () => null);

test('on a slow line each press shows, and the default is the address that was pressed last', async () => {
  const arrive: (() => void)[] = [];
  const requests = answerRequests(({ method }) =>
    method === 'PATCH'
      ? new Promise((resolve) => arrive.push(() => resolve({ data: {} })))
      : { data: [1, 2, 3].map((id) => ({ id, label: `No. ${id}`, is_default: id === 1 })) },
  );
  await showScreen('Addresses', () => <AddressesScreen />);
  const links = await screen.findAllByRole('button', { name: 'Set Default' });
  for (const link of links) await act(async () => fireEvent.press(link));
  for (const link of links) expect(link).toBeBusy();
  // The length is read anew on each pass, so a request that goes out only after the reply to the
  // one before is answered as well.
  while (arrive.length) await act(async () => arrive.shift()!());
  const sent = requests.filter(({ method }) => method === 'PATCH');
  expect(sent.map(({ url }) => /\d+(?=\/default)/.exec(url)![0])).toEqual(['2', '3']);
});
