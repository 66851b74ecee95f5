/*
 * Mounts the provider through `useAuth` with scripted network answers, and checks who it says is
 * signed in after retries, remounts, sign-outs and refusals. A test stores a token, sets how
 * requests are answered, renders, and lets the first check run before it looks. The stored token
 * and the user store outlive a render, which the remount tests build on.
 */
import { act, renderHook } from '@testing-library/react-native';

import { getData } from '@/core/api/http';

import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { AuthProvider, useAuth } from './AuthProvider';
import { saveSession } from './sessionToken';
import { useUserStore } from './useUserStore';

/**
 * Jest lifts `jest.mock` above the imports, and its factory may use this outer variable because
 * the name begins with `mock`. The provider registers the callback only while no user is known.
 */
let mockReturnToApp: () => void;
jest.mock('@/platform/appState', () => ({
  onAppState: () => () => undefined,
  onForeground: (callback: () => void) => {
    mockReturnToApp = callback;
    return () => undefined;
  },
}));

beforeEach(() => useUserStore.setState({ user: {} }));

test.each([
  ['the app is opened again', () => mockReturnToApp()],
  ['anything answers', () => getData('/slideshows')],
])('after a start without a network, a user is known again once %s', async (_, look) => {
  jest.useFakeTimers();
  await saveSession('A');
  answerRequests(refuseConnection);
  const { result } = renderHook(useAuth, { wrapper: AuthProvider });
  // A minute is longer than both retries, at 2 and 7 seconds, so the check has given up and only
  // `look` can start another.
  await act(() => jest.advanceTimersByTimeAsync(60000));
  expect(result.current.user).toBeNull();

  answerRequests(() => ({ data: { id: 1 } }));
  await act(async () => void look());
  expect(result.current.user).toEqual({ id: 1 });
});

test('who is signed in stays so when Android begins the activity anew', async () => {
  await saveSession('C');
  const answer = ({ etag }: { etag?: string }) =>
    etag ? { status: 304, etag } : { data: { id: 1 }, etag: '"1"' };
  for (const way of [answer, answer, refuseConnection]) {
    const requests = answerRequests(way);
    const { result, unmount } = renderHook(useAuth, { wrapper: AuthProvider });
    await act(async () => undefined);
    expect(result.current.user).toEqual({ id: 1 });
    // The check has come to an end, and isn't made again with each answer.
    if (way === answer) await getData('/slideshows');
    // Two are the check and the slideshows. In the refused round the first retry is still 2
    // seconds away.
    expect(requests).toHaveLength(way === answer ? 2 : 1);
    unmount();
  }
});

test('who signs out while the activity begins anew has left that one, too', async () => {
  await saveSession('D');
  answerRequests(() => ({ data: { id: 1 } }));
  const before = renderHook(useAuth, { wrapper: AuthProvider });
  await act(async () => undefined);
  before.unmount();
  const { result } = renderHook(useAuth, { wrapper: AuthProvider });
  await act(async () => undefined);
  // This `logout` belongs to the unmounted provider, but it writes the shared store, from which
  // the mounted one reads its user.
  await act(() => before.result.current.logout());
  expect(result.current).toMatchObject({ user: null, isGuest: true });
});

test('a session that ends during the run is noticed at the first request that is refused', async () => {
  await saveSession('B');
  let ended = false;
  const requests = answerRequests(({ url }) => {
    if (ended) return { status: 401 };
    // Some addresses refuse even a good token.
    return url.includes('/closed') ? { status: 401 } : { data: { id: 1 } };
  });
  const { result } = renderHook(useAuth, { wrapper: AuthProvider });
  await act(async () => undefined);
  const ask = (path: string) => act(() => getData(path).catch(() => undefined));
  const countChecks = () => requests.filter(({ url }) => url.includes('userinfo')).length;
  await ask('/closed');
  expect(result.current.user).toEqual({ id: 1 });
  // One check at the start and one for the refusal. The second found the token good and cleared
  // `lastRefused`, so a later refusal of the same token counts again.
  expect(countChecks()).toBe(2);

  ended = true;
  await act(() => Promise.all([1, 2, 3].map((id) => getData(`/orders/${id}`).catch(() => id))));
  await act(async () => undefined);
  expect(result.current.user).toBeNull();
  // Three orders fail with one token, but only the first refusal starts a check: 2 + 1.
  expect(countChecks()).toBe(3);
});
