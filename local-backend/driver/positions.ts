/*
 * Takes in where drivers are and keeps one position for each, the newest by the time it was
 * recorded. Single reports and batches both go through readPoint, which checks and converts, and
 * then savePosition, which decides whether the point replaces the known one.
 */
import type { Position } from '../maps/streets';
import { isRecord, ok, refuse } from '../protocol';
import { keep, type State } from '../state';
import { driversOnly } from './driversOnly';
import { findShifts } from './shiftTimes';

interface Point extends Position {
  at: number;
}

const LARGEST_BATCH = 200;

/** The newest of each driver, by the driver's id. */
const positionsOf = keep(() => new Map<number, Point>());

export const findDriver = (state: State, driverId: number): Position | undefined =>
  positionsOf(state).get(driverId);

/** Positions can come late, and then are older than what is known. */
export function savePosition(state: State, driverId: number, point: Point) {
  const known = positionsOf(state).get(driverId);
  // At equal times the later arrival wins. Because of this check, a batch may be sent in any order
  // and still ends with its newest point.
  if (!known || known.at <= point.at) positionsOf(state).set(driverId, point);
}

export const reportPosition = driversOnly(({ person, body }, state) => {
  const point = readPoint(body);
  if (!point) return refuse(422, 'This is no place.');
  savePosition(state, person.id, point);
  return ok({});
});

export const reportPositions = driversOnly(({ person, body }, state) => {
  const sent = Array.isArray(body.points) ? body.points : [];
  const points = sent.map(readPoint);
  // One bad point refuses the whole batch before anything is saved. 200 points pass, 201 do not,
  // and a body without a list counts as empty.
  if (!sent.length || sent.length > LARGEST_BATCH || points.includes(undefined)) {
    return refuse(422, `Send 1 to ${LARGEST_BATCH} places.`);
  }
  for (const point of points) savePosition(state, person.id, point!);
  return ok({ on_shift: findShifts(state, person.id).startedAt !== undefined });
});

/** Nothing for what is no place on the earth. */
export function readPoint(sent: unknown): Point | undefined {
  if (!isRecord(sent)) return undefined;
  const { lat, lng, recorded_at } = sent;
  // Without a time the point counts as recorded now; an unreadable time becomes NaN and fails
  // isFinite below.
  const at = recorded_at === undefined ? Date.now() : Date.parse(String(recorded_at));
  const isPlace = typeof lat === 'number' && typeof lng === 'number' && Number.isFinite(at);
  // The limits themselves are valid places, and NaN fails the comparisons.
  return isPlace && Math.abs(lat) <= 90 && Math.abs(lng) <= 180 ? { lat, lon: lng, at } : undefined;
}
