import { useEffect, useEffectEvent } from 'react';

import type { MenuCategory } from '@/core/records/menuItem';
import type { Id } from '@/core/records/serverRecord';

const MOST_AHEAD = 4;
const FIRST_AFTER_MS = 160;
const DISTANCE_MS = 220;

/**
 * Loads the beginning of the first categories while the customer looks at the whole menu, one after
 * the other, so that the menu itself comes first.
 */
export function useCategoriesAhead(
  categories: readonly MenuCategory[],
  isWanted: boolean,
  onPrefetch: (selection: { categoryId: Id }) => void,
) {
  const load = useEffectEvent((i: number) => onPrefetch({ categoryId: categories[i]!.id! }));
  const count = Math.min(MOST_AHEAD, categories.length);
  useEffect(() => {
    if (!isWanted) return;
    const timers = Array.from({ length: count }, (_, i) =>
      setTimeout(() => load(i), FIRST_AFTER_MS + i * DISTANCE_MS),
    );
    return () => timers.forEach(clearTimeout);
  }, [isWanted, count]);
}
