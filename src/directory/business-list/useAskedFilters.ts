import { useEffect, useState } from 'react';

import type { BusinessFilters } from './businessFilters';

const PAUSE_MS = 300;

/**
 * The filters as the server is asked for them: what is typed counts once the user pauses. What is
 * taken away counts at once.
 */
export function useAskedFilters(filters: BusinessFilters) {
  const [asked, setAsked] = useState(filters);
  const isTyping = filters.search !== '' && filters.search !== asked.search;
  if (!isTyping && filters !== asked) setAsked(filters);
  useEffect(() => {
    if (!isTyping) return;
    const timer = setTimeout(setAsked, PAUSE_MS, filters);
    return () => clearTimeout(timer);
  }, [isTyping, filters]);
  return asked;
}
