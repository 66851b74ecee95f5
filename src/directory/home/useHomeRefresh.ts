import { useState } from 'react';

import { queryClient } from '@/core/api/queryClient';

/** Loads again all that the opening screens show; what can't be loaded stays as it was. */
export function useHomeRefresh() {
  const [refreshing, setRefreshing] = useState(false);
  async function onRefresh() {
    setRefreshing(true);
    await queryClient.refetchQueries({ queryKey: ['home'], type: 'active' });
    setRefreshing(false);
  }
  return { refreshing, onRefresh: () => void onRefresh() };
}
