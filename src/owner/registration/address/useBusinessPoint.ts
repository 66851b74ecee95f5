import { useEffect, useRef, useState } from 'react';

import { locate } from '@/platform/locate';
import { kilometresBetween, type Position } from '@/platform/position';

/** As far as the larger cities reach from their middle. */
const CITY_KM = 15;

type Search = Promise<Position | null | undefined>;

/**
 * Moves the point of a business: by hand, to the device, or to a city. What is slow to answer doesn't
 * move a point that was set meanwhile, and what doesn't answer moves nothing.
 */
export function useBusinessPoint(point: Position | undefined, move: (point: Position) => void) {
  const moves = useRef(0);
  const locating = useRef<Search>(null);
  const [search, setSearch] = useState<'device' | 'city'>();

  /** Tells whether nothing else has moved the point meanwhile. */
  async function follow(kind: 'device' | 'city', found: Search) {
    const own = (moves.current += 1);
    setSearch(kind);
    const answer = await found.catch(() => null);
    if (own !== moves.current) return false;
    setSearch(undefined);
    if (answer) move(answer);
    return true;
  }

  /** Tells whether anybody still waits in vain for what the device says. */
  async function requestUserLocation() {
    const found = locate({ last: 'otherwise' });
    locating.current = found;
    const isAwaited = await follow('device', found);
    if (locating.current === found) locating.current = null;
    return { isMissing: isAwaited && !(await found) };
  }

  /** In the city, the device and whoever set the point by hand know more than its middle. */
  async function goToCity(found: Search) {
    const device = locating.current;
    const isInside = async (place: Position | null | undefined) => {
      const middle = await found;
      return !!place && !!middle && kilometresBetween(place, middle) < CITY_KM;
    };
    const settled = await follow(
      'city',
      isInside(point).then((stays) => (stays ? null : found)),
    );
    if (!settled || !device) return;
    await follow(
      'device',
      device.then(async (fix) => ((await isInside(fix)) ? fix : null)),
    );
  }

  useEffect(() => {
    const counter = moves;
    // Nobody sees any more where a late answer would put the point.
    return () => void (counter.current += 1);
  }, []);

  return {
    search,
    requestUserLocation,
    goToCity,
    setByHand(picked: Position) {
      moves.current += 1;
      setSearch(undefined);
      move(picked);
    },
  };
}
