import { kilometresBetween, type Position } from '@/platform/position';

import type { City } from './city';

/** How far from a served city its customers can be, in kilometres. */
const REACH_KM = 80;

/** The served city that a place belongs to, if any is within reach. */
export function nearestCity(cities: City[], position: Position) {
  const [nearest] = cities
    .flatMap((city) =>
      city.position ? [{ city, distance: kilometresBetween(city.position, position) }] : [],
    )
    .sort((one, other) => one.distance - other.distance);
  return nearest && nearest.distance <= REACH_KM ? nearest.city : undefined;
}
