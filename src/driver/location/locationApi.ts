import { Sender } from '@/core/api/sender';
import { valueAt } from '@/core/api/values';

import type { DriverLocation, DriverLocationPoint } from './locationPoint';

export const postDriverLocation = (location: DriverLocation) =>
  new Sender().post('/driver/location', location, { ifLost: KEPT });

/** Sends positions of a while ago; gives whether the driver is still on shift. */
export async function sendLocationBatch(
  points: DriverLocationPoint[],
  options: { token: string; timeout?: number },
) {
  const reply = await new Sender().post(
    '/driver/location/batch',
    { points },
    { ...options, ifLost: KEPT },
  );
  return valueAt(reply, 'on_shift') !== false;
}

const KEPT = { because: 'Positions that nobody has taken wait for the next batch.' };
