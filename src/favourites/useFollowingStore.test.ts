import { getData, type BackendResponse } from '@/core/api/http';
import { saveSession } from '@/core/session/sessionToken';
import { useUserStore } from '@/core/session/useUserStore';

import { useFollowingStore } from './useFollowingStore';

jest.mock('@/core/api/http', () => ({ getData: jest.fn() }));

const ids = () => useFollowingStore.getState().following.map(({ id }) => id);
const reply = (...data: unknown[]): BackendResponse => ({
  status: 200,
  headers: {},
  data: { data },
});

async function signIn(id: number) {
  await saveSession(`token ${id}`);
  useUserStore.getState().setUser({ id });
}

test('each user sees their own favourites, however late an answer comes', async () => {
  let answerFirst = (_reply: BackendResponse) => {};
  jest
    .mocked(getData)
    .mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)))
    .mockResolvedValueOnce(reply({ id: 1, business: { id: 20 } }, { id: 2, business_id: 21 }, {}));
  const { loadFollowing } = useFollowingStore.getState();

  await signIn(1);
  const first = loadFollowing();
  await signIn(2);
  await loadFollowing();
  expect(ids()).toEqual([20, 21]);

  answerFirst(reply({ business_id: 10 }));
  await first;
  expect(ids()).toEqual([20, 21]);

  await signIn(3);
  expect(ids()).toEqual([]);
});
