import { isExplicitTrue } from '@/core/records/explicitFlags';
import { toInstant } from '@/core/records/instant';

import { answerOf } from './answerOf';
import { getJson } from './getJson';
import { BackendError } from './http';
import type { Sender } from './sender';
import { toAmount, valueAt } from './values';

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
  if (valueAt(reply, 'on_shift') == null) throw new BackendError('An answer without a shift');
  const onShift = isExplicitTrue(valueAt(reply, 'on_shift'));
  return {
    onShift,
    startedAt: onShift ? toInstant(valueAt(reply, 'shift.started_at')) : null,
    todaySeconds: toAmount(valueAt(reply, 'today_total_seconds')),
  };
}

export const startShift = (by: Sender, place: { lat?: number; lng?: number }) =>
  changeShift(by, '/driver/shift/start', place, true);

export const endShift = (by: Sender) => changeShift(by, '/driver/shift/end', {}, false);

async function changeShift(by: Sender, path: string, body: object, onShift: boolean) {
  const find = async () => ((await fetchDriverShift()).onShift === onShift ? {} : undefined);
  try {
    return await by.post(path, body, { ifLost: find });
  } catch (error) {
    // The server starts no shift that runs: an earlier try has begun it, or dispatch has.
    const isSo = answerOf(error) && (await find().catch(() => undefined));
    if (!isSo) throw error;
  }
}
