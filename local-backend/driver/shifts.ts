/*
 * Starts and ends a driver's shifts and adds up the time worked today. The handlers share the
 * record that findShifts gives and change it in place: startedAt is set only while a shift runs,
 * and ending it moves the span into past.
 */
import { letGoOn } from '../orders/decisions';
import { ok, refuse } from '../protocol';
import type { State } from '../state';
import { driversOnly } from './driversOnly';
import { readPoint, savePosition } from './positions';
import { findShifts } from './shiftTimes';

export const readShift = driversOnly(({ person }, state) => {
  const { startedAt, past } = findShifts(state, person.id);
  const midnight = new Date().setHours(0, 0, 0, 0);
  // Only the piece after midnight counts: a shift from 23:00 to 01:00 adds 3600 seconds, and one
  // that ended yesterday adds 0 instead of a negative number.
  const seconds = past.reduce(
    (total, { from, to }) => total + Math.max(0, to - Math.max(from, midnight)) / 1000,
    0,
  );
  return ok({
    on_shift: startedAt !== undefined,
    ...(startedAt && { shift: { started_at: new Date(startedAt).toISOString() } }),
    today_total_seconds: Math.floor(seconds),
  });
});

export const startShift = driversOnly(({ person, body }, state) => {
  const shifts = findShifts(state, person.id);
  if (shifts.startedAt) return refuse(422, 'Your shift is running already.');
  shifts.startedAt = Date.now();
  // The place is optional: the shift has begun even if the body holds none.
  const point = readPoint(body);
  if (point) savePosition(state, person.id, point);
  return ok({});
});

export const endShift = driversOnly(({ person }, state) => {
  endShiftOf(state, person.id);
  return ok({});
});

/** What waited for this driver goes to others. */
export function endShiftOf(state: State, driverId: number) {
  const shifts = findShifts(state, driverId);
  if (shifts.startedAt) shifts.past.push({ from: shifts.startedAt, to: Date.now() });
  // Cleared before the orders go on, so isSomebodyOnShift does not count this driver by then.
  delete shifts.startedAt;
  for (const order of state.orders) {
    if (order.waitsAt === 'confirmed') letGoOn(state, order);
  }
}
