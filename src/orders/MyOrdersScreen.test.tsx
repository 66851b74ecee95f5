/*
 * Runs the orders screen against made-up answers and a fake clock, to pin down when it polls, when
 * it rests and what stays visible. Each test sets the answers, opens the screen, lets time pass
 * and then reads the headings or counts the requests. Answers are looked up at the moment of each
 * request, so a test can change them midway. The list of requests keeps growing during a test, and
 * some tests empty it to count from a certain point.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Profiler } from 'react';

import { searchLoadedOrders } from '@/core/api/myOrders';
import { noteServerTime } from '@/core/api/serverClock';

import { answerRequests, neverAnswer } from '../../testing/answerRequests';
import { showScreen } from '../../testing/showScreen';

import MyOrdersScreen from './MyOrdersScreen';

/**
 * Jest lifts the mocks above the imports and lets their factories use outer variables only if the
 * name begins with "mock".
 */
const mockRefreshPoints = jest.fn();
jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 1 } }) }));
jest.mock('@/account/points/ZezPointsProvider', () => ({
  useZezPoints: () => ({ refreshZezPoints: mockRefreshPoints }),
}));
jest.mock('@/platform/maps/MapView', () => ({ MapView: 'MapView' }));
// The test's clock would count each frame of the animation.
jest.mock('@/platform/shimmer', () => ({ useShimmer: () => null }));
// It polls as well.
jest.mock('@/core/chrome/BottomNavBar', () => () => null);

/**
 * Order 2 belongs to group 9, which is among the groups below, so it is shown as ZZ-9. Group 8 is
 * not there, so order 3 stays on its own.
 */
const orders = [
  { id: 1, status: 'pending' },
  { id: 2, status: 'pending', order_group_id: 9 },
  { id: 3, status: 'pending', order_group_id: 8 },
];
const groups = { data: [{ id: 9, public_code: 'ZZ-9', aggregate_status: 'pending' }] };
const FAILURE = { status: 500 };

type Answer = Parameters<typeof answerRequests>[0];

/** Each list has an answer of its own, which a test can change. */
let answers: Record<'menu-orders' | 'order-groups', Answer>;
/**
 * Filled while the screen is drawn, so it can be used only after openOrders.
 */
let navigation: NavigationProp<ReactNavigation.RootParamList>;
const drawn = jest.fn();

/**
 * The fake clock has to be in place before the screen sets its first timers. The 100 ms at the end
 * let the first answers arrive.
 */
async function openOrders() {
  jest.useFakeTimers();
  const requests = answerRequests((request) =>
    answers[request.url.includes('order-groups') ? 'order-groups' : 'menu-orders'](request),
  );
  await showScreen('MyOrders', () => {
    navigation = useNavigation();
    return (
      <Profiler id="orders" onRender={drawn}>
        <MyOrdersScreen />
      </Profiler>
    );
  });
  await pass(100);
  return requests;
}

/**
 * Advances the clock inside act and lets promises settle, so that state changes are drawn before
 * the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * The headings from top to bottom, cut at the first space, so an order's amount plays no part.
 */
