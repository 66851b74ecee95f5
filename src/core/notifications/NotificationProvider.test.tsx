/*
 * Runs the provider inside the real session, language and navigation code, with the device's
 * notifications and the server's answers replaced by doubles. A test taps or receives a message
 * through the device double, lets fake time pass, and then looks at what navigate was called with,
 * which requests went out, or which values the context offers. The container hands over its ref
 * and flushes the waiting destination once it is ready, as the navigation code needs. Each test
 * starts with a saved session, so it must remove that session before rendering to play a guest.
 */
import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';

import { queryClient } from '@/core/api/queryClient';
import { flushPendingNotificationNavigation, navigationRef } from '@/core/navigation/navigationRef';
import type { RootParams } from '@/core/navigation/routes';
import { AuthProvider, useAuth } from '@/core/session/AuthProvider';
import { removeSession, saveSession } from '@/core/session/sessionToken';
import { useUserStore } from '@/core/session/useUserStore';
import { LocaleProvider, useLocale } from '@/i18n/LocaleProvider';
import type { NotificationsDouble } from '../../../testing/notificationsDouble';
import { settings } from '@/platform/settings';

import { NotificationProvider, useNotifications } from './NotificationProvider';

const double = jest.requireMock<NotificationsDouble>('@/platform/notifications');
const Stack = createNativeStackNavigator<RootParams>();
const Nothing = () => null;

/**
 * Holds the context values of the latest render, so tests can read them and call login, logout or
 * changeLocale from outside React.
 */
let app: ReturnType<typeof useValues>;
const useValues = () => ({ ...useAuth(), ...useLocale(), ...useNotifications() });
function Values() {
  const values = useValues();
  // Without void, the effect would return the assigned object, and React accepts only a function
  // or undefined there.
  useEffect(() => void (app = values));
  return null;
}

/**
 * Without the navigator there is no container behind navigationRef, so it stays unready and a
 * tapped destination has to wait.
 */
function App({ navigator = true }) {
  return (
    <QueryClientProvider client={queryClient}>
      <LocaleProvider>
        <AuthProvider>
          <NotificationProvider>
            <Values />
            {navigator ? (
              <NavigationContainer ref={navigationRef} onReady={flushPendingNotificationNavigation}>
                <Stack.Navigator>
                  {ROUTES.map((name) => (
                    <Stack.Screen key={name} name={name} component={Nothing} />
                  ))}
                </Stack.Navigator>
              </NavigationContainer>
            ) : null}
          </NotificationProvider>
        </AuthProvider>
      </LocaleProvider>
    </QueryClientProvider>
  );
}

/**
 * The stack starts on its first entry, Profile. No message in these tests leads there, so an
 * opened screen can't be confused with the starting one.
 */
const ROUTES = [
  'Profile',
  'Main',
  'DeliveryDashboard',
  'BusinessMenu',
  'BusinessDetail',
  'CategoryBusinesses',
  'Notifications',
] as const;

/**
 * The async form lets promises settle between timers, which requests and session checks need, and
 * act applies the state changes that follow.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Keeps the route name and its params and leaves out the third argument, the options with pop.
 */
const opened = () => jest.mocked(navigationRef.navigate).mock.calls.map((call) => call.slice(0, 2));
let requests: ReturnType<typeof answerRequests>;
const bodiesOf = (path: string) =>
  requests.filter(({ url }) => url.endsWith(path)).map(({ body }) => body);

// The query cache and the user store live outside the components and outlast an unmount, so both
// are emptied before a test renders.
beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  // Without an implementation of its own the spy still calls the real navigate. Calls recorded by
  // earlier tests are cleared, since the tests compare the whole list.
  jest.spyOn(navigationRef, 'navigate').mockClear();
  queryClient.clear();
  useUserStore.setState({ user: {} });
  await saveSession('secret');
  // User 1 answers the session check, and any other address gets an unread count of 4.
  requests = answerRequests(({ url }) => ({
    data: url.endsWith('/user/userinfo') ? { id: 1 } : { unread_count: 4 },
  }));
});

const order = (id: number) => [
  'Main',
  {
    screen: 'ExploreTab',
    params: {
      orderId: id,
      selectedOrderId: id,
      fromNotification: true,
      notificationType: 'order_tracking',
    },
  },
];
const cart = { openCart: true, fromNotification: 'abandoned_cart' };
const campaign = { type: 'marketing_notification', campaign_id: '8' };
const fromNotification = 'marketing';

