import { keep, type State } from '../state';

interface Shifts {
  /** When the running one began. */
  startedAt?: number;
  /** Those that are over. */
  past: { from: number; to: number }[];
}

const HOUR = 3_600_000;

/** By the driver's id. */
const shiftsOf = keep(() => new Map<number, Shifts>());

/** A driver has worked two hours today before anybody looks. */
export function findShifts(state: State, driverId: number): Shifts {
  const all = shiftsOf(state);
  const { startedAt: now } = state;
  const shifts = all.get(driverId) ?? { past: [{ from: now - 3 * HOUR, to: now - HOUR }] };
  all.set(driverId, shifts);
  return shifts;
}

export const isSomebodyOnShift = (state: State) =>
  [...shiftsOf(state).values()].some(({ startedAt }) => startedAt !== undefined);
