/** @jest-environment node */
import { mkdtemp, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Backend, startBackend } from './server';
import { ask, createClient } from './testClient';

const SILVER = '+9647500000002';
/**
 * Has no account at the start, so a test has to register it first.
 */
const NOBODY = '+9647500000777';
const MINUTE = 60_000;

let backend: Backend;

// Each test gets a backend with a state of its own, on any free port, so nothing one test changes
// reaches the next.
beforeEach(async () => {
  backend = await startBackend({ port: 0 });
});

// The clock goes back as well, or the time set by `passTime` would stay for the following tests.
afterEach(async () => {
  jest.restoreAllMocks();
  await backend.close();
});

/**
 * Takes a function because `backend` is still unset here and is replaced before each test.
 */
const { send, signIn } = createClient(() => backend);

/**
 * Moves the clock forward and stops it there. The backend runs in this same process, so it sees
 * the new time too. Further calls add up, since `Date.now` then already gives the moved time;
 * timers are not touched.
 */
function passTime(milliseconds: number) {
  const now = Date.now() + milliseconds;
  jest.spyOn(Date, 'now').mockReturnValue(now);
}

test('a new number registers with its code, once, and can delete the account', async () => {
  const form = { phone: NOBODY, vcode: '123456', name: 'Dilan', fname: 'Omar', gender: 0 };
  const register = (more: object) => send('POST', '/api/user/register', { ...form, ...more });

  // The same form is refused here and accepted further down; the code counts only after
  // `/user/auth` has been asked.
  expect(await register({ password: 'long enough' })).toMatchObject({ status: 422 });
  expect(await send('POST', '/api/user/auth', { phone: NOBODY })).toMatchObject({
    step: 'register',
  });
  // With two bad fields the message is that of the first, and `toEqual` makes sure no other field
  // is blamed. The code outlives this failed attempt, as the next registration uses it again.
  expect(await register({ fname: ' ', password: 'short' })).toEqual({
    status: 422,
    message: 'لطفا نام خانوادگی خود را بررسی کنید',
    errors: {
      fname: ['لطفا نام خانوادگی خود را بررسی کنید'],
      password: ['لطفا رمز عبور خود را بررسی کنید'],
    },
  });

  const { token } = await register({ password: 'long enough' });
  expect(await send('GET', '/api/user/userinfo', undefined, token)).toMatchObject({
    phone: NOBODY,
    name: 'Dilan',
    gender: 0,
  });
  expect(await register({ password: 'long enough' })).toMatchObject({ status: 422 });

  await send('DELETE', '/api/user/userinfo', undefined, token);
  expect(await send('GET', '/api/user/userinfo', undefined, token)).toMatchObject({ status: 401 });
});

test('a second code has to wait, but never as long as the resend button of the app', async () => {
  const askForCode = () => send('POST', '/api/user/lostpassvcode', { phone: SILVER });
  expect(await askForCode()).toMatchObject({ status: 200 });
  expect(await askForCode()).toMatchObject({ status: 429, time: 20 });
  // That is 90,000 ms after the refused request.
  passTime(1.5 * MINUTE);
  expect(await askForCode()).toMatchObject({ status: 200 });
});

test('five wrong passwords block for ten minutes, and a recovered password lifts the block', async () => {
  const tryPassword = (password: string) =>
    send('POST', '/api/user/verifypass', { phone: SILVER, password });
  const blocked = { message: 'شما به مدت 10 دقیقه مسدود شده اید. لطفاً دوباره تلاش کنید.' };

  // Counts from 1 to 4, so four attempts get the plain message and the fifth, below, is the one
  // that blocks.
  for (let count = 1; count < 5; count += 1) {
    expect(await tryPassword('wrong')).toMatchObject({ message: 'لطفا رمز عبور را بررسی کنید' });
  }
  expect(await tryPassword('wrong')).toMatchObject(blocked);
  // This is the right password: during a block it helps no more than a wrong one.
  expect(await tryPassword('ziruzi123')).toMatchObject(blocked);

  await send('POST', '/api/user/lostpassvcode', { phone: SILVER });
  const change = { phone: SILVER, vcode: '123456', password: 'another one' };
  expect(await send('POST', '/api/user/changepassword', change)).toMatchObject({
    token: expect.any(String),
  });
  // No time has passed since the block, so only the changed password can have lifted it.
  expect(await tryPassword('another one')).toMatchObject({ status: 200 });

  for (let count = 1; count <= 5; count += 1) await tryPassword('wrong');
  // The clock may now stand exactly at the end of the block, which has to be over at that very
  // millisecond.
  passTime(10 * MINUTE);
  expect(await tryPassword('another one')).toMatchObject({ status: 200 });
});

