import { answerOf } from '@/core/api/answerOf';
import { refusesSession } from '@/core/api/refusesSession';
import { readStoredToken } from '@/core/session/sessionToken';
import { getAppState } from '@/platform/appState';
import type { PositionFix } from '@/platform/position';

import {
  isTrackingWanted,
  startDriverBackgroundTracking,
  stopDriverBackgroundTracking,
  type BackgroundTrackingResult,
} from './backgroundTracking';
import { sendLocationBatch } from './locationApi';
import { toPoint, type DriverLocationPoint } from './locationPoint';
import { addToQueue, readBatch, takeQueue } from './locationQueue';
import { oneAtATime } from './oneAtATime';
import { forgetPositions, notePosition } from './positionsCame';

export const DRIVER_LOCATION_BATCH_SIZE = 200;

/** How long a sign-out waits for the last positions to go. */
const LAST_UPLOAD_MS = 3000;

/** Until the server knows of a shift, it would say that there is none. */
let isShiftStarting = false;

/**
 * Starts a shift, and tracks the driver from then on: many put the phone into a pocket before the
 * server has answered, and Android lets no app begin with it from there.
 */
export async function followFromStart(startShift: () => Promise<unknown>) {
  isShiftStarting = true;
  try {
    await startDriverBackgroundTracking();
    await startShift();
  } catch (error) {
    // Without an answer the shift may run. If it doesn't, the first positions bring the news.
    if (answerOf(error)) await stopDriverBackgroundTracking();
    throw error;
  } finally {
    isShiftStarting = false;
  }
}

/** Brings the tracking into line with the shift. */
export async function syncDriverBackgroundTracking(
  onShift: boolean,
): Promise<BackgroundTrackingResult> {
  if (!onShift) {
    if (!isShiftStarting) {
      forgetPositions();
      await stopDriverBackgroundTracking();
    }
    return { started: false, reason: 'off_shift' };
  }
  const result = await startDriverBackgroundTracking();
  void flushLocationQueue();
  return result;
}

/** What the phone's location service hands over, whether a screen of the app is there or not. */
export async function receiveLocations(fixes: PositionFix[]) {
  if (!fixes.length) return;
  // Positions that were on their way when the tracking stopped belong to nobody any more.
  if (!(await isTrackingWanted())) return stopDriverBackgroundTracking();
  notePosition();
  await enqueueLocations(fixes, getAppState() === 'active' ? 'active' : 'background');
  await flushLocationQueue();
}

export async function enqueueLocations(fixes: PositionFix[], appState = getAppState()) {
  const points = fixes
    .map((fix) => toPoint(fix, appState || 'background'))
    .filter((point) => point !== null);
  // A device without room for them keeps what it has.
  if (points.length) await addToQueue(points).catch(() => undefined);
}

/**
 * Sends what waits in the queue, in batches. True when the server took some of it, false when it says
 * that the driver isn't on shift any more, and null when it took nothing or this goes on already.
 */
export const flushLocationQueue = oneAtATime(async () => {
  let taken: true | null = null;
  try {
    const token = await readStoredToken();
    while (token && !isShiftStarting) {
      const { points, drop } = await readBatch(DRIVER_LOCATION_BATCH_SIZE);
      if (!points.length) break;
      const verdict = await uploadBatch(points, token);
      // The answer is about somebody who has signed out meanwhile.
      if ((await readStoredToken()) !== token) break;
      if (verdict === 'off shift') {
        await takeQueue();
        await stopDriverBackgroundTracking();
        return false;
      }
      await drop();
      if (verdict === 'taken') taken = true;
    }
  } catch {
    // Without a network the rest waits for the next time.
  }
  return taken;
});

/** Stops the tracking of whoever signs out. Their last positions go under their own session, or never. */
export async function forgetDriver(token: string | null) {
  await stopDriverBackgroundTracking();
  const points = await takeQueue();
  const end = Date.now() + LAST_UPLOAD_MS;
  for (let from = 0; token && from < points.length; from += DRIVER_LOCATION_BATCH_SIZE) {
    const timeout = end - Date.now();
    if (timeout <= 0) return;
    const batch = points.slice(from, from + DRIVER_LOCATION_BATCH_SIZE);
    if ((await uploadBatch(batch, token, timeout)) === 'off shift') return;
  }
}

/** Rejects when the batch has to be sent again. */
async function uploadBatch(points: DriverLocationPoint[], token: string, timeout?: number) {
  try {
    return (await sendLocationBatch(points, { token, timeout })) ? 'taken' : 'off shift';
  } catch (error) {
    if (refusesSession(error)) return 'off shift';
    if (answerOf(error)?.status === 422) return 'unusable';
    throw error;
  }
}
