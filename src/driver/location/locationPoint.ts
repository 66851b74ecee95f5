import { readFiniteNumber } from '@/core/api/values';
import type { PositionFix } from '@/platform/position';

/** Where the driver is, as the server is told. What isn't known is left out. */
export interface DriverLocation {
  lat: number;
  lng: number;
  /** In metres. */
  accuracy?: number;
  /** In metres a second. */
  speed?: number;
  /** In degrees from the north. */
  heading?: number;
  app_state: string;
}

/** One that may be told later. */
export interface DriverLocationPoint extends DriverLocation {
  recorded_at: string;
}

/** Nothing for a fix without a place. */
export function toLocation(fix: PositionFix, appState: string): DriverLocation | null {
  const lat = readFiniteNumber(fix.latitude);
  const lng = readFiniteNumber(fix.longitude);
  if (lat === undefined || lng === undefined) return null;
  const accuracy = readFiniteNumber(fix.accuracy);
  const speed = readFiniteNumber(fix.speed);
  const heading = readFiniteNumber(fix.heading);
  return {
    lat,
    lng,
    ...(accuracy !== undefined && { accuracy: Math.round(accuracy) }),
    ...(speed !== undefined && speed >= 0 && { speed }),
    ...(heading !== undefined && heading >= 0 && { heading }),
    app_state: appState,
  };
}

export function toPoint(fix: PositionFix, appState: string): DriverLocationPoint | null {
  const location = toLocation(fix, appState);
  const measuredAt = readFiniteNumber(fix.timestamp) ?? 0;
  const time = measuredAt > 0 ? measuredAt : Date.now();
  return location && { ...location, recorded_at: new Date(time).toISOString() };
}
