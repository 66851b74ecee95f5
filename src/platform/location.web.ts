import type { DevicePlace } from './location';
import type { Position } from './position';

export type { DevicePlace };

/** Whether the device can tell at all where it is. */
export const offersLocation = 'geolocation' in navigator;

/** Whether the user has allowed it already. */
export const mayLocate = async () => (await askBrowser()) === 'granted';

/** The browser asks the user itself, when it is first asked for the position. */
export const askToLocate = async () => (await askBrowser()) !== 'denied';

/** Where the device is, to about a hundred metres. Rejects when that takes longer. */
export const getCurrentPosition = (milliseconds: number) => locate({ timeout: milliseconds });

export const getLastPosition = () => locate({ maximumAge: Infinity, timeout: 0 }).catch(() => null);

/** A browser has no geocoder. */
export const describePosition = async (_: Position): Promise<DevicePlace | undefined> => undefined;

const askBrowser = async () => (await navigator.permissions.query({ name: 'geolocation' })).state;

const locate = (options: PositionOptions) =>
  new Promise<Position>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      reject,
      options,
    ),
  );