// Each row holds the message data, the expected route with its params or null when nothing may
// open, and the campaign id to report, if any. A type wins over a screen named beside it:
// delivery_order with screen Notifications opens DeliveryDashboard. An order id and a group id
// don't stand in for each other, so customer_order with only order_group_id 7 opens nothing. The
// campaign id '8' arrives as text and is reported as the number 8.
describe.each([
  [{ type: 'delivery_order', order_id: 9 }, ['DeliveryDashboard', { orderId: 9 }]],
  [{ screen: 'DeliveryDashboard' }, ['DeliveryDashboard', undefined]],
  [{ type: 'delivery_order', screen: 'Notifications', campaign_id: 2 }, ['DeliveryDashboard'], 2],
  [{ type: 'customer_order', orderId: 5 }, order(5)],
  [{ type: 'menu_order_group', order_group_id: 77 }, order(77)],
  [{ screen: 'MyOrders', menu_order_id: 4 }, order(4)],
  [{ target: 'map', order: { id: 4 } }, order(4)],
  [{ type: 'customer_order', order_group_id: 7, target: 'map' }, null],
  [{ type: 'menu_order_group', order_id: 7 }, null],
  [{ type: 'customer_order', order_id: '../me' }, null],
  [{ type: 'abandoned_cart', businessId: '12' }, ['BusinessMenu', { businessId: '12', ...cart }]],
  [{ legacyType: 'cart_reminder', businessId: null }, ['Main', { screen: 'MenusTab' }]],
  [
    { ...campaign, screen: 'BusinessDetail', business_id: 3 },
    ['BusinessDetail', { id: 3, fromNotification }],
    8,
  ],
  [{ ...campaign, screen: 'BusinessDetail' }, ['Notifications'], 8],
  [
    { ...campaign, screen: 'CategoryBusinesses', category_id: 4, category_name: 'Food' },
    ['CategoryBusinesses', { categoryId: 4, categoryName: 'Food', fromNotification }],
    8,
  ],
  [{ type: 'booking_confirmed' }, null],
])('a tapped message with %j', (data, destination, campaignId?: number) => {
  test.each(['running app', 'cold start'])('leads to its screen from a %s', async (way) => {
    // Tapped before anything is rendered, the message has no listener yet and can only be found
    // through lastTapped.
    if (way === 'cold start') double.tap({ data });
    render(<App />);
    await wait(100);
    if (way === 'running app') double.tap({ data });
    await wait(1000);

    // Dropping empty entries makes a call with undefined params equal to a route that is listed by
    // its name alone.
    expect(opened().map((call) => call.filter(Boolean))).toEqual(
      destination ? [destination.filter(Boolean)] : [],
    );
    expect(bodiesOf('/campaign-opened')).toEqual(campaignId ? [{ campaign_id: campaignId }] : []);
  });
});

// Both taps happen while no container exists, so order 6 replaces order 5 as the waiting
// destination, and onReady opens it after the rerender.
test('of two taps before the app is ready the later opens its screen, and never again', async () => {
  const { rerender } = render(<App navigator={false} />);
  await wait(100);
  double.tap({ data: { type: 'customer_order', order_id: 5 } });
  double.tap({ data: { type: 'customer_order', order_id: 6 } });
  await wait(100);
  rerender(<App />);
  await wait(1000);
  expect(opened()).toEqual([order(6)]);

  // Signing out and in again runs the effect that asks for the last tapped message once more. It
  // must not open order 6 a second time.
  await act(() => app.changeLocale('ar'));
  await act(() => app.logout());
  await act(() => app.login('secret', { id: 1 }));
  await wait(1000);
  expect(opened()).toHaveLength(1);
});

test('a tap that the device remembers from an earlier start opens nothing again', async () => {
  const [first, second] = [5, 6].map((id) => ({
    id: `order ${id}`,
    sentAt: id,
    data: { type: 'customer_order', order_id: id },
  }));
  double.tap(first!);
  const { unmount } = render(<App />);
  await wait(100);
  double.tap(second!);
  await wait(100);
  unmount();
  // Stands for a device that still reports the older message at the next start, although order 6
  // was followed after it.
  double.tap(first!);
  render(<App />);
  await wait(100);
  expect(opened()).toEqual([order(5), order(6)]);
});

