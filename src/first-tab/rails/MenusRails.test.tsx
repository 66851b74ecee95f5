/*
 * Runs the rails against faked answers while the session goes from one customer to a guest and on
 * to another. The faked business is named after whoever is signed in when the request is made, so
 * an answer kept from a former customer would show up as a wrong name.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { create } from 'zustand';

import { answerRequests } from '../../../testing/answerRequests';
import { showScreen } from '../../../testing/showScreen';
import { MenusRails } from './MenusRails';
import { useRailCards } from './useRailCards';

const mockSession = create<{ user: string | null }>(() => ({ user: null }));
// Jest lifts this call above the imports and lets its factory use outer variables only if their
// names start with `mock`.
jest.mock('@/core/session/userKey', () => ({ useUserKey: () => mockSession().user }));

/**
 * A card's label starts with its name, so the part before the first comma is enough. Skeletons
 * aren't buttons and count as nothing.
 */
const namesShown = () =>
  screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel.split(',')[0]);

const OwnRails = () => <MenusRails {...useRailCards()} />;

test('each customer sees what they ordered themselves, and a guest nothing of it', async () => {
  answerRequests(({ url }) => ({
    data: url.includes('recent-businesses')
      ? {
          businesses: [
            { id: 5, name: mockSession.getState().user },
            { id: '5', name: 'Again' },
          ],
        }
      : { items: [] },
  }));
  await showScreen('Main', () => <OwnRails />);
  for (const user of ['Avin', null, 'Soran']) {
    act(() => mockSession.setState({ user }));
    // Nothing of the one before shows while the answer is on its way.
    expect(namesShown()).toEqual([]);
    await waitFor(() => expect(namesShown()).toEqual(user ? [user] : []));
  }
});