const shown = () =>
  screen.queryAllByText(/^(ZZ-|#)\d/).map((text) => String(text.props.children).split(' ')[0]);

beforeEach(() => {
  answers = {
    'menu-orders': () => ({ data: orders }),
    'order-groups': () => ({ data: groups }),
  };
});

test('what is shown stays, whatever fails, and an unchanged answer draws nothing', async () => {
  const requests = await openOrders();
  const all = ['#1', '#3', 'ZZ-9'];
  expect(shown()).toEqual(all);

  // Forgets the drawing done while opening, since what counts is whether the next poll causes any.
  drawn.mockClear();
  await pass(5000);
  // Two lists on opening and the same two once more within five seconds.
  expect(requests).toHaveLength(4);
  expect(drawn).not.toHaveBeenCalled();

  answers['order-groups'] = () => FAILURE;
  await pass(5000);
  expect(shown()).toEqual(all);

  answers['menu-orders'] = () => FAILURE;
  await act(async () => navigation.navigate('Addresses'));
  // Counted with another screen in front: the polling has to pause there, and coming back has to
  // ask for both lists at once.
  const before = requests.length;
  await pass(20000);
  expect(requests).toHaveLength(before);
  await act(async () => navigation.goBack());
  await pass(100);
  expect(requests).toHaveLength(before + 2);
  expect(shown()).toEqual(all);
  // The failure is told beside the orders, not in their place.
  screen.getByText('Could not load your orders');
});

test('whoever opens the orders sees also one that this phone has not heard of', async () => {
  let list = [
    { id: 1, status: 'pending' },
    { id: 2, status: 'rejected' },
  ];
  // A single order's address is answered with order 1, so order 3 can reach the screen only
  // through the whole list.
  answers['menu-orders'] = ({ url }) =>
    url.includes('menu-orders/') ? { data: list[0] } : { data: list };
  await openOrders();
  await act(async () => navigation.navigate('Addresses'));
  list = [...list, { id: 3, status: 'pending' }];
  await act(async () => navigation.goBack());
  await pass(100);
  expect(shown()).toContain('#3');
});

test('while all is over, only a failed load and an order that is missed leave no rest', async () => {
  let isMissed = true;
  // Stands for an order that someone is looking for. While this says true, polling goes on
  // although each order in the list is over.
  searchLoadedOrders(async () => isMissed);
  let list = [{ id: 1, status: 'rejected' }];
  answers['menu-orders'] = () => ({ data: list });
  const requests = await openOrders();
  list = [{ id: 2, status: 'rejected' }, ...list];
  await pass(5000);
  expect(shown()).toContain('#2');

  isMissed = false;
  // Leaves time for a poll that was already due, before the count starts from nothing.
  await pass(5000);
  requests.length = 0;
  await pass(20000);
  expect(requests.filter(({ url }) => url.includes('menu-orders'))).toEqual([]);

  await act(async () => navigation.navigate('Addresses'));
  // The load on returning fails, and that alone must keep the polling alive until order 3 arrives.
  answers['menu-orders'] = () => FAILURE;
  await act(async () => navigation.goBack());
  await pass(100);
  list = [{ id: 3, status: 'pending' }, ...list];
  answers['menu-orders'] = () => ({ data: list });
  await pass(5000);
  expect(shown()).toContain('#3');
});

test('orders are there while their groups keep the customer waiting', async () => {
  answers['order-groups'] = neverAnswer;
  const requests = await openOrders();
  await pass(2000);
  // Without its group, order 2 is listed by itself. It moves into ZZ-9 once the groups are there.
  expect(shown()).toEqual(['#1', '#2', '#3']);
  await pass(20000);
  // The unanswered request is still open, and no second one may be sent beside it.
  expect(requests.filter(({ url }) => url.includes('order-groups'))).toHaveLength(1);
  answers['order-groups'] = () => ({ data: groups });
  await pass(25000);
  expect(shown()).toEqual(['#1', '#3', 'ZZ-9']);
});

test('an open group shows what its parts cost by now', async () => {
  const groupAt = (total: number) => ({
    ...groups.data[0],
    grand_total: total,
    orders: [{ id: 2, status: 'pending', business_id: 4, total }],
  });
  let total = 9000;
  // The group's own address ends in its code and gives the detail. Any other address here gives
  // the list.
  answers['order-groups'] = ({ url }) =>
    url.endsWith('ZZ-9')
      ? { data: { order_group: groupAt(total) } }
      : { data: { data: [groupAt(total)] } };
  await openOrders();
  await act(async () => void fireEvent.press(screen.getByText('ZZ-9')));
  await pass(100);
  // Once in the card's header, from the list, and once at the part, from the detail. After the
  // change to 7000 both have to follow: the poll brings the new total, which makes the open card
  // load its detail again.
  expect(screen.getAllByText('9,000 IQD')).toHaveLength(2);
  total = 7000;
  await pass(6000);
  expect(screen.getAllByText('7,000 IQD')).toHaveLength(2);
});

test('an answer that never comes holds up the next question for half a minute', async () => {
  answers['menu-orders'] = neverAnswer;
  const requests = await openOrders();
  await pass(29000);
  expect(requests.filter(({ url }) => url.includes('menu-orders'))).toHaveLength(1);
  answers['menu-orders'] = () => ({ data: [] });
  answers['order-groups'] = () => ({ data: { data: [] } });
  // No answer has come yet, so the screen may not claim that there are no orders.
  expect(screen.queryByText('No orders yet')).toBeNull();
  // About 45 seconds after opening, which is past the half minute that the first request may take.
  await pass(16000);
  screen.getByText('No orders yet');
});

test('each new delivery brings points once', async () => {
  let status = 'pending';
  answers['menu-orders'] = () => ({
    data: [
      { id: 2, status },
      { id: 1, status: 'delivered' },
    ],
  });
  const requests = await openOrders();
  await pass(10000);
  // Several polls have seen order 1 as delivered by now, yet it counts once. Order 2 then ends as
  // "completed", which counts as a delivery too.
  expect(mockRefreshPoints).toHaveBeenCalledTimes(1);
  status = 'completed';
  await pass(10000);
  expect(mockRefreshPoints).toHaveBeenCalledTimes(2);

  // From then on, nothing can change by itself.
  requests.length = 0;
  await pass(60000);
  expect(requests.filter(({ url }) => url.includes('menu-orders'))).toEqual([]);
});

test('what has just ended stays near, also on a phone whose clock is hours ahead', async () => {
  // The server's time is three hours behind the phone's. By the phone's own clock the two orders
  // would have ended 240 and 190 minutes ago instead of 60 and 10.
  const now = Date.now() - 3 * 3_600_000;
  noteServerTime(new Date(now).toUTCString(), Date.now());
  const endedBefore = (minutes: number, id: number) => ({
    id,
    status: 'delivered',
    delivered_at: new Date(now - minutes * 60_000).toISOString(),
  });
  answers['menu-orders'] = () => ({ data: [endedBefore(60, 1), endedBefore(10, 2)] });
  answers['order-groups'] = () => ({ data: [] });
  await openOrders();
  // The later end comes first, although the answer lists the orders the other way round.
  expect(shown()).toEqual(['#2', '#1']);
});
