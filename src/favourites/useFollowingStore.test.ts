/*
 * Tests the following store against a server whose answers come in a chosen order, since most of
 * its rules are about races. What is shown is the last list with the user's own changes laid over
 * it. The tests follow when a change outlives a list, when a list replaces it, and what is left
 * after a refusal, a lost answer or a new user. Each starts with an empty store and user 1.
 */
import { act } from '@testing-library/react-native';

import { Sender } from '@/core/api/sender';
import type { Business } from '@/core/records/business';
import { readBusiness } from '@/core/records/readBusiness';
import { useUserStore } from '@/core/session/useUserStore';

import { answerRequests, refuseConnection } from '../../testing/answerRequests';
import { isFavorite, useFollowingStore } from './useFollowingStore';

const store = () => useFollowingStore.getState();
const ids = () => store().following.map(({ id }) => id);
const signIn = (id: number) => useUserStore.getState().setUser({ id });
const toggle = (business: Business) => store().toggleFavorite(new Sender(), business);
const rows = (...list: number[]) => ({ data: { data: list.map((id) => ({ business_id: id })) } });

/** A server that answers when the test says so, in any order. */
function answerLater() {
  const waiting: { path: string; answer: (answer: object) => void }[] = [];
  answerRequests(
    ({ method, url }) =>
      new Promise((answer) => waiting.push({ path: `${method} ${new URL(url).pathname}`, answer })),
  );
  return async (path: string, answer: object) => {
    // Lets the store get as far as sending before its request is looked for. The wait at the end
    // lets it work through the answer.
    await act(async () => undefined);
    // The oldest request for a path is answered first, so two loads get their answers in the order
    // they were sent.
    const index = waiting.findIndex((request) => request.path === path);
    waiting.splice(index, 1)[0]!.answer(answer);
    await act(async () => undefined);
  };
}

const LIST = 'GET /api/user/favorites';
const ADD = 'POST /api/user/favorites';

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The store empties only when the user's key changes. After a test that ended with user 1,
  // signing in as 1 alone would leave its favourites there.
  useUserStore.getState().setUser({});
  signIn(1);
});

test('each user sees their own favourites, however late an answer comes', async () => {
  const answer = answerLater();
  void store().loadFollowing();
  signIn(2);
  void store().loadFollowing();
  // This answers the load of user 1, and is dropped because user 2 is signed in by now.
  await answer(LIST, rows(10));
  expect(ids()).toEqual([]);
  // The id of the business wins over that of the row: 20 and 21, not 1 and 2. The last two rows
  // name no business and are left out.
  await answer(LIST, {
    data: [{ id: 1, business: { id: 20 } }, { id: 2, business_id: 21 }, {}, null],
  });
  expect(ids()).toEqual([20, 21]);
  signIn(3);
  expect(ids()).toEqual([]);
});

test.each([
  [403, [12, 20]],
  [200, [5, 12, 20]],
])(
  'a list that arrives while a business is being added, which ends with %d',
  async (status, left) => {
    const answer = answerLater();
    const added = toggle(readBusiness({ id: 5 }));
    void store().loadFollowing();
    expect(ids()).toEqual([5]);
    await answer(LIST, rows(12, 20));
    // The change is still pending, so the list doesn't replace it, and 5 stays in front.
    expect(ids()).toEqual([5, 12, 20]);
    await answer(ADD, { status });
    // After a refusal the store asks for the list again, and the toggle ends only when that is
    // answered.
    if (status === 403) await answer(LIST, rows(12, 20));
    expect([await added, ids()]).toEqual([status === 200, left]);
  },
);

test('a list that was asked for before a change doesn’t undo it; one asked for later counts', async () => {
  const answer = answerLater();
  void store().loadFollowing();
  void toggle(readBusiness({ id: 5 }));
  await answer(ADD, {});
  await answer(LIST, rows(12));
  // The change was not yet there when this list was asked for, so it is kept on top.
  expect(ids()).toEqual([5, 12]);
  void store().loadFollowing();
  await answer(LIST, rows(12));
  // This load began after the change was settled, so its list has the last word: 5 is gone.
  expect(ids()).toEqual([12]);
});

test('a business that can’t be removed returns to its place, and a failed load leaves all', async () => {
  const answer = answerLater();
  void store().loadFollowing();
  await answer(LIST, rows(7, 8, 9));
  void toggle(readBusiness({ id: '8' }));
  // The removal shows before any answer. The second press finds it pending and gives false; the
  // text '8' and the number 8 are the same business.
  expect([ids(), await toggle(readBusiness({ id: 8 }))]).toEqual([[7, 9], false]);
  await answer('DELETE /api/user/favorites/8', { status: 403 });
  await answer(LIST, rows(7, 8, 9));
  expect(ids()).toEqual([7, 8, 9]);
  void store().loadFollowing();
  await answer(LIST, { status: 500 });
  // A failed load only sets the flag and keeps the former list.
  expect([ids(), store().failed]).toEqual([[7, 8, 9], true]);
});

test('a change whose answer gets lost is as the server’s list says', async () => {
  let isOnline = true;
  answerRequests(({ method }) => {
    if (method === 'GET') return isOnline ? rows(5) : refuseConnection();
    return refuseConnection();
  });
  // The POST gets no answer, but the list loaded after it holds 5, so it counts as added. For 6
  // the same list says no.
  expect([await toggle(readBusiness({ id: 5 })), ids()]).toEqual([true, [5]]);
  expect([await toggle(readBusiness({ id: 6 })), ids()]).toEqual([false, [5]]);
  isOnline = false;
  // 5 is saved, so this is a removal. The list can't be loaded either: the former state returns,
  // and the result is undefined.
  expect([await toggle(readBusiness({ id: 5 })), ids()]).toEqual([undefined, [5]]);
});

test('a business that is a favourite already counts as added, however the server says so', async () => {
  answerRequests(({ method }) => (method === 'GET' ? rows(5) : { status: 409 }));
  expect([await toggle(readBusiness({ id: 5 })), ids()]).toEqual([true, [5]]);
});

test('a heart that only its record fills is emptied by a press', async () => {
  const answer = answerLater();
  const business = readBusiness({ id: 5, is_saved: 'TRUE' });
  // With no list and no change known, the record's own flag decides.
  expect(isFavorite(store(), business)).toBe(true);
  expect(isFavorite(store(), readBusiness({ id: 6, saved: 'yes' }))).toBe(false);
  void toggle(business);
  await answer('DELETE /api/user/favorites/5', {});
  expect(isFavorite(store(), business)).toBe(false);
  void store().loadFollowing();
  await answer(LIST, rows());
  // The empty list is still a list, so it outweighs the flag in the record, which still says
  // saved.
  expect(isFavorite(store(), business)).toBe(false);
});
