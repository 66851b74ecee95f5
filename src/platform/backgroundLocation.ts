import {
  Accuracy,
  ActivityType,
  getBackgroundPermissionsAsync,
  hasStartedLocationUpdatesAsync,
  requestBackgroundPermissionsAsync,
  startLocationUpdatesAsync,
  stopLocationUpdatesAsync,
  type LocationObject,
} from 'expo-location';
import { defineTask } from 'expo-task-manager';

import { isLocationOn, toFix, type Steps } from './location';
import type { PositionFix } from './position';

/** What the phone shows for as long as it tells the app where it is. */
export interface TrackingNotice {
  title: string;
  body: string;
}

/** Whether the device tells where it is while nothing of the app is seen. */
export const offersBackgroundLocation = true;

/** Whether the user has allowed it already. */
export const mayLocateInBackground = async () => (await getBackgroundPermissionsAsync()).granted;

/** Asks the user, who must have allowed it for the open app before. */
export const askToLocateInBackground = async () =>
  (await requestBackgroundPermissionsAsync()).granted;

/** Whether the device would still ask. Once refused for good, only its settings help. */
export const canAskToLocateInBackground = async () =>
  (await getBackgroundPermissionsAsync()).canAskAgain;

/**
 * Says what happens with the positions of a task. It has to run at each start of the app, also when
 * the phone starts it without a screen.
 */
export function defineLocationTask(name: string, onFixes: (fixes: PositionFix[]) => Promise<void>) {
  defineTask<{ locations?: LocationObject[] } | undefined>(name, async ({ data, error }) => {
    if (!error) await onFixes((data?.locations ?? []).map(toFix));
  });
}

export const isLocationTaskRunning = (name: string) => hasStartedLocationUpdatesAsync(name);

/** Rejects when the phone refuses. It goes on when the app is closed, until it is stopped. */
export async function startLocationTask(
  name: string,
  { milliseconds, metres }: Steps,
  { title, body }: TrackingNotice,
  color: string,
) {
  // Android takes the task also then, and never begins it.
  if (!(await isLocationOn())) throw new Error('Location is switched off.');
  await startLocationUpdatesAsync(name, {
    accuracy: Accuracy.BestForNavigation,
    timeInterval: milliseconds,
    distanceInterval: metres,
    deferredUpdatesInterval: 0,
    deferredUpdatesDistance: 0,
    pausesUpdatesAutomatically: false,
    activityType: ActivityType.AutomotiveNavigation,
    showsBackgroundLocationIndicator: true,
    mayShowUserSettingsDialog: true,
    foregroundService: {
      notificationTitle: title,
      notificationBody: body,
      notificationColor: color,
      killServiceOnDestroy: false,
    },
  });
}

export const stopLocationTask = (name: string) => stopLocationUpdatesAsync(name);
