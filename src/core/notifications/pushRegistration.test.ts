/*
 * Runs the registration of a device through sign-ins, sign-outs and failures, against a doubled
 * notification device and answered requests. Each test compares two records: what the device was
 * asked, in order, and what was sent to the backend with which session. The registration module
 * keeps its state between tests, so the shared hooks reset the device and end leftover work. Time
 * is faked, and moves only when a test waits.
 */
import { answerRequests, neverAnswer } from '../../../testing/answerRequests';
import { saveSession } from '@/core/session/sessionToken';
import { formerMessages } from '@/core/session/signOutCleanup';
import { keyValueStore } from '@/platform/keyValueStore';
import type { NotificationsDouble } from '../../../testing/notificationsDouble';
import { settings } from '@/platform/settings';

import { NOTIFICATION_CHANNELS } from './channels';
import { finishSignOuts, forgetDevice, syncPushToken } from './pushRegistration';

const { device, asked, deviceNotifications } = jest.requireMock<NotificationsDouble>(
  '@/platform/notifications',
);
/**
 * Tests pass copies of this wish, so a registration has to be recognised by its contents and not
 * by the object.
 */
const sara = { userKey: '1', language: 'ku' as const, onPushToken: () => undefined };

let warn: jest.SpyInstance;
beforeEach(() => {
  jest.useFakeTimers();
  warn = jest.spyOn(console, 'warn').mockImplementation();
  settings.pushProjectId = 'project';
  device.isPhysical = true;
  device.permission = 'granted';
  asked.length = 0;
});
// The wish, the running work and the last registration live in the module. Without this, a later
// test could find its registration already made and send nothing.
afterEach(() => syncPushToken(null));

/** As a sign-out does. */
async function leave() {
  // The mark has to be set first: without it, forgetDevice takes it that no messages are left to
  // end and sends no DELETE.
  await formerMessages.set('yes');
  return forgetDevice('secret');
}

/**
 * The async form also lets promises settle between timers, which the chains of awaits in a
 * registration need.
 */
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const namesOf = (requests: ReturnType<typeof answerRequests>) =>
  requests.map(
    ({ method, url, authorization }) => `${method} ${url.split('/').at(-1)}, ${authorization}`,
  );

/** What the device is asked for a registration. */
const REGISTERED = ['permission', ...NOTIFICATION_CHANNELS.map(() => 'channel'), 'push token'];

/** Nothing reads the former user's name and address any more. */
const ENDED = ['DELETE push-token, Bearer secret', 'POST logout, Bearer secret'];

// Two equal wishes in a row give one POST, as the second ends the first. After the sign-out the
// same user, token and language are sent again, because forgetDevice empties what was registered
// last.
test('whoever signs out and in again is registered again', async () => {
  await saveSession('secret');
  const requests = answerRequests(() => ({}));
  syncPushToken(sara);
  syncPushToken({ ...sara });
  await wait(100);
  await leave();
  syncPushToken({ ...sara });
  await wait(100);
  expect(namesOf(requests)).toEqual([
    'POST push-token, Bearer secret',
    ...ENDED,
    'POST push-token, Bearer secret',
  ]);
  expect(asked).not.toContainEqual({ what: 'stop push' });
});

