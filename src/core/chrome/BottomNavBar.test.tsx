/*
 * Renders the real bar through a test navigator, with the order API and the session mocked, and
 * checks how often the orders are polled and the bars drawn, where the items lead, and what the
 * cart bar is told about the current place. The first test drives the polling by moving a fake
 * clock.
 */
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Profiler } from 'react';

import { fetchMenuOrders, fetchMultiBusinessOrderGroups } from '@/core/api/orderApi';
import { useAuth } from '@/core/session/AuthProvider';

import { showScreen } from '../../../testing/showScreen';
import BottomNavBar from './BottomNavBar';
import { CartBars } from './cartBars';

jest.mock('@/core/api/orderApi');
jest.mock('@/core/session/AuthProvider');
// The test's clock would count each frame of the animation.
jest.mock('@/platform/Pulse', () => ({ Pulse: () => null }));

const signIn = (user: object | null) => jest.mocked(useAuth).mockReturnValue({ user } as never);
/**
 * Sets the answer for the polls that follow, so a test can change the count between two of them.
 */
const answerOrders = (count: number) =>
  jest
    .mocked(fetchMenuOrders)
    .mockImplementation(async () =>
      Array.from({ length: count }, (_, id) => ({ id: id + 1, status: 'pending' })),
    );

function Bar() {
  return <BottomNavBar navigation={useNavigation()} />;
}

beforeEach(() => {
  // Must come before a bar is drawn, so that the poll's timer starts on the fake clock.
  jest.useFakeTimers();
  jest.clearAllMocks();
  // With no groups here, the count comes from `fetchMenuOrders` alone.
  jest.mocked(fetchMultiBusinessOrderGroups).mockResolvedValue({ data: [] });
  answerOrders(9);
});

test('ten bars share one poll, and draw again only when the count has changed', async () => {
  signIn({ id: 1 });
  const drawn = jest.fn();
  await showScreen('MenusTab', () =>
    Array.from({ length: 10 }, (_, i) => (
      <Profiler key={i} id={String(i)} onRender={drawn}>
        <Bar />
      </Profiler>
    )),
  );
  const poll = () => act(() => jest.advanceTimersByTimeAsync(45000));
  // The first request is made at once. A few milliseconds let its promise settle, long before the
  // next poll is due.
  await act(() => jest.advanceTimersByTimeAsync(10));
  expect(screen.getAllByText('9')).toHaveLength(10);
  expect(fetchMenuOrders).toHaveBeenCalledTimes(1);
  expect(fetchMultiBusinessOrderGroups).toHaveBeenCalledTimes(1);

  // Forgets the first drawings. The next poll answers 9 again, so not one bar may be drawn for it.
  drawn.mockClear();
  await poll();
  expect(fetchMenuOrders).toHaveBeenCalledTimes(2);
  expect(drawn).not.toHaveBeenCalled();

  // Ten is one more than the badge spells out, so it reads "9+". Each of the ten profilers then
  // reports a single drawing.
  answerOrders(10);
  await poll();
  expect(screen.getAllByText('9+')).toHaveLength(10);
  expect(fetchMenuOrders).toHaveBeenCalledTimes(3);
  expect(drawn).toHaveBeenCalledTimes(10);
});

test.each([
  ['Home', { id: 1 }, 'At Main {"screen":"MenusTab"}'],
  ['Map', { id: 1 }, 'At Main {"screen":"ExploreTab"}'],
  ['Dudu AI', null, 'At AIAssistant {}'],
  ['Profile', { id: 1 }, 'At Main {"screen":"UserTab"}'],
  ['Profile', null, 'At Auth {}'],
])('%s leads %p to %p', async (item, user, place) => {
  signIn(user);
  await showScreen('MyOrders', Bar);
  fireEvent.press(screen.getByText(item));
  expect(screen.getByText(place)).toBeTruthy();
});

test.each([
  ['HomeTab', undefined, { currentRouteName: 'Main', currentRouteParams: { screen: 'HomeTab' } }],
  ['MyOrders', { a: 1 }, { currentRouteName: 'MyOrders', currentRouteParams: { a: 1 } }],
  ['BusinessMenu', { businessId: 7 }, { hidden: true }],
])('on %p the cart learns where to lead back to', async (route, params, props) => {
  signIn(null);
  const MiniCartBar = jest.fn(() => null);
  const bars = { MiniCartBar, MultiBusinessCartBar: () => null };
  await showScreen(route, () => <CartBars value={bars}>{<Bar />}</CartBars>, params);
  // `props` is spread last, so the row for 'BusinessMenu' replaces the default `hidden: false`.
  // The `undefined` is the second argument that React passes to a function component.
  expect(MiniCartBar).toHaveBeenLastCalledWith(
    expect.objectContaining({ hidden: false, ...props }),
    undefined,
  );
});
