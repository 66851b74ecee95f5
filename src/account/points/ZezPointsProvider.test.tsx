/*
 * Runs the real provider and its hooks against requests that the tests answer by hand. Each mocked
 * `getData` call puts an entry in `waiting`, and a test then chooses when and in which order the
 * entries succeed or fail. `open` mounts the provider for a user, `step` acts and lets the results
 * settle, and `take` and `answerLoad` work through the queue. This makes late answers, shared
 * loads and changes of user repeatable.
 */
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { getData } from '@/core/api/http';
import { useAuth } from '@/core/session/AuthProvider';
import { keyValueStore } from '@/platform/keyValueStore';

import { useZezPoints, ZezPointsProvider } from './ZezPointsProvider';

jest.mock('@/core/api/http');
jest.mock('@/core/session/AuthProvider');

// An answer shows at once, not a tick later.
notifyManager.setScheduler(queueMicrotask);

/**
 * `take` compares whole paths, so these must equal what the wallet code requests.
 */
const SUMMARY = '/customer/zez-wallet';
const HISTORY = '/customer/zez-wallet/transactions';

/** The requests that wait for an answer, the oldest first. */
let waiting: { path: string; answer: (data: unknown) => void; fail: () => void }[];

// A fresh queue for each test keeps unanswered requests of one test out of the next.
beforeEach(() => {
  waiting = [];
  jest.mocked(getData).mockImplementation(
    (path) =>
      new Promise((resolve, reject) => {
        waiting.push({
          path,
          answer: (data) => resolve({ status: 200, headers: {}, data } as never),
          fail: () => reject(new Error('HTTP 500')),
        });
      }),
  );
});

test("a late answer about one user's points never shows to the next", async () => {
  // Avin's request is taken out before Sara signs in and answered after it. Her balance must still
  // be loading then, and not show 9,000.
  const { seen, signIn } = await open('avin');
  const [late] = take(SUMMARY);
  await signIn('sara');
  await step(() => late!.answer({ data: { total_points: 9000 } }));
  expect(seen()).toMatchObject({ balance: 'loading', walletSummary: null, loading: true });

  await answerLoad(120, [{ id: 1, earned_points: 120 }]);
  expect(seen()).toMatchObject({ points: 120, transactions: [{ id: 1 }], loading: false });
  await signIn(null);
  // Signed out, there is nothing to wait for: 0 is a known balance here, not a missing one.
  expect(seen()).toMatchObject({ balance: 'known', points: 0, transactions: [], loading: false });
});

test('refreshes share one load, and a failure keeps what was shown, without what was spent', async () => {
  const { seen } = await open('avin');
  await answerLoad(5000, [{ id: 1 }]);

  // Two refreshes in one step must lead to a single request per path. `fail` and `answer` leave
  // their entry in the queue, so `waiting[0]` is the summary until `take` removes it, and then the
  // history. The page of HTML stands for an answer of the wrong shape. What remains is 5,000 -
  // 1,500 = 3,500 points, and the old data keeps `incomplete` false.
  await step(() => {
    seen().spendPoints(1500);
    seen().refreshZezPoints({ silent: true });
    seen().refreshWallet({ silent: true });
  });
  expect(seen().loading).toBe(false);
  await step(() => waiting[0]!.fail());
  expect(take(SUMMARY)).toHaveLength(1);
  await step(() => waiting[0]!.answer('<html>'));
  expect(take(HISTORY)).toHaveLength(1);
  expect(waiting).toEqual([]);
  expect(seen()).toMatchObject({ points: 3500, transactions: [{ id: 1 }], incomplete: false });
});

test('what never arrived is told from what is empty, until it arrives', async () => {
  const { seen } = await open('avin');
  await step(() => take(SUMMARY)[0]!.fail());
  await step(() => take(HISTORY)[0]!.answer([]));
  expect(seen()).toMatchObject({ balance: 'missing', loading: false, incomplete: true });

  // Without `silent`, a refresh after a failure goes back to loading. The 0 that arrives next is a
  // real balance, and so known.
  await step(() => seen().refreshZezPoints());
  expect(seen()).toMatchObject({ balance: 'loading', loading: true });
  await answerLoad(0, []);
  expect(seen()).toMatchObject({ balance: 'known', loading: false, incomplete: false });
});

test('a new tier is news only to the user who reached it', async () => {
  // The stored tier names no user, so Avin's 5,000 points, which are silver, must not count as a
  // climb from basic. Only 12,000, reached after his own silver, is news. Sara's first load is no
  // news either, nor is her fall from 4,000 to 100.
  await keyValueStore.set('zez_last_tier', 'basic');
  const { seen, signIn } = await open('avin');
  async function reload(points: number) {
    await step(() => seen().refreshZezPoints());
    await answerLoad(points, []);
  }
  await answerLoad(5000, []);
  expect(seen().tierUpgrade).toBeNull();
  await reload(12000);
  expect(seen().tierUpgrade).toEqual({ from: 'silver', to: 'gold' });

  await signIn('sara');
  await answerLoad(4000, []);
  expect(seen().tierUpgrade).toBeNull();
  await reload(100);
  expect(seen().tierUpgrade).toBeNull();
  expect(await keyValueStore.get('zez_last_tier')).toBe('basic');
});

async function open(user: string) {
  // Without retries, one `fail` settles a query. The client outlives a change of user, so data
  // left from the last user would be there to leak.
  const client = new QueryClient({
    defaultOptions: { queries: { retry: false, gcTime: Infinity } },
  });
  const become = (id: string | null) =>
    jest.mocked(useAuth).mockReturnValue({ user: id && { id }, loading: false } as never);
  become(user);
  const { result, rerender } = renderHook(useZezPoints, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={client}>
        <ZezPointsProvider>{children}</ZezPointsProvider>
      </QueryClientProvider>
    ),
  });
  return {
    // A function, because each render replaces `result.current`; a value read once would go stale.
    seen: () => result.current,
    async signIn(id: string | null) {
      become(id);
      await step(() => rerender({}));
    },
  };
}

/** Does something and lets all that follows from it happen. */
const step = (action: () => unknown) =>
  act(async () => {
    // The action isn't awaited: a refresh may end only when its requests are answered, which the
    // test does in a later step.
    action();
    // A timer fires after the queued microtasks, so chains of settled promises have run by then.
    await new Promise((resolve) => setTimeout(resolve));
  });

/** The waiting requests of a path, which wait no longer. */
function take(path: string) {
  const taken = waiting.filter((request) => request.path === path);
  waiting = waiting.filter((request) => request.path !== path);
  return taken;
}

/**
 * Answers the newest request of each path and drops older ones, such as those of a user who has
 * left. It throws if none is waiting.
 */
async function answerLoad(points: number, rows: object[]) {
  const summary = { total_points: points };
  await step(() => take(SUMMARY).at(-1)!.answer({ data: summary }));
  await step(() => take(HISTORY).at(-1)!.answer({ data: rows }));
}
