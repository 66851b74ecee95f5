import { ZEZ_COLORS } from '@/kit/theme';
import {
  askToLocateInBackground,
  isLocationTaskRunning,
  mayLocateInBackground,
  offersBackgroundLocation,
  startLocationTask,
  stopLocationTask,
} from '@/platform/backgroundLocation';
import { createTurns } from '@/platform/inTurn';
import { keyValueStore } from '@/platform/keyValueStore';
import { askToLocate, mayLocate, mayLocateExactly, type Steps } from '@/platform/location';

import { pickNotification } from './trackingNotices';

export const DRIVER_LOCATION_TASK = 'ziruzi-driver-live-location';

/** Stands on the device while the driver is to be tracked, also when the app is started anew. */
export const DRIVER_TRACKING_MARKER_KEY = 'driver_bg_location_active';

export const DRIVER_LOCATION_INTERVAL_MS = 5000;
export const DRIVER_LOCATION_DISTANCE_M = 5;

/** How often the driver's position is told, at most. */
export const LOCATION_STEPS: Steps = {
  milliseconds: DRIVER_LOCATION_INTERVAL_MS,
  metres: DRIVER_LOCATION_DISTANCE_M,
};

/** Where the app may ask for the position: nowhere, while it is open, or always. */
export type BackgroundPermissionState = 'denied' | 'foreground' | 'granted';

export type BackgroundTrackingResult =
  | { started: true; permission: BackgroundPermissionState }
  | { started: false; reason: 'unsupported' | 'denied' | 'off_shift' }
  | { started: false; reason: 'error'; error: string };

export const isBackgroundTrackingSupported = () => offersBackgroundLocation;

export const getBackgroundPermissionState = () =>
  describePermission(mayLocate, mayLocateInBackground);

export const requestBackgroundPermissions = () =>
  describePermission(askToLocate, askToLocateInBackground);

async function describePermission(
  inForeground: () => Promise<boolean>,
  inBackground: () => Promise<boolean>,
): Promise<BackgroundPermissionState> {
  try {
    if (!offersBackgroundLocation || !(await inForeground())) return 'denied';
    return (await inBackground()) ? 'granted' : 'foreground';
  } catch {
    return 'denied';
  }
}

export const isDriverBackgroundTrackingRunning = () =>
  isLocationTaskRunning(DRIVER_LOCATION_TASK).catch(() => false);

/** Whether positions that the phone hands over are still wanted. */
export const isTrackingWanted = async () =>
  (await keyValueStore.get(DRIVER_TRACKING_MARKER_KEY).catch(() => 'unknown')) !== null;

/** Starts and stops can overlap. The last one asked for has to win. */
const inTurn = createTurns();

export const startDriverBackgroundTracking = () => inTurn(start);

export const stopDriverBackgroundTracking = () => inTurn(stop);

/**
 * How exactly the phone was asked for positions in this run. One that ended the app takes up its task
 * again, but without the notice, and so without telling much; and one that was allowed only the area
 * goes on with that. Both do better once they are given the task anew.
 */
let begun: 'exactly' | 'roughly' | undefined;

async function start(): Promise<BackgroundTrackingResult> {
  if (!offersBackgroundLocation) return { started: false, reason: 'unsupported' };
  const permission = await getBackgroundPermissionState();
  if (permission === 'denied') {
    // It can be taken back, or be for once. The phone keeps a task that it tells nothing any more, and
    // would call it running when there is a permission again.
    await stop();
    return { started: false, reason: 'denied' };
  }
  const isRunning = await isDriverBackgroundTrackingRunning();
  const wanted = (await mayLocateExactly().catch(() => true)) ? 'exactly' : 'roughly';
  try {
    // The first position can come before the phone has said that it began.
    await keyValueStore.set(DRIVER_TRACKING_MARKER_KEY, '1');
    if (!isRunning || begun !== wanted) {
      const notice = await pickNotification();
      await startLocationTask(DRIVER_LOCATION_TASK, LOCATION_STEPS, notice, ZEZ_COLORS.purple);
      begun = wanted;
    }
  } catch (error) {
    if (!isRunning) {
      await removeMarker();
      return { started: false, reason: 'error', error: (error as Error).message };
    }
  }
  return { started: true, permission };
}

async function stop() {
  await removeMarker();
  if (await isDriverBackgroundTrackingRunning()) {
    await stopLocationTask(DRIVER_LOCATION_TASK).catch(() => undefined);
  }
}

const removeMarker = () => keyValueStore.remove(DRIVER_TRACKING_MARKER_KEY).catch(() => undefined);
