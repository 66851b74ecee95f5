import { postAction } from '@/core/api/postAction';
import { valueAt } from '@/core/api/records';

import type { DriverLocation, DriverLocationPoint } from './locationPoint';

export const postDriverLocation = (location: DriverLocation) =>
  postAction('/driver/location', location);

/** Sends positions of a while ago; gives whether the driver is still on shift. */
export async function sendLocationBatch(
  points: DriverLocationPoint[],
  options: { token: string; timeout?: number },
) {
  const reply = await postAction('/driver/location/batch', { points }, options);
  return valueAt(reply, 'on_shift') !== false;
}
