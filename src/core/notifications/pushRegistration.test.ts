import { answerRequests, neverAnswer, refuseConnection } from '../../../testing/answerRequests';
import { saveSession } from '@/core/session/sessionToken';
import { keyValueStore } from '@/platform/keyValueStore';
import type { NotificationsDouble } from '@/platform/notificationsDouble';
import { settings } from '@/platform/settings';

import { forgetDevice, syncPushToken } from './pushRegistration';

const { device, asked, deviceNotifications } = jest.requireMock<NotificationsDouble>(
  '@/platform/notifications',
);
const sara = { userKey: '1', language: 'ku' as const, onPushToken: () => undefined };

let warn: jest.SpyInstance;
beforeEach(() => {
  jest.useFakeTimers();
  warn = jest.spyOn(console, 'warn').mockImplementation();
  settings.pushProjectId = 'project';
  device.isPhysical = true;
  asked.length = 0;
});
afterEach(() => syncPushToken(null));

const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const namesOf = (requests: ReturnType<typeof answerRequests>) =>
  requests.map(({ method, authorization }) => `${method} ${authorization}`);

test('whoever signs out and in again is registered again', async () => {
  await saveSession('secret');
  const requests = answerRequests(() => ({}));
  syncPushToken(sara);
  syncPushToken({ ...sara });
  await wait(100);
  forgetDevice('secret');
  syncPushToken({ ...sara });
  await wait(100);
  expect(namesOf(requests)).toEqual([
    'POST Bearer secret',
    'DELETE Bearer secret',
    'POST Bearer secret',
  ]);
  expect(asked).not.toContainEqual({ what: 'stop push' });
});

test('a device that the backend could not forget stops the messages itself', async () => {
  await saveSession('secret');
  answerRequests(({ method }) => ({ status: method === 'DELETE' ? 500 : 200 }));
  syncPushToken(sara);
  await wait(100);
  await forgetDevice('secret');
  expect(asked.at(-1)).toEqual({ what: 'stop push' });
});

test('messages that a sign-out without a network could not end are ended later', async () => {
  await saveSession('secret');
  answerRequests(({ method }) => (method === 'DELETE' ? refuseConnection() : {}));
  syncPushToken(sara);
  await wait(100);
  const stopPush = jest.spyOn(deviceNotifications, 'stopPush').mockRejectedValueOnce({ code: 'E' });
  await forgetDevice('secret');
  await syncPushToken(null);
  await syncPushToken(null);
  expect(stopPush).toHaveBeenCalledTimes(2);
});

test('a push service that never answers does not hold up the sign-out for good', async () => {
  await saveSession('secret');
  await keyValueStore.set('push_token', 'address');
  const requests = answerRequests(() => ({}));
  const getPushToken = jest.spyOn(deviceNotifications, 'getPushToken');
  getPushToken.mockImplementationOnce(neverAnswer);
  syncPushToken(sara);
  await wait(100);
  forgetDevice('secret');
  await wait(60000);
  expect(namesOf(requests)).toEqual(['DELETE Bearer secret']);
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
  expect(times).toEqual([0, 1200, 3600]);
  expect(warn).toHaveBeenCalledWith('Push token sync failed:', 500);
  expect(JSON.stringify(warn.mock.calls)).not.toContain(device.pushToken);
});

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