test('after a sign-out nothing is answered, so the device has to be forgotten before', async () => {
  const token = await signIn(SILVER);
  const device = { token: 'phone' };
  await send('POST', '/api/user/push-token', device, token);
  await send('POST', '/api/user/logout', {}, token);
  expect(await send('GET', '/api/user/userinfo', undefined, token)).toMatchObject({ status: 401 });
  // Comes too late: its token ended with the sign-out, so the device is still there in the count
  // below.
  await send('DELETE', '/api/user/push-token', device, token);
  expect(backend.state.devices.size).toBe(1);
});

test('orders under way move on with time, and those that wait for somebody do not', async () => {
  const customer = await signIn(SILVER);
  const owner = await signIn('+9647500000004');
  const statuses = async (path: string, token: string) => {
    // `send` puts a bare array under `list`, while other answers carry their orders in `data`;
    // this takes either.
    const { list, data = list } = await send('GET', path, undefined, token);
    return Object.fromEntries(
      data.map((order: { id: number; status: string }) => [order.id, order.status]),
    );
  };

  expect(await statuses('/api/user/menu-orders', customer)).toMatchObject({ 50231: 'pending' });
  // One jump of an hour, with no request in between, has to bring the order through all its steps.
  passTime(60 * MINUTE);
  expect(await statuses('/api/user/menu-orders', customer)).toMatchObject({ 50231: 'delivered' });
  expect(await statuses('/api/panel/business/menu/orders', owner)).toMatchObject({
    50234: 'admin_confirmed',
  });
});

test('a fault meets its own path as often as it should, and the log keeps no password', async () => {
  const token = await signIn(SILVER);
  // Uses `ask`, since `send` would fail to parse the HTML and doesn't tell the content type.
  const settings = () => ask('GET', `${backend.url}/api/settings`);

  // Paths of faults leave out `/api`. With `times: 1` the first request gets the page and the
  // second the real answer.
  await send('POST', '/control/faults', { path: '/sett*', kind: 'html', times: 1 });
  expect((await settings()).type).toBe('text/html');
  expect((await settings()).type).toBe('application/json');

  // A bare `*` must not touch the geocoder. The first search meets the geocoder's own fault and
  // the second succeeds, though the `*` fault is still unused; the settings request then takes it.
  backend.faults.add({ path: '*', kind: 'fail', times: 1 });
  backend.faults.add({ path: '/geocoder/*', kind: 'fail', times: 1 });
  const search = () => ask('GET', `${backend.url}/geocoder/search?q=Erbil`);
  expect([(await search()).status, (await search()).status]).toEqual([500, 200]);
  expect((await settings()).status).toBe(500);

  // Every third request is hit, but just once: the third fails, and the sixth passes because
  // `times` is used up.
  backend.faults.add({ path: '/settings', kind: 'fail', every: 3, times: 1 });
  const statuses = [];
  for (let count = 0; count < 6; count += 1) statuses.push((await settings()).status);
  expect(statuses).toEqual([200, 200, 500, 200, 200, 200]);

  backend.faults.add({ path: '/user/userinfo', kind: 'fail', status: 503 });
  // With `ms` given, even 0, the connection is cut after the wait; without it the request would
  // stay open and this test would hang.
  backend.faults.add({ path: '/settings', kind: 'silent', ms: 0 });
  await expect(settings()).rejects.toThrow();
  expect(await send('GET', '/api/user/userinfo', undefined, token)).toMatchObject({ status: 503 });

  // A lost answer is cut off only after the request has been carried out, so the client sees a
  // failure and yet the business is followed.
  backend.faults.add({ path: '/user/businesses/101/follow', kind: 'lost' });
  await expect(send('POST', '/api/user/businesses/101/follow', {}, token)).rejects.toThrow();
  expect(
    await send('GET', '/api/user/businesses/101/follow-status', undefined, token),
  ).toMatchObject({ following: true });
  // The kind is misspelt on purpose: an unknown one is refused instead of being stored as a fault
  // that does nothing expected.
  expect(await send('POST', '/control/faults', { path: '/x', kind: 'slwo' })).toMatchObject({
    status: 422,
  });

  // The first entry is the sign-in, which carried the password in its body. Requests to `/control`
  // are not logged.
  expect(backend.requests[0]).toMatchObject({
    method: 'POST',
    path: '/user/verifypass',
    hasAuthorization: false,
  });
  expect(JSON.stringify(backend.requests)).not.toContain('ziruzi123');
});

