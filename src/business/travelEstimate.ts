import type { TravelEstimate } from '@/core/records/travelEstimate';
import { kilometresBetween, readPosition, type Position } from '@/platform/position';

// The labels are English in every language of the app.

const WALKING_KM_PER_HOUR = 5;
const DRIVING_KM_PER_HOUR = 35;

/** How far it is between two places; nothing when one of them isn't known. */
export const getDistanceInfo = (from?: Position | null, to?: Position | null) =>
  from && to
    ? getTravelEstimate(getDistanceKm(from.latitude, from.longitude, to.latitude, to.longitude))
    : undefined;

/** Takes numbers and their texts; nothing unless all four can be read. */
export function getDistanceKm(
  ...[fromLatitude, fromLongitude, toLatitude, toLongitude]: [unknown, unknown, unknown, unknown]
) {
  const from = readPosition(fromLatitude, fromLongitude);
  const to = readPosition(toLatitude, toLongitude);
  return from && to ? kilometresBetween(from, to) : undefined;
}

export function getTravelEstimate(distanceKm?: number): TravelEstimate | undefined {
  if (distanceKm === undefined || !Number.isFinite(distanceKm)) return undefined;
  return {
    distanceKm,
    distanceLabel: `${formatDistance(distanceKm)} away`,
    walkingLabel: `${formatDuration((distanceKm / WALKING_KM_PER_HOUR) * 60)} walk`,
    drivingLabel: `${formatDuration((distanceKm / DRIVING_KM_PER_HOUR) * 60)} drive`,
  };
}

export function formatDistance(km?: number) {
  if (km === undefined) return '';
  return km < 1 ? `${Math.round(km * 1000)} m` : `${km.toFixed(1)} km`;
}

export function formatDuration(minutes: number) {
  if (!Number.isFinite(minutes)) return '';
  if (minutes < 1) return '<1 min';
  if (minutes < 60) return `${Math.round(minutes)} min`;
  const whole = Math.round(minutes);
  const [hours, rest] = [Math.floor(whole / 60), whole % 60];
  return rest ? `${hours} hr ${rest} min` : `${hours} hr`;
}
