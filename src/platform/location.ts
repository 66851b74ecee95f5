import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
  reverseGeocodeAsync,
  watchPositionAsync,
  type LocationGeocodedAddress,
  type LocationObject,
  type LocationPermissionResponse,
} from 'expo-location';

import type { LocatedPosition, Position, PositionFix } from './position';
import { within } from './within';

/** What the device's own geocoder says of a place. */
export type DevicePlace = Pick<
  LocationGeocodedAddress,
  'name' | 'streetNumber' | 'street' | 'district' | 'subregion' | 'city' | 'region' | 'country'
>;

/** Whether the device can tell at all where it is. */
export const offersLocation = true;

/** Whether the user has allowed it already. */
export const mayLocate = async () => (await getForegroundPermissionsAsync()).granted;

/** Asks the user, unless they have answered for good. */
export const askToLocate = async () =>
  (await mayLocate()) || (await requestForegroundPermissionsAsync()).granted;

/** Whether the user, once they have allowed it, lets the device tell the very place and not only the area. */
export const mayLocateExactly = async () => isExact(await getForegroundPermissionsAsync());

/** Asks whoever has allowed only the area for the very place; Android does so twice at most. */
export const askToLocateExactly = async () =>
  (await mayLocateExactly()) || isExact(await requestForegroundPermissionsAsync());

const isExact = ({ android }: LocationPermissionResponse) => android?.accuracy !== 'coarse';

/** Whether the device would still ask. Once refused for good, only its settings help. */
export async function canAskToLocate() {
  const { granted, canAskAgain } = await getForegroundPermissionsAsync();
  return granted || canAskAgain;
}

/** Whether the device's own switch for all apps is on. */
export const isLocationOn = () => hasServicesEnabledAsync();

/**
 * Where the device is, to about a hundred metres if it may tell that. Rejects when that takes longer.
 * With `asks`, it asks whoever has switched the location off to switch it on.
 */
export async function getCurrentPosition(milliseconds: number, { asks }: { asks: boolean }) {
  const options = { accuracy: Accuracy.Balanced, mayShowUserSettingsDialog: asks };
  return toPosition(await within(milliseconds, getCurrentPositionAsync(options)));
}

export async function getLastPosition() {
  const last = await getLastKnownPositionAsync();
  return last && toPosition(last);
}

/**
 * Where the device is, to some ten metres. Rejects when that takes longer. It can be asked again and
 * again: where the location is switched off, it doesn't ask the user to switch it on.
 */
export const measurePosition = async (milliseconds: number) =>
  toFix(await within(milliseconds, getCurrentPositionAsync(MEASURED)));

const MEASURED = { accuracy: Accuracy.High, mayShowUserSettingsDialog: false };

export async function getLastFix() {
  const last = await getLastKnownPositionAsync();
  return last && toFix(last);
}

/** Tells where the device moves, to some ten metres; gives the function that ends it. */
export function watchPosition(
  { milliseconds, metres }: Steps,
  onFix: (fix: PositionFix) => void,
): () => void {
  const options = {
    accuracy: Accuracy.High,
    timeInterval: milliseconds,
    distanceInterval: metres,
  };
  let ended = false;
  const watch = watchPositionAsync(options, (location) => {
    if (!ended) onFix(toFix(location));
  });
  // Without the permission or a signal there is nothing to watch, and nothing to end.
  watch.catch(() => undefined);
  return () => {
    ended = true;
    watch.then((subscription) => subscription.remove()).catch(() => undefined);
  };
}

/** How far apart the positions are that somebody is told, in time and on the ground. */
export interface Steps {
  milliseconds: number;
  metres: number;
}

/** Rejects without the permission to locate, and where the device has no geocoder. */
export async function describePosition(position: Position): Promise<DevicePlace | undefined> {
  // On Android, a place that the geocoder doesn't know never gets an answer.
  return (await within(GEOCODER_MS, reverseGeocodeAsync(position)))[0];
}

const GEOCODER_MS = 4000;

const toPosition = ({ coords }: LocationObject): LocatedPosition => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy,
});

export const toFix = ({ coords, timestamp }: LocationObject): PositionFix => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy,
  speed: coords.speed,
  heading: coords.heading,
  timestamp,
});
