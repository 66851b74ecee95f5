import type { DevicePlace, Steps } from './location';
import type { LocatedPosition, Position, PositionFix } from './position';
import { within } from './within';

export type { DevicePlace, Steps };

/** Whether the device can tell at all where it is. */
export const offersLocation = 'geolocation' in navigator;

/** Whether the user has allowed it already. */
export const mayLocate = async () => (await askBrowser()) === 'granted';

/** The browser asks the user itself, when it is first asked for the position. */
export const askToLocate = async () => (await askBrowser()) !== 'denied';

/** A browser doesn't tell how exact it may be. */
export const mayLocateExactly = async () => true;

export const askToLocateExactly = mayLocateExactly;

/** Whether the browser would still ask. Once refused for good, only its settings help. */
export const canAskToLocate = askToLocate;

/** A browser doesn't tell. */
export const isLocationOn = async () => true;

/** Where the device is, to about a hundred metres. Rejects when that takes longer. */
export const getCurrentPosition = (milliseconds: number, _: { asks: boolean }) =>
  // While a page watches the position, a browser that stands still may measure nothing new.
  within(milliseconds, locate({ maximumAge: 60000 })).then(toPosition);

export const getLastPosition = async () => {
  const last = await getLastFix();
  return last && toPosition(last);
};

/** Where the device is, to some ten metres. Rejects when that takes longer. */
export const measurePosition = (milliseconds: number) =>
  within(milliseconds, locate({ enableHighAccuracy: true }));

export const getLastFix = () => locate({ maximumAge: Infinity, timeout: 0 }).catch(() => null);

/** Tells where the device moves; gives the function that ends it. A browser knows no steps. */
export function watchPosition(_: Steps, onFix: (fix: PositionFix) => void): () => void {
  const id = navigator.geolocation.watchPosition(
    (position) => onFix(toFix(position)),
    () => undefined,
    { enableHighAccuracy: true },
  );
  return () => navigator.geolocation.clearWatch(id);
}

/** A browser has no geocoder. */
export const describePosition = async (_: Position): Promise<DevicePlace | undefined> => undefined;

const askBrowser = async () => (await navigator.permissions.query({ name: 'geolocation' })).state;

const locate = (options: PositionOptions) =>
  new Promise<PositionFix>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      (position) => resolve(toFix(position)),
      reject,
      options,
    ),
  );

const toPosition = ({ latitude, longitude, accuracy }: PositionFix): LocatedPosition => ({
  latitude,
  longitude,
  accuracy,
});

const toFix = ({ coords, timestamp }: GeolocationPosition): PositionFix => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy,
  speed: coords.speed,
  heading: coords.heading,
  timestamp,
});
