/*
 * Runs the upload path against a stored queue, a pretend phone and answered requests: fixes become
 * points, wait in the queue and leave it in batches of up to 200. The tests compare what was sent,
 * what is left and whether the phone still tracks. The session, the queue and the tracking are set
 * up anew before each test, because they live in modules and storage that the tests share.
 */
import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { saveSession } from '@/core/session/sessionToken';
import { keyValueStore } from '@/platform/keyValueStore';
import type { PositionFix } from '@/platform/position';

import { startDriverBackgroundTracking } from './backgroundTracking';
import { DRIVER_LOCATION_QUEUE_KEY } from './locationQueue';
import {
  enqueueLocations,
  flushLocationQueue,
  forgetDriver,
  receiveLocations,
  syncDriverBackgroundTracking,
} from './locationUpload';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. The functions below read this object when they are called, not when the
 * factory runs.
 */
const mockPhone = { tracks: false };
jest.mock('@/platform/backgroundLocation', () => ({
  offersBackgroundLocation: true,
  // With the permission for the foreground alone, tracking still starts.
  mayLocateInBackground: async () => false,
  isLocationTaskRunning: async () => mockPhone.tracks,
  startLocationTask: async () => void (mockPhone.tracks = true),
  stopLocationTask: async () => void (mockPhone.tracks = false),
}));
jest.mock('@/platform/location', () => ({
  mayLocate: async () => true,
  mayLocateExactly: async () => true,
}));

const fixAt = (latitude: number, more = {}): PositionFix => ({
  latitude,
  longitude: 44.3661,
  accuracy: null,
  speed: null,
  heading: null,
  timestamp: 1e12,
  ...more,
});

/** Each point is told from the others by its latitude. */
const pointsAt = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => fixAt((from + index) / 1000));
/**
 * Undoes the division in `pointsAt`; rounding takes away what floating point adds, so points
 * compare as whole numbers.
 */
const placesOf = (points: unknown) =>
  (points as { lat: number }[]).map(({ lat }) => Math.round(lat * 1000));
const readQueue = async () =>
  placesOf(JSON.parse((await keyValueStore.get(DRIVER_LOCATION_QUEUE_KEY)) ?? '[]'));

/** Answers each batch in turn with a status or a body, and gives what was sent. */
function answerBatches(...answers: (number | object | string)[]) {
  const requests = answerRequests(() => {
    // The last answer stays for all further requests: `[{}, 500]` takes the first batch and fails
    // each one after it.
    const answer = answers.length > 1 ? answers.shift() : answers[0];
    return typeof answer === 'number' ? { status: answer } : { data: answer };
  });
  return () =>
    requests.map(({ authorization, body }) => ({
      from: authorization?.replace('Bearer ', ''),
      places: placesOf((body as { points: object[] }).points),
    }));
}
const sizesOf = (batches: { places: number[] }[]) => batches.map(({ places }) => places.length);

// Starting the tracking also stores the marker without which `receiveLocations` drops what it is
// given.
beforeEach(async () => {
  await keyValueStore.remove(DRIVER_LOCATION_QUEUE_KEY);
  await saveSession('rebwar');
  await startDriverBackgroundTracking();
});

test('a point holds what the phone knows, and nothing else', async () => {
  // The accuracy is rounded to 13, and the negative speed is left out. The three fixes after it
  // lack a usable coordinate and give no point.
  const known = { accuracy: 12.5, speed: -1, heading: 90.4 };
  const elsewhere = [fixAt(NaN), fixAt(33, { longitude: null }), fixAt(33, { longitude: '' })];
  await enqueueLocations([fixAt(33.3152, known), ...elsewhere], 'active');
  const stored = await keyValueStore.get(DRIVER_LOCATION_QUEUE_KEY);
  expect(JSON.parse(stored!)).toEqual([
    {
      lat: 33.3152,
      lng: 44.3661,
      accuracy: 13,
      heading: 90.4,
      app_state: 'active',
      recorded_at: '2001-09-09T01:46:40.000Z',
    },
  ]);
});

