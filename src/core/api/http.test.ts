/*
 * Runs requests against stubbed answers and checks both sides: what goes out, such as address,
 * token and caching headers, and what comes back as data, clock time or error. `requestsOf` serves
 * the tests that look only at outgoing requests; the others set their own answers. A session saved
 * in a test has to come before the requests that should carry it, since the token is read anew for
 * each one.
 */
import { answerRequests } from '../../../testing/answerRequests';
import { saveSession } from '../session/sessionToken';
import { baseURL } from './backendAddresses';
import { apiPath, BackendError, getData, postAuthenticatedJson } from './http';
import { fetchBusinessMenuCategoryItems } from './menuApi';
import { extractPendingFeedbackOrders } from './orderApi';
import { serverNow } from './serverClock';

test('without a token, a request goes out without an Authorization header', async () => {
  // `addParams` drops the null, so no `a=null` reaches the server.
  const [request] = await requestsOf(() => getData('/x', { a: null, b: 1 }));
  expect(request).toEqual({ method: 'GET', url: `${baseURL}/x?b=1` });
});

test('the token goes to the backend alone', async () => {
  await saveSession('secret');
  const requests = await requestsOf(async () => {
    await getData('/x');
    await getData(`${baseURL}/x`);
    await getData('/x', undefined, { auth: false });
    await getData('https://elsewhere.example/x');
    // Without a scheme this is still a whole address. Joined to `baseURL` instead, it would count
    // as the backend's and carry the token.
    await getData('//elsewhere.example/x');
  });
  expect(requests.map((request) => request.authorization)).toEqual([
    'Bearer secret',
    'Bearer secret',
    undefined,
    undefined,
    undefined,
  ]);
});

test('the device keeps no answer that is only for somebody, or tells where they live', async () => {
  await saveSession('secret');
  const requests = await requestsOf(async () => {
    await getData('/menu/1/items', undefined, { auth: false });
    await getData('/user/addresses');
    await getData('https://elsewhere.example/reverse?lat=36.1912');
  });
  // The first goes to the backend without a token, so its answer may be kept. The last has no
  // token either, but another server is asked.
  expect(requests.map(({ caching }) => caching)).toEqual([undefined, 'no-store', 'no-store']);
});

test("only the backend's own answers tell its time", async () => {
  const tomorrow = Date.now() + 24 * 3600000;
  const ask = (data: unknown) => {
    answerRequests(() => ({ data, time: tomorrow }));
    return getData('/settings');
  };
  // The page has to come first: once the JSON answer has moved the clock a day ahead, this check
  // could no longer pass.
  await ask('<!doctype html>');
  expect(serverNow()).toBeLessThan(tomorrow - 3600000);
  await ask({});
  expect(serverNow()).toBeGreaterThan(tomorrow - 3600000);
});

test('a change says that it is JSON, also without a body', async () => {
  const requests = await requestsOf(async () => {
    await getData('/x');
    await postAuthenticatedJson('/x', undefined);
    await postAuthenticatedJson('/x', new FormData());
  });
  // A form gets no type here, since the device adds it together with the boundary.
  expect(requests.map(({ type }) => type)).toEqual([undefined, 'application/json', undefined]);
});

test('an extra header replaces one of the same name', async () => {
  await saveSession('secret');
  const headers = { Authorization: 'Bearer other' };
  const [request] = await requestsOf(() => postAuthenticatedJson('/x', {}, headers));
  expect(request!.authorization).toBe('Bearer other');
});

test('a value stays in its segment of the path', () => {
  // The encoded slash keeps `../user` in one segment. Dots alone would survive encoding, so `..`
  // becomes `-`.
  expect(apiPath`/menu/${'../user'}/items/${7}`).toBe('/menu/..%2Fuser/items/7');
  expect(apiPath`/user/notifications/${'..'}/read`).toBe('/user/notifications/-/read');
});

test.each([
  ['that marks its answers', true],
  ['that sends everything each time', false],
])('what a server %s says again stays the same record', async (_kind, marks) => {
  let id = 1;
  const requests = answerRequests((request) => {
    const etag = marks ? `"${id}"` : undefined;
    return etag && request.etag === etag ? { status: 304, etag } : { data: { id }, etag };
  });
  // `_ts` can differ with each poll, but it is cut from the key under which the last answer is
  // found.
  const poll = () => getData(`/polled/${marks}`, { _ts: Date.now() });
  const first = await poll();
  const second = await poll();
  expect(second).toMatchObject({ status: 200, data: { id: 1 } });
  // `toBe` asks for the very same object, not an equal one, also when the server has sent
  // everything again.
  expect(second.data).toBe(first.data);
  id = 2;
  expect((await poll()).data).toEqual({ id });
  // The third poll still sends "1", the mark of the last answer it knows; the server is at "2" by
  // then and replies in full.
  expect(requests.map(({ etag }) => etag)).toEqual(
    marks ? [undefined, '"1"', '"1"'] : [undefined, undefined, undefined],
  );

  // The token is part of the key too, so another session finds no earlier answer and sends no
  // mark.
  await saveSession('of somebody else');
  expect((await poll()).data).toEqual({ id });
  expect(requests[3]!.etag).toBeUndefined();
});

test('a failure shows the reply, and nothing of the request', async () => {
  await saveSession('secret');
  answerRequests(() => ({ status: 422, data: { message: 'No' } }));
  const error = await getData('/x').catch((failure: unknown) => failure);
  expect(error).toBeInstanceOf(BackendError);
  expect(error).toMatchObject({ response: { status: 422, data: { message: 'No' } } });
  expect(JSON.stringify(error)).not.toContain('secret');
});

// `success` counts only at the top of an object: false and 0 refuse, null doesn't, and a list
// isn't searched.
test.each([
  [{ success: false, data: null }, true],
  [{ success: 0, message: 'No' }, true],
  [{ success: true, data: null }, false],
  [{ success: null }, false],
  [[{ success: false }], false],
])('%j with status 200 is a refusal: %p', async (data, isRefusal) => {
  answerRequests(() => ({ data }));
  const refusal = await getData('/x').then(
    () => undefined,
    (error: BackendError) => error.refusal,
  );
  expect(refusal).toEqual(isRefusal ? data : undefined);
});

test.each([
  [null, { category_id: 9 }, 'category_id=9'],
  ['', {}, undefined],
  [7, { category_id: 9 }, 'category_id=7'],
])('a menu page of category %p with %p asks for %p', async (category, extra, query) => {
  const [request] = await requestsOf(() =>
    fetchBusinessMenuCategoryItems(1, category, 1, 24, extra),
  );
  // The pattern would also match an empty `category_id=`, so undefined means that the parameter is
  // missing altogether.
  expect(request!.url.match(/category_id=\w*/)?.[0]).toBe(query);
});

test('an order that waits for a rating in several places counts once', () => {
  // Order 5 comes once as `id` and once as `order_id`; the first record stays.
  const reply = { data: [{ id: 5 }], orders: [{ order_id: 5 }, { menu_order_id: 8 }] };
  expect(extractPendingFeedbackOrders(reply)).toEqual([{ id: 5 }, { menu_order_id: 8 }]);
});

async function requestsOf(act: () => Promise<unknown>) {
  // The answers must be in place before `act` runs. The list is empty at first and fills as
  // requests go out.
  const requests = answerRequests(() => ({ data: { data: [] } }));
  await act();
  return requests;
}
