import { useEffect, useState } from 'react';

import { usePositionsCame } from '../location/positionsCame';

/** A phone that can tell where it is has done so by then. Some have no service that could. */
const LONGEST_SEARCH_MS = 60_000;

/**
 * Whether others see a driver on shift, or not yet, or not at all. A phone without a location service
 * takes up the tracking like any other, and never tells a position.
 */
export function useSighting(onShift: boolean): 'seen' | 'sought' | 'unseen' {
  const came = usePositionsCame();
  const isSought = onShift && !came;
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isSought) return;
    const timer = setTimeout(setIsLate, LONGEST_SEARCH_MS, true);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isSought]);
  if (came) return 'seen';
  return isSought && isLate ? 'unseen' : 'sought';
}
