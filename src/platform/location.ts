import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
  reverseGeocodeAsync,
  type LocationGeocodedAddress,
  type LocationObject,
} from 'expo-location';

import type { Position } from './position';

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
export const askToLocate = async () => (await requestForegroundPermissionsAsync()).granted;

/** Where the device is, to about a hundred metres. Rejects when that takes longer. */
export const getCurrentPosition = async (milliseconds: number) =>
  toPosition(await within(milliseconds, getCurrentPositionAsync({ accuracy: Accuracy.Balanced })));

export async function getLastPosition() {
  const last = await getLastKnownPositionAsync();
  return last && toPosition(last);
}

/** Rejects without the permission to locate, and where the device has no geocoder. */
export async function describePosition(position: Position): Promise<DevicePlace | undefined> {
  // On Android, a place that the geocoder doesn't know never gets an answer.
  return (await within(GEOCODER_MS, reverseGeocodeAsync(position)))[0];
}

const GEOCODER_MS = 4000;

const toPosition = ({ coords }: LocationObject): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

function within<T>(milliseconds: number, answer: Promise<T>) {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The device took too long.')), milliseconds);
  });
  return Promise.race([answer, limit]).finally(() => clearTimeout(timer));
}
