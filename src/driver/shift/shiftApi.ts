/*
 * Reads the driver's current shift from the server, and posts its start and its end. Both posts
 * carry a check for a lost answer, which reads the shift again through `fetchDriverShift` and
 * compares it with the state that was wanted.
 */
import type { Sender } from '@/core/api/changes';
import { getJson } from '@/core/api/getJson';
import { BackendError } from '@/core/api/http';
import { isRecord, toAmount, valueAt } from '@/core/api/records';
import { isExplicitTrue } from '@/core/records/explicitFlags';
import { toInstant } from '@/core/records/instant';

import type { DriverLocationPoint } from '../location/locationPoint';

export interface DriverShift {
  onShift: boolean;
  /** In milliseconds; null off shift. */
  startedAt: number | null;
  /** Of today's shifts that are over. */
  todaySeconds: number;
}

export async function fetchDriverShift(signal?: AbortSignal): Promise<DriverShift> {
  const reply = await getJson('/driver/shift/current', undefined, { signal });
  // Taken for the end of a shift, it would stop the tracking.
  if (!isRecord(reply)) throw new BackendError('An answer without a shift');
  const onShift = isExplicitTrue(valueAt(reply, 'on_shift'));
  // Off shift, a start time that the reply still holds is ignored, so a `startedAt` goes only with
  // a running shift.
  return {
    onShift,
    startedAt: onShift ? toInstant(valueAt(reply, 'shift.started_at')) : null,
    todaySeconds: toAmount(valueAt(reply, 'today_total_seconds')),
  };
}

export const startShift = (by: Sender, place: Partial<Pick<DriverLocationPoint, 'lat' | 'lng'>>) =>
  by.post('/driver/shift/start', place, findShift(true));

export const endShift = (by: Sender) => by.post('/driver/shift/end', {}, findShift(false));

const findShift = (isOn: boolean) => ({
  ifLost: {
    // `{}` means that the change was made, undefined that it wasn't: after a lost start, a shift
    // that is on gives `{}`.
    sendAgainThenAsk: async () => ((await fetchDriverShift()).onShift === isOn ? {} : undefined),
  },
});