test.each(['is not told', 'refuses the session'])(
  'when the backend %s, the device gives up its address before anybody else is registered',
  async (answer) => {
    await saveSession('secret');
    // Both answers count as not deleted, so in either case it falls to the device to stop the
    // messages.
    const status = answer === 'is not told' ? 500 : 401;
    const requests = answerRequests(({ method }) => (method === 'DELETE' ? { status } : {}));
    syncPushToken(sara);
    await wait(100);
    const stopPush = jest.spyOn(deviceNotifications, 'stopPush');
    // Two failures are needed: one for the sign-out, one for the sign-in of the next user. The
    // third call reaches the double again.
    stopPush.mockRejectedValueOnce({ code: 'E' }).mockRejectedValueOnce({ code: 'E' });
    await leave();

    // Until it can, messages for her may still come.
    await saveSession('other');
    requests.length = 0;
    syncPushToken({ ...sara, userKey: '2' });
    await wait(100);
    // The second failure rejects before the registration begins, so user 2 isn't registered yet.
    expect(requests).toEqual([]);
    asked.length = 0;
    // The first call stops the messages and then registers the latest wish, user 2. It also
    // removes the mark, so the second call adds nothing to either list.
    await finishSignOuts();
    await finishSignOuts();
    expect(asked.map(({ what }) => what)).toEqual(['stop push', 'clear', ...REGISTERED]);
    expect(namesOf(requests)).toEqual(['POST push-token, Bearer other']);
  },
);

// No session token is at hand here, so the backend can't be asked and the device gives up its
// address instead.
test('what a sign-out left to do is done at the next start', async () => {
  await keyValueStore.set('push_token', 'address');
  await formerMessages.set('yes');
  await syncPushToken(null);
  expect(asked.map(({ what }) => what)).toEqual(['stop push', 'clear']);
  await syncPushToken(null);
  expect(asked).toHaveLength(2);
});

test('a permission question that is still open does not hold up the sign-out', async () => {
  await saveSession('secret');
  // Without a stored address there would be nothing to delete, and the DELETE would be missing
  // from the requests.
  await keyValueStore.set('push_token', 'address');
  const requests = answerRequests(() => ({}));
  let allow = (_permission: string) => {};
  device.permission = new Promise<string>((resolve) => (allow = resolve));
  syncPushToken(sara);
  await wait(100);
  // Not awaited, so that a sign-out that hangs fails at the expectation below.
  void leave();
  await wait(100);
  expect(namesOf(requests)).toEqual(ENDED);
  allow('granted');
  await wait(100);
  // The permission comes too late: its wish was superseded, so no POST follows the two requests of
  // the sign-out.
  expect(requests).toHaveLength(2);
});

test('a push service that never answers does not hold up the sign-out for good', async () => {
  await saveSession('secret');
  await keyValueStore.set('push_token', 'address');
  const requests = answerRequests(() => ({}));
  const getPushToken = jest.spyOn(deviceNotifications, 'getPushToken');
  getPushToken.mockImplementationOnce(neverAnswer);
  syncPushToken(sara);
  await wait(100);
  void leave();
  await wait(60000);
  expect(namesOf(requests)).toEqual(ENDED);
});

test('a refused registration is tried three times, and no log holds the push token', async () => {
  await saveSession('secret');
  const times: number[] = [];
  const begin = Date.now();
  answerRequests(() => {
    times.push(Date.now() - begin);
    return { status: 500, data: { message: `No such token: ${device.pushToken}` } };
  });
  syncPushToken(sara);
  await wait(60000);
  // The pause grows with each try: 1200 ms after the first, 2400 ms after the second, which makes
  // 3600.
  expect(times).toEqual([0, 1200, 3600]);
  expect(warn).toHaveBeenCalledWith('Push token sync failed:', 500);
  // The backend's reply repeats the token, so logging its message would fail here; only the status
  // is logged.
  expect(JSON.stringify(warn.mock.calls)).not.toContain(device.pushToken);
});

// A denied permission costs one question to the device. A demonstration token counts as no token,
// so after three tries the registration stops before it asks the device anything.
test.each([
  ['without permission', 'secret', 'denied', 1],
  ['in a demonstration', 'demo-token-1', 'granted', 0],
])('nothing is registered %s', async (_case, token, permission, questions) => {
  await saveSession(token);
  device.permission = permission;
  const requests = answerRequests(() => ({}));
  syncPushToken(sara);
  await wait(60000);
  expect(requests).toEqual([]);
  expect(asked).toHaveLength(questions);
});
