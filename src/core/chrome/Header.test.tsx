/*
 * Renders the header with the session and the notifications mocked. It checks where the buttons
 * lead a user and a guest, when the unread count is requested again, how the drawer leaves for
 * another tab, and from which width the city's name is shown.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { useNotifications } from '@/core/notifications/NotificationProvider';
import { useAuth } from '@/core/session/AuthProvider';

import { showScreen } from '../../../testing/showScreen';
import Header from './Header';

jest.mock('@/core/notifications/NotificationProvider');
jest.mock('@/core/session/AuthProvider');

const signIn = (user: object | null) => jest.mocked(useAuth).mockReturnValue({ user } as never);
const refreshInboxUnreadCount = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  signIn({ id: 1 });
  // One more than the badge spells out, so both the badge and the button's label read "99+".
  jest.mocked(useNotifications).mockReturnValue({ inboxUnreadCount: 100, refreshInboxUnreadCount });
});

test.each([
  ['My Addresses', { id: 1 }, 'At Addresses {}'],
  ['Notifications 99+', { id: 1 }, 'At Notifications {}'],
  ['My Orders', { id: 1 }, 'At MyOrders {}'],
  ['My Orders', null, 'At Auth {}'],
])('%s leads %p to %p', async (button, user, place) => {
  signIn(user);
  await showScreen('HomeTab', () => <Header leftAction="addresses" />);
  fireEvent.press(screen.getByLabelText(button));
  expect(screen.getByText(place)).toBeTruthy();
});

test('the unread messages are counted anew for another user, and not for a guest', async () => {
  await showScreen('HomeTab', () => <Header />);
  // A press on the menu button changes the header's state, and the new drawing reads the mocked
  // user again. The button has to be found even while it is hidden from accessibility.
  const drawAgain = () =>
    fireEvent.press(screen.getByLabelText('Menu', { includeHiddenElements: true }));
  // Same id, other name: the user counts as the same, so the one request from the first drawing
  // stays the only one.
  signIn({ id: 1, name: 'New name' });
  drawAgain();
  expect(refreshInboxUnreadCount).toHaveBeenCalledTimes(1);
  signIn({ id: 2 });
  drawAgain();
  expect(refreshInboxUnreadCount).toHaveBeenCalledTimes(2);
  expect(screen.getByText('99+')).toBeTruthy();
  signIn(null);
  drawAgain();
  // The mock still reports 100 unread messages, so the missing badge shows that the header itself
  // drops the count for a guest.
  expect(refreshInboxUnreadCount).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('99+')).toBeNull();
});

test('the drawer clears the search of the businesses tab, and closes', async () => {
  await showScreen('BusinessesTab', () => <Header />);
  expect(screen.queryByText('Businesses')).toBeNull();
  fireEvent.press(screen.getByLabelText('Menu', { includeHiddenElements: true }));
  fireEvent.press(screen.getByText('Businesses'));
  const place = '{"screen":"BusinessesTab","params":{"categoryId":null,"search":""}}';
  expect(screen.getByText(`At Main ${place}`)).toBeTruthy();
  // The drawer leaves with an animation, so its entries are gone only after the clock has moved
  // on.
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(screen.queryByText('Businesses', { includeHiddenElements: true })).toBeNull();
});

test.each([
  [117, false],
  [118, true],
])('a middle of %p points shows the name of the city: %p', async (width, shown) => {
  await showScreen('MenusTab', () => <Header cityLabel="Erbil" onCityPress={jest.fn()} />);
  const chip = screen.getByLabelText('Erbil');
  // No real layout happens in a test, so the panel around the chip is told its width by hand. The
  // two widths lie on either side of the limit.
  fireEvent(chip.parent!, 'layout', { nativeEvent: { layout: { width } } });
  // The chip is found by its label at both widths. Only the visible text depends on the room.
  expect(!!screen.queryByText('Erbil')).toBe(shown);
});
