/*
 * Runs background tracking against a pretend phone. The mocked platform functions answer from the
 * flags in `mockPhone` and record there whether a task runs and with which notices it was started.
 * The tests set flags, call start or stop, and compare the task with the stored marker. As the
 * phone and the store outlive a single test, each test begins with a reset and a stop.
 */
import type { TrackingNotice } from '@/platform/backgroundLocation';
import { keyValueStore } from '@/platform/keyValueStore';

import {
  DRIVER_TRACKING_MARKER_KEY,
  requestBackgroundPermissions,
  startDriverBackgroundTracking as start,
  stopDriverBackgroundTracking as stop,
} from './backgroundTracking';

/** What the phone allows, and what it has been asked for. */
const mockPhone = {
  foreground: true,
  background: true,
  exactly: true,
  refuses: false,
  notices: [] as TrackingNotice[],
  tracks: false,
};
// Jest lifts these mocks above the imports and lets them use an outside variable only if its name
// begins with 'mock'. The flags are read at each call, so a test can change them midway.
jest.mock('@/platform/location', () => ({
  mayLocate: async () => mockPhone.foreground,
  mayLocateExactly: async () => mockPhone.exactly,
  askToLocate: async () => mockPhone.foreground,
}));
jest.mock('@/platform/backgroundLocation', () => ({
  offersBackgroundLocation: true,
  mayLocateInBackground: async () => mockPhone.background,
  askToLocateInBackground: async () => mockPhone.background,
  isLocationTaskRunning: async () => mockPhone.tracks,
  async startLocationTask(_name: string, _steps: object, notice: TrackingNotice) {
    // Thrown before anything is recorded, so a refused start leaves no notice and no task.
    if (mockPhone.refuses) throw new Error('Not now');
    mockPhone.notices.push(notice);
    mockPhone.tracks = true;
  },
  stopLocationTask: async () => void (mockPhone.tracks = false),
}));

const isMarked = async () => (await keyValueStore.get(DRIVER_TRACKING_MARKER_KEY)) !== null;

// `exactly` isn't reset here; the test that turns it off has to turn it on again.
beforeEach(async () => {
  Object.assign(mockPhone, { foreground: true, background: true, refuses: false, notices: [] });
  await stop();
});

test.each([
  [{}, { started: true, permission: 'granted' }],
  [{ background: false }, { started: true, permission: 'foreground' }],
  [{ foreground: false }, { started: false, reason: 'denied' }],
  [{ refuses: true }, { started: false, reason: 'error', error: 'Not now' }],
])('on a phone with %j, a start gives %j', async (phone, result) => {
  Object.assign(mockPhone, phone);
  expect(await start()).toEqual(result);
  // Task and marker have to agree: both are there after a successful start, neither after a failed
  // one.
  expect([mockPhone.tracks, await isMarked()]).toEqual([result.started, result.started]);
  expect(await requestBackgroundPermissions()).toBe(
    !mockPhone.foreground ? 'denied' : mockPhone.background ? 'granted' : 'foreground',
  );
});

test('what runs is left alone, and the last wish counts', async () => {
  await Promise.all([start(), start()]);
  expect(mockPhone.notices).toHaveLength(1);
  // The calls overlap, as none is awaited before the next; the final stop has to win over both
  // starts.
  await Promise.all([start(), stop(), start(), stop()]);
  expect([mockPhone.tracks, await isMarked()]).toEqual([false, false]);
});

test('what an earlier run began gets its notice again, and goes on where it gets none', async () => {
  mockPhone.tracks = true;
  // Makes the import below load a fresh module that remembers no start, while `mockPhone` still
  // has its task running.
  jest.resetModules();
  const nextRun = await import('./backgroundTracking');
  // With the notice refused, the start still counts as a success, because the old task goes on.
  mockPhone.refuses = true;
  expect(await nextRun.startDriverBackgroundTracking()).toMatchObject({ started: true });
  expect([mockPhone.tracks, mockPhone.notices.length]).toEqual([true, 0]);
  mockPhone.refuses = false;
  await nextRun.startDriverBackgroundTracking();
  // The second start adds nothing: the notice was already given anew by the first, hence a count
  // of 1.
  await nextRun.startDriverBackgroundTracking();
  expect(mockPhone.notices).toHaveLength(1);
});

test('a phone that may tell the very place only now is asked anew', async () => {
  mockPhone.exactly = false;
  await start();
  await start();
  expect(mockPhone.notices).toHaveLength(1);
  // Only the change from false to true brings a second notice; the repeated start before it
  // brought none.
  mockPhone.exactly = true;
  await start();
  expect(mockPhone.notices).toHaveLength(2);
});

test('a permission that was given once only leaves no task that would seem to run', async () => {
  await start();
  mockPhone.foreground = false;
  await start();
  expect([mockPhone.tracks, await isMarked()]).toEqual([false, false]);
});

// No stored language and one without a translation, 'fr', both give English; 'AR' shows that
// capitals don't matter.
test.each([
  [null, 'Ziruzi — on shift'],
  ['fr', 'Ziruzi — on shift'],
  ['AR', 'زيروزي — في الوردية'],
  ['ckb', 'زیروزی — لە شەفتدا'],
])('in the language %j the phone says "%s"', async (language, title) => {
  if (language) await keyValueStore.set('locale', language);
  else await keyValueStore.remove('locale');
  await start();
  expect(mockPhone.notices[0]?.title).toBe(title);
});
