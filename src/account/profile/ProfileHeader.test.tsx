/*
 * Renders the header with its surroundings replaced, to check how it recovers a lost picture and
 * which user fields it accepts. The mocked points are missing, so no tier is needed.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { showScreen } from '../../../testing/showScreen';
import { ProfileHeader } from './ProfileHeader';

/**
 * Holds the callback last given to onForeground, so a test can play the return to the app. Jest
 * lets a mock factory use an outside variable only if its name starts with mock.
 */
let mockReturnToApp: () => void;
jest.mock('@/platform/appState', () => ({
  onForeground: (callback: () => void) => {
    mockReturnToApp = callback;
    return () => undefined;
  },
}));
jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 1 } }) }));
jest.mock('@/account/points/ZezPointsProvider', () => ({
  useZezPoints: () => ({ balance: 'missing', tierInfo: {} }),
}));
// A plain string as component keeps the props within reach, so the test can read source and fire
// error.
jest.mock('@/platform/Picture', () => ({ Picture: 'Picture' }));

test('a picture that could not be loaded is asked for again on return to the app', async () => {
  await showScreen('Profile', () => <ProfileHeader user={{ info: { avatar: 'me.jpg' } }} />);
  const picture = () => screen.UNSAFE_getByType('Picture' as never);
  const theirs = expect.stringMatching(/me.jpg$/);
  expect(picture().props.source).toEqual(theirs);
  fireEvent(picture(), 'error');
  expect(picture().props.source).not.toEqual(theirs);
  act(() => mockReturnToApp());
  expect(picture().props.source).toEqual(theirs);
});

test('what the server sends as something else than words is left out', async () => {
  // The odd phone has to be passed over for mobile, and the odd fname must not reach the name.
  const user = { first_name: 'Avin', fname: { odd: true }, phone: { odd: true }, mobile: '0750' };
  await showScreen('Profile', () => <ProfileHeader user={user as never} />);
  screen.getByText('Avin');
  screen.getByText('0750');
});
