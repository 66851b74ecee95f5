import { isExplicitTrue } from '@/core/records/explicitFlags';
import { toInstant } from '@/core/records/instant';

import type { Sender } from './sender';
import { getJson } from './getJson';
import { BackendError } from './http';
import { isRecord, toAmount, valueAt } from './values';

export interface DriverShift {
  onShift: boolean;
  /** In milliseconds; null off shift. */
  startedAt: number | null;
  /** Of today's shifts that are over. */
  todaySeconds: number;
}

export const driverShiftKey = (userKey: string | null) => ['driver-shift', userKey];

export async function fetchDriverShift(signal?: AbortSignal): Promise<DriverShift> {
  const reply = await getJson('/driver/shift/current', undefined, { signal });
  // Taken for the end of a shift, it would stop the tracking.
  if (!isRecord(reply)) throw new BackendError('An answer without a shift');
  const onShift = isExplicitTrue(valueAt(reply, 'on_shift'));
  return {
    onShift,
    startedAt: onShift ? toInstant(valueAt(reply, 'shift.started_at')) : null,
    todaySeconds: toAmount(valueAt(reply, 'today_total_seconds')),
  };
}

export const startShift = (by: Sender, place: { lat?: number; lng?: number }) =>
  by.post('/driver/shift/start', place, findShift(true));

export const endShift = (by: Sender) => by.post('/driver/shift/end', {}, findShift(false));

const findShift = (isOn: boolean) => ({
  ifLost: async () => ((await fetchDriverShift()).onShift === isOn ? {} : undefined),
});
