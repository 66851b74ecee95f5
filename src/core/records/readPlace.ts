import { readCoordinate, readPosition } from '@/platform/position';

import type { ServerRecord } from './serverRecord';

/** Where a record stands on the map. The server writes 0 for a place that it doesn't know. */
export function readPlace({ latitude, lat, longitude, lon, lng }: ServerRecord) {
  const north = [latitude, lat].map(readCoordinate).find(Boolean);
  const east = [longitude, lon, lng].map(readCoordinate).find(Boolean);
  return readPosition(north, east);
}
