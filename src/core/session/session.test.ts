/*
 * Drives `createSession` without React, against scripted answers and a fake clock, and checks the
 * user it reports, the token left in the store and what gets cleared from the phone. The session
 * tells a listener, which keeps the latest user and the loading changes for the assertions. The
 * token, the mark of a deleted account, the holder's number and the registered clean-ups are
 * shared by all sessions of the run. So a second `startSession` acts like a new start on the same
 * phone, and tests have to set or undo what they depend on.
 */
import { answerRequests, neverAnswer, refuseConnection } from '../../../testing/answerRequests';
import { Sender } from '@/core/api/sender';
import { forgetPerson, forgetSession } from '@/platform/clearDevice';
import { secureStore } from '@/platform/secureStore';

import { deleteOwnAccount } from './accountDeletion';
import { watchHolder } from './holder';
import { createSession } from './session';
import type { SessionUser } from './sessionCheck';
import { readSessionToken, removeSession, saveSession } from './sessionToken';
import { formerMessages, registerSignOutCleanup } from './signOutCleanup';
import { useUserStore } from './useUserStore';

// Nothing is really wiped: the automatic mocks only record whom the session wanted to forget.
jest.mock('@/platform/clearDevice');

const ALAN = { id: 1, name: 'Alan' };
const BERIVAN = { id: 2, name: 'Berivan' };

let user: SessionUser | null;
let loading: boolean[];
const startSession = () => {
  user = null;
  loading = [];
  return createSession({
    onUser(next) {
      user = next;
      // `deleteOwnAccount` takes the user's key from this store, so without this line it would
      // reject because nobody is signed in.
      useUserStore.getState().setUser(next ?? {});
    },
    onLoading: (next) => loading.push(next),
  });
};

beforeEach(() => {
  jest.useFakeTimers();
  // This drops the recorded calls, not an implementation that a test has set, so a test that makes
  // `forgetPerson` hang has to replace that itself.
  jest.mocked(forgetPerson).mockClear();
});

describe('the check at the start', () => {
  // Each row gives the answer, the number of requests and the token afterwards. Only a refusal by
  // the backend itself ends the session, at the first request. Anything else leaves the question
  // open, so it is asked three times and the token stays, even for a 403 that comes with a web
  // page.
  test.each([
    ['401', () => ({ status: 401 }), 1, null],
    ['403', () => ({ status: 403 }), 1, null],
    ['500', () => ({ status: 500 }), 3, 'A'],
    ['a page', () => ({ data: '<html>', type: 'text/html' }), 3, 'A'],
    ['403 by a page', () => ({ status: 403, data: '<html>', type: 'text/html' }), 3, 'A'],
    ['null', () => ({ data: null }), 3, 'A'],
    ['a record of nobody', () => ({ data: { ok: true } }), 3, 'A'],
    ['silence', neverAnswer, 3, 'A'],
  ])('answered by %s', async (_answer, answer, requestCount, tokenAfter) => {
    await saveSession('A');
    const requests = answerRequests(answer);
    startSession().checkAtStart();
    // Long enough for silence too: three timeouts of 12 seconds with pauses of 2 and 5 make 43
    // seconds.
    await jest.advanceTimersByTimeAsync(60000);
    expect([user, requests.length, await readSessionToken()]).toEqual([
      null,
      requestCount,
      tokenAfter,
    ]);
  });

  test('asks an unreachable backend three times, and shows that it loads once', async () => {
    await saveSession('A');
    const begin = Date.now();
    const times: number[] = [];
    answerRequests(() => {
      times.push(Date.now() - begin);
      return refuseConnection();
    });
    startSession().checkAtStart();
    await jest.advanceTimersByTimeAsync(60000);
    // Each pause counts from the end of the attempt before: 0, then 2000, then 2000 + 5000. The
    // retries are silent, so `loading` changes only around the first attempt.
    expect(times).toEqual([0, 2000, 7000]);
    expect(loading).toEqual([true, false]);
  });

  test('asks nothing without a token', async () => {
    await removeSession();
    const requests = answerRequests(() => ({ data: ALAN }));
    startSession().checkAtStart();
    await jest.advanceTimersByTimeAsync(60000);
    expect([requests, loading]).toEqual([[], [true, false]]);
  });
});

