import { useEffect, useRef, useState } from 'react';

import { askToLocate, getCurrentPosition, getLastPosition } from '@/platform/location';
import { kilometresBetween, type Position } from '@/platform/position';

const LONGEST_FIX_MS = 10000;

/** As far as the larger cities reach from their middle. */
const CITY_KM = 15;

/**
 * Moves the point of a business: by hand, to the device, or to a city. What is slow to answer doesn't
 * move a point that was set meanwhile, and what doesn't answer moves nothing.
 */
export function useBusinessPoint(point: Position | undefined, move: (point: Position) => void) {
  const moves = useRef(0);
  const [search, setSearch] = useState<'device' | 'city'>();

  async function follow(kind: 'device' | 'city', found: Promise<Position | null | undefined>) {
    const own = (moves.current += 1);
    setSearch(kind);
    const answer = await found.catch(() => null);
    if (own !== moves.current) return;
    setSearch(undefined);
    if (answer) move(answer);
  }

  useEffect(() => {
    const counter = moves;
    // Nobody sees any more where a late answer would put the point.
    return () => void (counter.current += 1);
  }, []);

  return {
    search,
    requestUserLocation: () => follow('device', locate()),
    /** A point that is in the city already is more exact, and stays. */
    goToCity(found: Promise<Position | null | undefined>) {
      const isInside = (middle: Position) => !!point && kilometresBetween(point, middle) < CITY_KM;
      const middle = found.then((city) => (city && isInside(city) ? null : city));
      return follow('city', middle);
    },
    setByHand(picked: Position) {
      moves.current += 1;
      setSearch(undefined);
      move(picked);
    },
  };
}

async function locate() {
  if (!(await askToLocate())) return null;
  return getCurrentPosition(LONGEST_FIX_MS).catch(() => getLastPosition());
}
