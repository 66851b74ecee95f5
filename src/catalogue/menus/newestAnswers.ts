import type { QueryKey } from '@tanstack/react-query';

import { queryClient } from '@/core/api/queryClient';

/** Makes room for one more answer of a kind. Those on a screen stay in any case. */
export function keepNewestAnswers(queryKey: QueryKey, most: number) {
  const cache = queryClient.getQueryCache();
  cache
    .findAll({ queryKey, type: 'inactive', fetchStatus: 'idle' })
    .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt)
    .slice(most - 1)
    .forEach((query) => cache.remove(query));
}
