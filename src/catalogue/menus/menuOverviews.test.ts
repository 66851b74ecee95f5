/*
 * Follows a menu from the server into memory, onto the device and back, and what was bought before
 * into memory for each user. `answerRequests` decides what the server says and lists what was
 * asked. The clock is faked, so ages, time limits and the delayed write of a copy pass only when a
 * test moves it.
 */
import { queryClient } from '@/core/api/queryClient';
import { useUserStore } from '@/core/session/useUserStore';
import { keyValueStore } from '@/platform/keyValueStore';

import { answerRequests, neverAnswer, refuseConnection } from '../../../testing/answerRequests';
import { getMenuBuyAgainFromCache, prefetchMenuBuyAgain } from '../buy-again/buyAgainCache';
import {
  getMenuOverviewFromCache,
  getPersistedMenuOverview,
  prefetchMenuOverview,
} from './menuOverviews';

jest.mock('@/platform/prefetchPicture', () => ({ prefetchPicture: async () => true }));

const MINUTE = 60000;
const menu = { business: { id: 182, name: 'Bakery' }, categories: [{ id: 1, name: 'Bread' }] };
const pathOf = (url: string) => new URL(url).pathname;
/**
 * Must follow `VERSION` in `menuCopies`: with another key, the checks that a copy is gone would
 * pass for an entry that was never written.
 */
const copyEntry = (id: number) => `ZIRUZI_MENU_OVERVIEW_V2:${id}` as const;

beforeEach(() => {
  // These three stay real, so work that rests on them goes on while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  queryClient.clear();
});

// Writes still waiting in the faked clock go with it, so no copy from one test reaches the device
// during the next.
afterEach(() => jest.useRealTimers());

test('asks once for a menu that two want at the same time', async () => {
  const requests = answerRequests(() => ({ data: menu }));
  const [first, second] = await Promise.all([
    prefetchMenuOverview(182),
    prefetchMenuOverview('182'),
  ]);
  expect(requests).toHaveLength(1);
  expect(first).toMatchObject(menu);
  expect(second).toBe(first);
  expect(getMenuOverviewFromCache(182)).toBe(first);
});

test('falls back to the whole menu, then to the old one, which no longer counts as fresh', async () => {
  const requests = answerRequests(({ url }) =>
    url.includes('overview-lite') ? refuseConnection() : { data: menu },
  );
  const old = await prefetchMenuOverview(182);
  expect(requests.map(({ url }) => pathOf(url))).toEqual([
    '/api/menu/182/overview-lite',
    '/api/menu/182/overview',
  ]);
  answerRequests(refuseConnection);
  // At exactly five minutes the menu is stale, so the server is asked again; when both requests
  // fail, the old object is still in memory.
  jest.setSystemTime(Date.now() + 5 * MINUTE);
  expect(await prefetchMenuOverview(182)).toBe(old);
  expect(getMenuOverviewFromCache(182)).toBeNull();
});

test('gives up after 30 seconds in all when the server does not answer', async () => {
  const requests = answerRequests(neverAnswer);
  const menuOrNothing = prefetchMenuOverview(182);
  await jest.advanceTimersByTimeAsync(30000);
  // A promise that is still open loses to the plain string, so the test fails at once and doesn't
  // hang.
  expect(await Promise.race([menuOrNothing, 'still waiting'])).toBeNull();
  expect(requests).toHaveLength(1);
});

test('lets the newest request decide', async () => {
  answerRequests(() => ({ data: menu }));
  // A running request gives way to a newer one only if the query already holds data, so a menu is
  // loaded first.
  await prefetchMenuOverview(182);
  let answerOld = (_: unknown) => {};
  answerRequests(() => new Promise((resolve) => (answerOld = resolve as typeof answerOld)));
  const first = prefetchMenuOverview(182, { force: true });
  // Lets the first request go out before the answers are replaced.
  await jest.advanceTimersByTimeAsync(0);
  const renamed = { ...menu, business: { id: 182, name: 'New bakery' } };
  answerRequests(() => ({ data: renamed }));
  expect(await prefetchMenuOverview(182, { force: true })).toMatchObject(renamed);
  answerOld({ data: menu });
  expect(await first).toMatchObject(renamed);
  expect(getMenuOverviewFromCache(182)).toMatchObject(renamed);
});

