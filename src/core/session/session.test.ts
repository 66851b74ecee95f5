import { answerRequests, neverAnswer, refuseConnection } from '../../../testing/answerRequests';
import { forgetPerson } from '@/platform/clearDevice';
import { secureStore } from '@/platform/secureStore';

import { createSession } from './session';
import type { SessionUser } from './sessionCheck';
import { readSessionToken, removeSession, saveSession } from './sessionToken';
import { registerSignOutCleanup } from './signOutCleanup';
import { useUserStore } from './useUserStore';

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
      useUserStore.getState().setUser(next ?? {});
    },
    onLoading: (next) => loading.push(next),
  });
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(forgetPerson).mockClear();
});

describe('the check at the start', () => {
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
  expect(cleanup.mock.calls).toEqual([['A']]);
  unregister();
});

test.each([
  ['gone, though nobody heard of it', refuseConnection, [['1']]],
  ['gone, though the server broke', () => ({ status: 500 }), [['1']]],
  ['there, as the server said', () => ({ status: 409 }), []],
])('after a deletion that failed, the account is %s', async (_case, answer, forgotten) => {
  const session = startSession();
  await session.login('A', ALAN);
  answerRequests(answer);
  const deletion = expect(session.deleteAccount()).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(60000);
  await deletion;
  expect(user).toEqual(ALAN);

  // The next run of the app.
  answerRequests(() => ({ status: 401 }));
  await startSession().refreshUser();
  await jest.advanceTimersByTimeAsync(0);
  expect(jest.mocked(forgetPerson).mock.calls).toEqual(forgotten);
});

test('who signs out while nobody knows whether their account is gone leaves nothing behind', async () => {
  const session = startSession();
  await session.login('A', ALAN);
  answerRequests(refuseConnection);
  const deletion = expect(session.deleteAccount()).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(60000);
  await deletion;
  await session.logout();
  expect(jest.mocked(forgetPerson).mock.calls).toEqual([['1']]);
});

test('a refusal leaves whoever signs in while the store is read', async () => {
  await saveSession('A');
  const session = startSession();
  answerRequests(() => ({ status: 401 }));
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
  answerRequests(() => new Promise((resolve) => setTimeout(resolve, 1000, { status: 401 })));
  const refreshed = session.refreshUser();
  await jest.advanceTimersByTimeAsync(500);
  await session.login('B', BERIVAN);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await refreshed).toBeNull();
  expect([user, await readSessionToken()]).toEqual([BERIVAN, 'B']);
});

describe('signing out', () => {
  test('waits five seconds for clean-ups at most, and survives their failures', async () => {
    const session = startSession();
    await session.login('A', ALAN);
    const stuck = jest.fn(neverAnswer);
    const unregister = [
      registerSignOutCleanup(() => Promise.reject(new Error('no network'))),
      registerSignOutCleanup(stuck),
    ];
    session.logout();
    await jest.advanceTimersByTimeAsync(4900);
    expect(user).toEqual(ALAN);
    await jest.advanceTimersByTimeAsync(200);
    expect([user, await readSessionToken()]).toEqual([null, null]);
    expect(stuck).toHaveBeenCalledWith('A');
    unregister.forEach((remove) => remove());
  });

  test('leaves whoever signed in meanwhile', async () => {
    const session = startSession();
    await session.login('A', ALAN);
    const unregister = registerSignOutCleanup(neverAnswer);
    session.logout();
    await jest.advanceTimersByTimeAsync(1000);
    await session.login('B', BERIVAN);
    await jest.advanceTimersByTimeAsync(10000);
    expect([user, await readSessionToken()]).toEqual([BERIVAN, 'B']);
    unregister();
  });

  test('ends also while somebody else has a token, but no name yet', async () => {
    const session = startSession();
    await session.login('A', ALAN);
    const unregister = registerSignOutCleanup(neverAnswer);
    session.logout();
    await jest.advanceTimersByTimeAsync(1000);
    await saveSession('B');
    await jest.advanceTimersByTimeAsync(10000);
    expect([user, await readSessionToken()]).toEqual([null, 'B']);
    unregister();
  });

  test('clears up also when the store cannot be read', async () => {
    const session = startSession();
    await session.login('A', ALAN);
    const cleanup = jest.fn();
    const unregister = registerSignOutCleanup(cleanup);
    jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('locked'));
    await session.logout();
    expect(cleanup.mock.calls).toEqual([[null]]);
    expect([user, await readSessionToken()]).toEqual([null, null]);
    unregister();
  });
});
