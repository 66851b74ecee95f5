/*
 * Tells the server the driver's position from three sources: a timer that measures anew, the
 * phone's own watch, and the moments when the app comes to the front or leaves it. Each fix goes
 * through `tell`, which posts one at a time and swallows a failed post, since nothing is queued
 * here. The returned function ends all three.
 */
import { getAppState, onAppState } from '@/platform/appState';
import {
  askToLocate,
  getLastFix,
  measurePosition,
  offersLocation,
  watchPosition,
} from '@/platform/location';
import type { PositionFix } from '@/platform/position';

import { DRIVER_LOCATION_INTERVAL_MS, LOCATION_STEPS } from './backgroundTracking';
import { postDriverLocation } from './locationApi';
import { toLocation } from './locationPoint';
import { oneAtATime } from './oneAtATime';
import { notePosition } from './positionsCame';

const LONGEST_FIX_MS = 10000;

/** Tells the server where the driver is while the app is open; gives the function that ends it. */
export function startLocationUpdates() {
  const endings: (() => void)[] = [];
  // The ending can be asked for while the permission question is still open, when `endings` is
  // empty. `begin` checks this afterwards and then sets up nothing.
  let ended = false;

  // Positions that come while one is being sent are dropped: the next one is never far.
  const report = oneAtATime(async (fix: PositionFix, appState: string = getAppState()) => {
    const location = toLocation(fix, appState);
    if (location && !ended) await postDriverLocation(location);
  });
  const tell = (fix: PositionFix, appState?: string) => {
    notePosition();
    return report(fix, appState).catch(() => undefined);
  };
  // A measurement may outlast the 5 seconds between two ticks; the ticks that come meanwhile are
  // skipped.
  const measure = oneAtATime(async () => {
    const fix = await measurePosition(LONGEST_FIX_MS).catch(() => null);
    if (fix) void tell(fix);
  });

  async function begin() {
    if (!(await askToLocate().catch(() => false)) || ended) return;
    void measure();
    const timer = setInterval(() => void measure(), DRIVER_LOCATION_INTERVAL_MS);
    endings.push(
      () => clearInterval(timer),
      watchPosition(LOCATION_STEPS, (fix) => void tell(fix)),
      onAppState((foreground) => void (foreground ? measure() : tellLast())),
    );
  }
  async function tellLast() {
    const last = await getLastFix().catch(() => null);
    if (last) void tell(last, 'background');
  }

  if (offersLocation) void begin();
  return () => {
    ended = true;
    for (const end of endings) end();
  };
}