test('a language chosen while the permission question is open is the one that counts', async () => {
  settings.pushProjectId = 'project';
  // The promise below runs its callback at once, so allow is already the real resolver when the
  // test calls it.
  let allow = (_permission: string) => {};
  Object.assign(double.device, {
    isPhysical: true,
    permission: new Promise<string>((resolve) => (allow = resolve)),
  });
  render(<App />);
  await wait(100);
  await act(() => app.changeLocale('ar'));
  allow('granted');
  await wait(10000);
  // Exactly one registration is expected. One sent for the language before the change would show
  // up here as an extra body.
  expect(bodiesOf('/user/push-token')).toEqual([
    {
      token: 'push-token',
      platform: 'android',
      language: 'ar',
      locale: 'ar',
      language_code: 'ar',
    },
  ]);
  expect(app.pushToken).toBe('push-token');
});

test('messages show while the app is open, also to a guest', async () => {
  // Earlier tests have rendered the provider too, so an entry left by them could satisfy the
  // expectation.
  double.asked.length = 0;
  await removeSession();
  render(<App />);
  await wait(100);
  expect(double.asked).toContainEqual({ what: 'show while open' });
});

test.each([['cold start'], ['running app']])(
  'a message that a guest taps only opens the app (%s)',
  async (way) => {
    await removeSession();
    const tap = () => double.tap({ data: { type: 'customer_order', order_id: 5 } });
    if (way === 'cold start') tap();
    render(<App />);
    await wait(100);
    if (way === 'running app') tap();
    await wait(100);
    // With a user present, the provider looks at the last tapped message again. The tap made as a
    // guest must already count as dealt with.
    await act(() => app.login('secret', { id: 1 }));
    await wait(1000);
    expect(opened()).toEqual([]);
  },
);

// While the check fails, the person must not be taken for a guest, or useGuestTaps would drop the
// tap. Once the server answers, a later check within the five seconds finds user 1 and the order
// opens.
test('a tap waits for a session that could not be checked at first', async () => {
  answerRequests(refuseConnection);
  double.tap({ data: { type: 'customer_order', order_id: 5 } });
  render(<App />);
  await wait(1000);
  answerRequests(() => ({ data: { id: 1 } }));
  await wait(5000);
  expect(opened()).toEqual([order(5)]);
});

test('an order keeps its newest message, and the next user sees none of them', async () => {
  render(<App />);
  await wait(100);
  const recounts = () => requests.filter(({ url }) => url.endsWith('/unread-count')).length;
  const before = recounts();
  // Message c names the same order as a, once as text and once as a number, so it replaces a.
  // Message b names a group with the same number and stays.
  act(() => {
    double.receive({ id: 'a', data: { order_id: 42 } });
    double.receive({ id: 'b', data: { order_group_id: 42 } });
    double.receive({ id: 'c', data: { menuOrderId: '42' } });
  });
  expect(app.notifications?.map(({ id }) => id)).toEqual(['c', 'b']);
  expect(double.asked).toContainEqual({ what: 'dismiss', with: 'a' });
  // The recount waits 1500 ms after a message, so none has gone out yet.
  expect(recounts()).toBe(before);
  await wait(1500);
  expect(recounts()).toBeGreaterThan(before);

  act(() => {
    // Together with the two kept above, this goes beyond what the list holds, and it stops at 50.
    for (let i = 0; i < 60; i++) double.receive({});
  });
  expect(app.notifications).toHaveLength(50);
  // Another user ends the effect of the former one, and its cleanup empties the list.
  await act(() => app.login('other', { id: 2 }));
  expect(app.notifications).toEqual([]);
});

test('a late count for the former user never reaches the next one', async () => {
  // The object given to setTimeout as its third argument becomes the value that the promise
  // resolves with, three seconds later.
  const late = (data: unknown) =>
    new Promise<object>((resolve) => setTimeout(resolve, 3000, { data }));
  answerRequests(({ url, authorization }) => {
    if (url.endsWith('/user/userinfo')) return { data: { id: 1 } };
    return authorization === 'Bearer secret'
      ? late({ unread_count: 9 })
      : { data: { unread_count: 1 } };
  });
  render(<App />);
  await wait(1000);
  // The count of 9 is still on its way here and arrives during the next five seconds, when the
  // second user already has a count of 1.
  await act(() => app.login('other', { id: 2 }));
  await wait(5000);
  expect(app.inboxUnreadCount).toBe(1);
  await act(() => app.logout());
  expect(app.inboxUnreadCount).toBe(0);
});