// The counts tell where each one fails: a bad id before any request, an empty menu at the shape
// check after the first answer, and a web page in the first request itself, so that the whole menu
// is asked for too.
test.each([
  ['without an id that is a number', '../182', menu, 0],
  ['with nothing in it', 182, { categories: [] }, 1],
  ['that is a page of the network', 182, '<html>', 2],
])('gives no menu %s', async (_case, id, data, count) => {
  const requests = answerRequests(() => ({ data }));
  expect(await prefetchMenuOverview(id)).toBeNull();
  expect(requests).toHaveLength(count);
});

test('leaves out what has no name, and shows the rest of the menu', async () => {
  const items = [{ id: 2 }, { id: 3, name: 'Naan' }];
  const categories = [{ id: 1, name: 'Bread', items, children: [{ id: 4 }] }, { id: 5 }];
  answerRequests(() => ({ data: { ...menu, categories } }));
  // `toMatchObject` ignores further fields but not the length of a list, so a nameless entry left
  // in would fail here.
  expect(await prefetchMenuOverview(182)).toMatchObject({
    categories: [{ id: 1, items: [{ id: 3 }], children: [] }],
  });
});

test('shows the copy of the device until the server answers, but not an old one', async () => {
  answerRequests(() => ({ data: menu }));
  await prefetchMenuOverview(182);
  await jest.advanceTimersByTimeAsync(5000);
  queryClient.clear();

  // With the five seconds above, the copy is 29:05 minutes old and may be shown; two minutes later
  // it is past the limit of 30.
  jest.setSystemTime(Date.now() + 29 * MINUTE);
  answerRequests(refuseConnection);
  expect(await prefetchMenuOverview(182)).toMatchObject(menu);
  expect(getMenuOverviewFromCache(182)).toBeNull();

  jest.setSystemTime(Date.now() + 2 * MINUTE);
  expect(await getPersistedMenuOverview(182)).toBeNull();
  expect(await keyValueStore.get(copyEntry(182))).toBeNull();
});

test('keeps few copies on the device, and none for long', async () => {
  answerRequests(() => ({ data: menu }));
  const visit = async (id: number) => {
    await prefetchMenuOverview(id);
    // Outlasts the write delay of two seconds and sets the times apart, so menu 1 is the oldest
    // when the 21st is written.
    await jest.advanceTimersByTimeAsync(5000);
  };
  for (let id = 1; id <= 21; id++) await visit(id);
  expect(await keyValueStore.get(copyEntry(1))).toBeNull();
  expect(await keyValueStore.get(copyEntry(2))).not.toBeNull();
  jest.setSystemTime(Date.now() + 31 * MINUTE);
  // Old copies go when another is written, not when their time is up.
  await visit(22);
  expect(await keyValueStore.get(copyEntry(21))).toBeNull();
  expect(await keyValueStore.get(copyEntry(22))).not.toBeNull();
});

test('keeps what was ordered before apart for each user', async () => {
  const requests = answerRequests(() => ({ data: { items: [{ id: 1 }] } }));
  expect(await prefetchMenuBuyAgain(182)).toBeNull();
  useUserStore.getState().setUser({ id: 1 });
  await prefetchMenuBuyAgain(182);
  jest.setSystemTime(Date.now() + 179000);
  expect(getMenuBuyAgainFromCache('182')).toEqual({ items: [{ id: 1 }] });
  await prefetchMenuBuyAgain(182);
  // One request for three calls: without a user none is sent, and after 179 seconds the answer in
  // memory still serves.
  expect(requests.map(({ url }) => new URL(url).search)).toEqual([
    '?business_id=182&limit=30&per_page=30',
  ]);
  useUserStore.getState().setUser({ id: 2 });
  expect(getMenuBuyAgainFromCache(182)).toBeNull();
});