test('a refused session is a sign-out: what it left on the device is cleared up', async () => {
  await saveSession('A');
  const cleanup = jest.fn();
  const unregister = registerSignOutCleanup(cleanup);
  answerRequests(() => ({ status: 401 }));
  await startSession().refreshUser();
  // The clean-up gets the token although it is being removed, because `logout` reads it first and
  // hands it over.
  expect(cleanup.mock.calls).toEqual([['A']]);
  unregister();
});

describe('an account that may be deleted', () => {
  // The handlers are attached before the clock moves, so a rejection during that minute is already
  // handled and comes out as a word to compare.
  const deleteIts = async (answer: Parameters<typeof answerRequests>[0]) => {
    answerRequests(answer);
    const deletion = deleteOwnAccount(new Sender()).then(
      () => 'deleted',
      () => 'failed',
    );
    await jest.advanceTimersByTimeAsync(60000);
    return deletion;
  };
  const forgotten = () => jest.mocked(forgetPerson).mock.calls.flat();

  // The last column is whom the phone forgets. A lost connection or a 500 leaves it open whether
  // the account is gone, so the mark stays; a 409 shows that it is still there, and the mark goes.
  test.each([
    ['nobody heard of it', refuseConnection, ['1']],
    ['the server broke', () => ({ status: 500 }), ['1']],
    ['the server refused it', () => ({ status: 409 }), []],
  ])('is forgotten once its session is refused, when %s', async (_case, answer, expected) => {
    const session = startSession();
    await session.login('A', ALAN);
    expect(await deleteIts(answer)).toBe('failed');
    expect([user, forgotten()]).toEqual([ALAN, []]);

    // The app is closed in the middle of it.
    jest.mocked(forgetPerson).mockImplementation(neverAnswer);
    answerRequests(() => ({ status: 401 }));
    await startSession().refreshUser();
    // `logout` doesn't wait for the clearing, so this lets the pending promises run before the
    // calls are counted.
    await jest.advanceTimersByTimeAsync(0);
    expect(forgotten()).toEqual(expected);
    jest.mocked(forgetPerson).mockResolvedValue();
    // The hanging `forgetPerson` kept the mark from being removed. The first start finds no token
    // and forgets the person again, this time to the end; the second finds no mark, so the key
    // appears twice in all, not three times.
    for (let start = 0; start < 2; start++) {
      await startSession().refreshUser();
      await jest.advanceTimersByTimeAsync(0);
    }
    expect(forgotten()).toEqual([...expected, ...expected]);
  });

  test('is forgotten although its user was still known while it was on its way', async () => {
    const session = startSession();
    await session.login('A', ALAN);
    // The user check succeeds while the deletion hangs, and takes the mark away. When the deletion
    // then fails without a status, `deleteOwnAccount` has to set the mark again, or the last
    // refusal would forget nobody.
    answerRequests(({ method }) => (method === 'GET' ? { data: ALAN } : neverAnswer()));
    const deletion = deleteOwnAccount(new Sender()).catch(() => undefined);
    await session.refreshUser();
    await jest.advanceTimersByTimeAsync(60000);
    await deletion;
    answerRequests(() => ({ status: 401 }));
    await session.refreshUser();
    await jest.advanceTimersByTimeAsync(0);
    expect(forgotten()).toEqual(['1']);
  });

  test('is known to be when it is deleted again, and its session has gone', async () => {
    await startSession().login('A', ALAN);
    // The same 401 means two things. Without a mark it is a plain failure; after an attempt with
    // an unknown outcome it shows that the account went, and its session with it.
    expect(await deleteIts(() => ({ status: 401 }))).toBe('failed');
    expect(await deleteIts(refuseConnection)).toBe('failed');
    expect(await deleteIts(() => ({ status: 401 }))).toBe('deleted');
  });

  test('is kept on the phone when its session turns out to be good', async () => {
    const session = startSession();
    await session.login('A', ALAN);
    await deleteIts(refuseConnection);
    answerRequests(() => ({ data: ALAN }));
    await session.refreshUser();
    await session.logout();
    await jest.advanceTimersByTimeAsync(0);
    expect(forgotten()).toEqual([]);
  });
});

