import { apiPath, getData } from '@/core/api/http';
import { firstRecordAt, firstText, readWord, valueAt } from '@/core/api/values';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import type { Id } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { readCoordinate, readPosition, type Position } from '@/platform/position';

export interface DriverLocation extends Position {
  // Texts are empty where the answer doesn't say.
  driverName: string;
  driverPhone: string;
  driverVehicle: string;
}

export const DRIVER_LOCATION_POLL_INTERVAL_MS = 5000;
const TIMEOUT_MS = 10000;

/** Where to ask for the driver of an order. */
export const driverPath = (orderId?: Id) => apiPath`/orders/${String(orderId)}/driver-location`;

/** The same for an order from several businesses. */
export const groupDriverPath = (groupId?: Id) =>
  apiPath`/order-groups/${String(groupId)}/driver-location`;

/**
 * Where a driver is, asked for again and again while the screen is in front. Answers without a
 * place, and failures, leave the last known one.
 */
export function useDriverLocation(path: string, enabled = true) {
  const userKey = useUserKey();
  const { data, isFetched } = usePolledQuery({
    queryKey: ['driver-location', userKey, path],
    queryFn: ({ signal }) => fetchDriverLocation(path, signal),
    interval: DRIVER_LOCATION_POLL_INTERVAL_MS,
    staleTime: 0,
    enabled,
  });
  return { location: enabled ? data : undefined, asked: isFetched };
}

async function fetchDriverLocation(path: string, signal: AbortSignal) {
  // The changing parameter keeps caches on the way from answering.
  const request = { signal, timeout: TIMEOUT_MS };
  const { data } = await getData(path, { _ts: Date.now() }, request);
  const location = normalizeDriverLocation(data);
  if (!location) throw new Error('The driver has no position yet');
  return location;
}

const PLACES = ['data.location', 'location', 'data.driver.location', 'driver.location'];

export function normalizeDriverLocation(reply: unknown): DriverLocation | null {
  const position = extractDriverCoordinates(reply);
  if (!position) return null;
  const place = firstRecordAt(reply, [...PLACES, 'data', '']);
  const driver = firstRecordAt(reply, ['data.driver', 'driver']) ?? place?.driver;
  const driverName = firstText(
    place?.driver_name,
    valueAt(driver, 'name'),
    valueAt(reply, 'driver_name'),
  );
  return {
    ...position,
    driverName,
    driverPhone: readWord(
      place?.driver_phone,
      valueAt(driver, 'phone'),
      valueAt(driver, 'mobile'),
      valueAt(reply, 'driver_phone'),
    ),
    driverVehicle: firstText(
      place?.vehicle,
      place?.vehicle_type,
      valueAt(driver, 'vehicle'),
      valueAt(driver, 'vehicle_type'),
      valueAt(reply, 'vehicle'),
    ),
  };
}

/** The first place in a reply that has both coordinates; halves of two places are never joined. */
export function extractDriverCoordinates(reply: unknown): Position | null {
  for (const path of [...PLACES, 'data.driver', 'driver', 'data', '']) {
    const place = valueAt(reply, path);
    const position = readPosition(
      parseCoordinate(place, LATITUDES),
      parseCoordinate(place, LONGITUDES),
    );
    if (position) return position;
  }
  return null;
}

const LATITUDES = ['lat', 'latitude', 'driver_lat', 'driver_latitude'];
const LONGITUDES = ['lng', 'lon', 'longitude', 'driver_lng', 'driver_longitude'];

const parseCoordinate = (place: unknown, names: string[]) =>
  names.map((name) => readCoordinate(valueAt(place, name))).find(Number.isFinite);