test('a long answer comes packed, and not again to whoever has it', async () => {
  const list = `${backend.url}/api/main/business-list`;
  const whole = await ask('GET', list);
  const packed = await ask('GET', list, '', { 'Accept-Encoding': 'gzip' });
  expect(packed.headers['content-encoding']).toBe('gzip');
  // The packed bytes are read as text here, so their length is only approximate; a third leaves
  // ample room.
  expect(packed.text.length).toBeLessThan(whole.text.length / 3);
  const again = await ask('GET', list, '', { 'If-None-Match': whole.headers.etag! });
  expect(again).toMatchObject({ status: 304, text: '' });
  // Another page has another text and so another tag, and the old one must not lead to a 304.
  const other = await ask('GET', `${list}?page=2`, '', { 'If-None-Match': whole.headers.etag! });
  expect(other.status).toBe(200);
  // Phones set their idea of the time by each of them.
  for (const { headers } of [whole, packed, again]) {
    expect(Math.abs(Date.parse(headers.date!) - Date.now())).toBeLessThan(60_000);
  }
});

test('an icon comes in its colour, and nothing else gets into the drawing', async () => {
  const icon = (name: string) => ask('GET', `${backend.url}/icons/${name}`);
  // `%23` stands for `#`, which would otherwise start the fragment of the URL and never be sent.
  const { text: drawing } = await icon('solar:arrow-left-linear.svg?color=%236252A3');
  expect(drawing).toContain('stroke="#6252A3"');
  // In turn: markup in place of a colour, an unknown icon, a name that every plain object
  // inherits, and a slash that appears only once the path is decoded.
  for (const name of [
    'solar:arrow-left-linear.svg?color=%22%3E%3Cscript%3E',
    'solar:no-such-icon.svg',
    'solar:constructor.svg',
    '..%2Fsolar:arrow-left-linear.svg',
  ]) {
    expect((await icon(name)).status).toBe(404);
  }
});

test('the web app answers for its screens, but not for missing files', async () => {
  const webRoot = await mkdtemp(join(tmpdir(), 'web-'));
  await writeFile(join(webRoot, 'index.html'), 'the app');
  // Runs beside the backend of `beforeEach`; `afterEach` doesn't know it, so it is closed here
  // even when an expectation fails.
  const withApp = await startBackend({ port: 0, webRoot });
  try {
    // Neither path exists in the folder. The screen gets `index.html`, while the missing script
    // gets a 404 rather than a page in its place.
    expect(await ask('GET', `${withApp.url}/some/screen`)).toMatchObject({ text: 'the app' });
    expect(await ask('GET', `${withApp.url}/missing.js`)).toMatchObject({ status: 404 });
  } finally {
    await withApp.close();
  }
});