test.each([
  ['is known only now', () => ({ data: ALAN }), false],
  ['is refused', () => ({ status: 401 }), true],
  ['signs out', null, true],
])('whoever %s: whether they have left the phone', async (_case, answer, expected) => {
  await saveSession('A');
  const session = startSession();
  // The watch begins after the token is saved, since saving a new one raises the holder's number
  // as well. Learning whose token it is doesn't raise it; removing it does.
  const hasLeft = watchHolder();
  if (answer) answerRequests(answer);
  await (answer ? session.refreshUser() : session.logout());
  expect(hasLeft()).toBe(expected);
});

test('a refusal leaves whoever signs in while the store is read', async () => {
  await saveSession('A');
  const session = startSession();
  answerRequests(() => ({ status: 401 }));
  // The first read is the check's, the second is the one in `logout`. Berivan signs in during the
  // second, so `logout` must notice the new holder and stop before it removes her token.
  jest
    .spyOn(secureStore, 'get')
    .mockResolvedValueOnce('A')
    .mockImplementationOnce(async () => {
      await session.login('B', BERIVAN);
      return 'A';
    });
  await session.refreshUser();
  expect([user, await readSessionToken()]).toEqual([BERIVAN, 'B']);
});

test('whoever the device can not remember stays signed in until they sign out', async () => {
  await removeSession();
  const session = startSession();
  // The failed write is only warned about. The token must still be readable in this run, or the
  // refresh would find nobody signed in.
  jest.spyOn(secureStore, 'set').mockRejectedValueOnce(new Error('not encrypted'));
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  answerRequests(() => ({ data: ALAN }));
  await session.login('A', ALAN);
  await session.refreshUser();
  expect([user, await readSessionToken()]).toEqual([ALAN, 'A']);
  await session.logout();
  expect([user, await readSessionToken()]).toEqual([null, null]);
});

test('a late answer about the former session changes nothing', async () => {
  await saveSession('A');
  const session = startSession();
  // The question goes out with token A, B signs in at 500 ms, and the refusal arrives at 1000 ms.
  // It must not sign B out.
  answerRequests(() => new Promise((resolve) => setTimeout(resolve, 1000, { status: 401 })));
  const refreshed = session.refreshUser();
  await jest.advanceTimersByTimeAsync(500);
  await session.login('B', BERIVAN);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await refreshed).toBeNull();
  expect([user, await readSessionToken()]).toEqual([BERIVAN, 'B']);
});

describe('signing out', () => {
  test('waits for no clean-up, and marks before that messages have to end', async () => {
    const session = startSession();
    await session.login('A', ALAN);
    const stuck = jest.fn((..._seen: unknown[]) => neverAnswer());
    const unregister = [
      registerSignOutCleanup(() => Promise.reject(new Error('no network'))),
      registerSignOutCleanup(async (token) => stuck(token, await formerMessages.get())),
    ];
    await session.logout();
    expect([user, await secureStore.get('token')]).toEqual([null, null]);
    expect(stuck.mock.calls).toEqual([['A', 'yes']]);
    unregister.forEach((remove) => remove());
  });

  test('clears what is left after five seconds at most, unless somebody else is there', async () => {
    const unregister = registerSignOutCleanup(neverAnswer);
    for (const next of [false, true]) {
      jest.mocked(forgetSession).mockClear();
      const session = startSession();
      await session.login('A', ALAN);
      await session.logout();
      // By now the sign-out has counted its own change of holder, so only this new sign-in can
      // hold back `forgetSession`, which would otherwise clear up after Berivan had come.
      if (next) await session.login('B', BERIVAN);
      await jest.advanceTimersByTimeAsync(5000);
      expect(forgetSession).toHaveBeenCalledTimes(next ? 0 : 1);
    }
    expect([user, await readSessionToken()]).toEqual([BERIVAN, 'B']);
    unregister();
  });

  test('clears up also when the store cannot be read', async () => {
    const session = startSession();
    await session.login('A', ALAN);
    const cleanup = jest.fn();
    const unregister = registerSignOutCleanup(cleanup);
    jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('locked'));
    await session.logout();
    // An unreadable token reaches the clean-up as null, and the sign-out still goes on to remove
    // what is stored.
    expect(cleanup.mock.calls).toEqual([[null]]);
    expect([user, await readSessionToken()]).toEqual([null, null]);
    unregister();
  });
});