// The three new points make 2003, so the three oldest go while their batch is still under way. Of
// its 200 points 197 then stand at the front, and only those may be dropped: 2000 - 197 = 1803,
// beginning with 200.
test('what arrives while a batch is in the air stays, and the oldest make room for it', async () => {
  await enqueueLocations(pointsAt(0, 2000));
  let sent = 0;
  answerRequests(async () => {
    sent += 1;
    if (sent > 1) return refuseConnection();
    await enqueueLocations(pointsAt(2000, 3));
    return { data: { on_shift: true } };
  });
  expect(await flushLocationQueue()).toBe(true);
  const left = await readQueue();
  expect(left).toHaveLength(1803);
  expect([left[0], left.at(-1)]).toEqual([200, 2002]);
});

// 450 points make batches of 200, 200 and 50. A 422 drops its batch and goes on, but doesn't count
// as taken; a 500 ends the run and keeps that batch with all behind it.
test.each([
  ['takes all', [{}], [200, 200, 50], 0, true],
  ['fails at the second batch', [{}, 500], [200, 200], 250, true],
  ['can not use the first batch', [422, {}], [200, 200, 50], 0, true],
  ['can use none', [422], [200, 200, 50], 0, null],
  ['is a public network that wants a sign-in', ['<!doctype html>'], [200], 450, null],
  ['says nothing', [''], [200, 200, 50], 0, true],
])('450 points when the server %s', async (_, answers, sizes, left, result) => {
  await enqueueLocations(pointsAt(0, 450));
  const batches = answerBatches(...answers);
  expect(await flushLocationQueue()).toBe(result);
  expect(sizesOf(batches())).toEqual(sizes);
  expect(await readQueue()).toHaveLength(left);
  expect(mockPhone.tracks).toBe(true);
});

// The whole queue goes, also the 250 points that were never sent.
test.each([401, 403, { on_shift: false }])('%j ends the tracking', async (answer) => {
  await enqueueLocations(pointsAt(0, 450));
  const batches = answerBatches(answer);
  expect(await flushLocationQueue()).toBe(false);
  expect(sizesOf(batches())).toEqual([200]);
  expect(await readQueue()).toEqual([]);
  expect(mockPhone.tracks).toBe(false);
});

test('only one upload goes on at a time, and none without a session', async () => {
  await enqueueLocations(pointsAt(0, 3));
  const batches = answerBatches({});
  // The second call finds the first still running and gets null at once.
  expect(await Promise.all([flushLocationQueue(), flushLocationQueue()])).toEqual([true, null]);
  await saveSession('');
  await enqueueLocations(pointsAt(0, 3));
  expect(await flushLocationQueue()).toBeNull();
  expect(sizesOf(batches())).toEqual([3]);
  expect(await readQueue()).toHaveLength(3);
});

test('nobody sends the positions of the driver before them', async () => {
  answerRequests(refuseConnection);
  await receiveLocations(pointsAt(0, 5));
  expect(await readQueue()).toHaveLength(5);
  // Rejects because the connection is refused, but by then the queue is already emptied and the
  // marker gone. That is why the late position below isn't stored either.
  await forgetDriver('rebwar').catch(() => undefined);
  // One more was on its way.
  await receiveLocations(pointsAt(5, 1));

  await saveSession('karwan');
  const batches = answerBatches({});
  await syncDriverBackgroundTracking(true);
  await receiveLocations(pointsAt(9, 1));
  expect(batches()).toEqual([{ from: 'karwan', places: [9] }]);
});

test('who signs out sends their last positions under their own session', async () => {
  await enqueueLocations(pointsAt(0, 5));
  // The session is gone before `forgetDriver` runs, so the batch can only go out under the token
  // that is handed to it.
  await saveSession('');
  const batches = answerBatches({});
  await forgetDriver('rebwar');
  expect(batches()).toEqual([{ from: 'rebwar', places: [0, 1, 2, 3, 4] }]);
  expect([await readQueue(), mockPhone.tracks]).toEqual([[], false]);
});
