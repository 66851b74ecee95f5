import { readPosition } from '@/platform/position';

import type { ServerRecord } from './serverRecord';

/** Where a record stands on the map. The server writes 0 for a place that it doesn't know. */
export function readPlace({ latitude, lat, longitude, lon, lng }: ServerRecord) {
  const [north, east] = [Number(latitude || lat), Number(longitude || lon || lng)];
  return north && east ? readPosition(north, east) : undefined;
}
