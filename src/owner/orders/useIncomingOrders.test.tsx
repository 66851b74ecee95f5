/*
 * Runs `useIncomingOrders` and `useWaitingCounts` together against a fake server, on fake time,
 * and checks which changes ring, open a dialog or show a toast. Each test changes `orders`, `lost`
 * or the answering function and then lets time `pass`, so that a later poll finds the new state.
 * The watch that compares the lists and the alarm that repeats are the real ones; sound,
 * vibration, dialogs and toasts are mocks that count the calls. State outlives a test in the
 * module behind the dialog, which is why `beforeEach` presses the buttons of earlier dialogs.
 */
import { act, renderHook } from '@testing-library/react-native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import { LocaleProvider } from '@/i18n/LocaleProvider';
import { playSound } from '@/platform/sound';
import { showDialog } from '@/platform/dialogs';
import { showToast } from '@/platform/toast';
import { vibrate } from '@/platform/vibration';

import { answerRequests, neverAnswer, refuseConnection } from '../../../testing/answerRequests';
import { useIncomingOrders, useWaitingCounts } from './useIncomingOrders';

// Jest's Babel transform lifts these calls above the imports, so the hooks get the mocks although
// their import is written first.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/core/session/userKey', () => ({ useUserKey: () => '1' }));
jest.mock('@/platform/sound', () => ({ playSound: jest.fn(), stopSound: jest.fn() }));
jest.mock('@/platform/dialogs', () => ({ showDialog: jest.fn() }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/vibration', () => ({ vibrate: jest.fn() }));

/**
 * The part of an order that the tests vary. Without a `currency`, the one from the menu's settings
 * applies.
 */
interface Order {
  id: number;
  status: string;
  currency?: string;
}

/** What each business has, which the server alone knows: no order names its business. */
let orders: Record<string, Order[]>;
/** The business of which the next answer gets lost. */
let lost: string | undefined;

/**
 * Plays the server. A request whose path doesn't end in `/orders` gets the menu's settings, with
 * USD; the others get the orders of the business asked for.
 */
function answer({ url }: { url: string }) {
  const { pathname, searchParams } = new URL(url);
  if (!pathname.endsWith('/orders')) return { data: { settings: { currency: 'USD' } } };
  const [businessId, status] = [searchParams.get('business_id'), searchParams.get('status')];
  if (lost && lost === businessId) {
    // Cleared before refusing, so that exactly one request fails and the following poll gets its
    // answer.
    lost = undefined;
    return refuseConnection();
  }
  // An unknown business has no orders; a request that names no business gets those of all.
  const wanted = businessId ? (orders[businessId] ?? []) : Object.values(orders).flat();
  return { data: { data: wanted.filter((order) => !status || order.status === status) } };
}

/**
 * The async variant lets promises settle between timers, so an answer reaches the hook within the
 * same stretch of time, and `act` applies the state changes that follow.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Each call has its own client, so no cached orders pass from one test to the next. With `retry`
 * off by default, a lost answer shows as a failure instead of being asked for again at once.
 */
function watch(shown: { businessId: number; status?: string }) {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  // Both hooks share one cache, as they would in the app. `rerender` replaces the props as a
  // whole: leaving out `status` means orders in any state.
  return renderHook(
    (wanted: typeof shown) => ({
      ...useIncomingOrders({ ...wanted, aloud: true }),
      waiting: useWaitingCounts([101, 102]),
    }),
    {
      initialProps: shown,
      wrapper: ({ children }: { children: ReactNode }) => (
        <QueryClientProvider client={client}>
          <LocaleProvider>{children}</LocaleProvider>
        </QueryClientProvider>
      ),
    },
  );
}

beforeEach(() => {
  // Fake timers replace `Date` too, so the moment at which a watch begins and the times of the
  // answers move only with `pass`.
  jest.useFakeTimers();
  // The owner has read what came before.
  for (const [{ buttons }] of jest.mocked(showDialog).mock.calls) buttons[0]!.onPress!();
  // Has to follow the loop above, which reads the recorded calls that this wipes.
  jest.clearAllMocks();
  answerRequests(answer);
  // Order 1 waits from the start. It belongs to the first look and so must not ring, yet it keeps
  // `someWait` true.
  orders = { 101: [{ id: 1, status: 'admin_confirmed' }], 102: [] };
});

test.each(['pending', 'new', 'waiting_for_business', 'admin_confirmed'])(
  'a new order that is %s rings at the next poll, or at the one after a lost answer',
  async (status) => {
    // The first answer only fills the watch, so order 1 causes no vibration.
    watch({ businessId: 101 });
    await pass(100);
    expect(vibrate).not.toHaveBeenCalled();
    orders[101]!.unshift({ id: 2, status });
    // One poll and a little more: order 2 is missing from the former look, so it rings once.
    await pass(5500);
    expect(playSound).toHaveBeenCalledTimes(1);

    // The poll that fails leaves the old list in place. A look at it finds nothing new and doesn't
    // mark order 3 as known, so the next good answer still makes it news: the second ring.
    lost = '101';
    orders[101]!.unshift({ id: 3, status });
    await pass(10500);
    expect(playSound).toHaveBeenCalledTimes(2);
  },
);

test('a new order rings soon after an answer that gets lost without a word', async () => {
  watch({ businessId: 101 });
  await pass(100);
  // A request that neither succeeds nor fails moves neither timestamp, so no look is taken
  // meanwhile.
  answerRequests(neverAnswer);
  await pass(5000);
  answerRequests(answer);
  orders[101]!.unshift({ id: 2, status: 'pending' });
  // Longer than after a refused request, since `LISTENING` lets a request take two poll intervals
  // before it counts as overdue.
  await pass(15500);
  expect(playSound).toHaveBeenCalledTimes(1);
});

test('a new order rings, and again after three minutes, until none waits', async () => {
  const { result } = watch({ businessId: 101 });
  await pass(100);
  orders[101]!.unshift({ id: 2, status: 'pending' });
  await pass(5000);
  expect(vibrate).toHaveBeenCalledWith(500);
  expect(playSound).toHaveBeenCalledTimes(1);
  expect(showDialog).toHaveBeenCalledWith(
    expect.objectContaining({
      title: 'New order received',
      text: 'Order #2 is waiting for confirmation.',
    }),
  );

  // A failed poll sets `failed` but keeps the orders last received, with order 2 among them.
  answerRequests(() => ({ status: 500, data: { message: 'Busy' } }));
  await pass(5000);
  expect(result.current).toMatchObject({ failed: true, orders: [{ id: 2 }, { id: 1 }] });
  answerRequests(answer);
  // After three minutes the alarm repeats by itself. The dialog stays at one call, because the
  // repeat is no new arrival.
  await pass(180000);
  expect(playSound).toHaveBeenCalledTimes(2);
  expect(showDialog).toHaveBeenCalledTimes(1);

  // Order 2 is confirmed and order 1 delivered, so none waits and the alarm is quietened. Order 1
  // goes from `admin_confirmed` to `delivered`, and that change of state gives the toast.
  orders[101] = [
    { id: 2, status: 'business_confirmed' },
    { id: 1, status: 'delivered' },
  ];
  await pass(5000);
  expect(showToast).toHaveBeenCalledWith({ kind: 'info', title: 'Order delivered' });
  // Room for two more rings at three minutes each, had the alarm kept running.
  await pass(400000);
  expect(playSound).toHaveBeenCalledTimes(2);
});

test('only what comes to the business in view, while it is in view, is news', async () => {
  const { result, rerender } = watch({ businessId: 101 });
  await pass(100);
  // Business 102 isn't in view: its order raises the count but isn't announced.
  orders[102]!.push({ id: 7, status: 'new' });
  await pass(5000);
  expect(result.current.orders).toMatchObject([{ id: 1 }]);
  expect([...result.current.waiting.values()]).toEqual([1, 1]);
  // Another business means a new watch, whose first look takes order 7 as already there. Hence no
  // dialog, though order 7 was missing from the list shown before.
  rerender({ businessId: 102 });
  await pass(100);
  expect(result.current.orders).toMatchObject([{ id: 7 }]);
  expect(showDialog).not.toHaveBeenCalled();
});

// Each row gives the name, the props after the change, and whether the first answer after it gets
// lost.
test.each([
  ['business', { businessId: 102 }, false],
  ['business, whose answer gets lost', { businessId: 102 }, true],
  ['filter', { businessId: 101, status: 'admin_confirmed' }, false],
  ['filter, whose answer gets lost', { businessId: 101, status: 'admin_confirmed' }, true],
])('an order that comes 2 s after a change of the %s rings', async (_what, next, loses) => {
  const { rerender } = watch({ businessId: 101 });
  // Past the first poll, so both businesses have orders in the cache when the view changes.
  await pass(5100);
  // The lost answer still counts as the end of a question. The cached orders then become the first
  // look, so order 8 is compared with something and rings at the next poll.
  if (loses) lost = String(next.businessId);
  rerender(next);
  await pass(2000);
  // Comes after the first look and before the next poll, the gap in which an order could be
  // mistaken for one that was already there.
  orders[next.businessId]!.push({ id: 8, status: 'admin_confirmed' });
  await pass(5500);
  expect(playSound).toHaveBeenCalledTimes(1);
});

test('an order without a currency is in that of its menu', async () => {
  // Added before the first request, so both orders come in one answer: order 1 takes USD from the
  // menu, order 2 keeps its own IQD.
  orders[101]!.push({ id: 2, status: 'delivered', currency: 'IQD' });
  const { result } = watch({ businessId: 101 });
  await pass(100);
  expect(result.current.orders?.map(({ currency }) => currency)).toEqual(['USD', 'IQD']);
});
