import { queryClient } from '@/core/api/queryClient';
import { useOneAtATime } from '@/kit/useOneAtATime';

/** Loads again all that the opening screens show; what can't be loaded stays as it was. */
export function useHomeRefresh() {
  const { run, busy } = useOneAtATime(() =>
    queryClient.refetchQueries({ queryKey: ['home'], type: 'active' }),
  );
  return { refreshing: busy, onRefresh: () => void run() };
}
