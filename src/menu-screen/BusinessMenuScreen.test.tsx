/*
 * Opens the screen of a smokers' menu and follows each answer to the question of age: on to the
 * menu, or away from it. With `isOver21` in the route, the menu shows without a question.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { queryClient } from '@/core/api/queryClient';

import { answerRequests } from '../../testing/answerRequests';
import { settle } from '../../testing/settle';
import { showScreen } from '../../testing/showScreen';

import BusinessMenuScreen from './BusinessMenuScreen';

jest.mock('@/core/session/userKey', () => ({ useUserKey: () => null }));
// It writes some time after the test.
jest.mock('@/catalogue/menus/menuCopies', () => ({
  keepMenuCopy: () => undefined,
  readMenuCopy: async () => null,
}));
/**
 * Jest lets a mock's factory use an outer variable only if its name begins with "mock".
 */
const mockMenu = <Text>Hookah</Text>;
jest.mock('./LoadedMenu', () => ({ LoadedMenu: () => mockMenu }));

const lounge = { business: { id: 7, name: 'Cloud Lounge', business_type: 'smokers' } };

// The client is shared by all rows; a menu left in its cache could spare the next one its request.
afterEach(() => queryClient.clear());

test.each([
  ['I am over 21', {}, 'Hookah'],
  ['I am under 21', {}, /^At Main/],
  [null, { isOver21: true }, 'Hookah'],
])('in front of a menu for smokers, "%s" with %j leads to %s', async (answer, way, place) => {
  answerRequests(({ url }) => ({ data: url.includes('overview') ? lounge : { data: [] } }));
  await showScreen('BusinessMenu', () => <BusinessMenuScreen />, { businessId: 7, ...way });
  await settle();
  if (answer) {
    // The menu must stay hidden until the question is answered.
    expect(screen.queryByText('Hookah')).toBeNull();
    fireEvent.press(screen.getByText(answer));
    await settle();
  }
  expect(screen.getByText(place)).toBeTruthy();
});
