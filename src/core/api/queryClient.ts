import { focusManager, QueryClient } from '@tanstack/react-query';

import { onAppState } from '@/platform/appState';

/** Whatever polls rests while the app is in the background, and looks again when it returns. */
focusManager.setEventListener(onAppState);

/** Holds the server's data for the run. A query's key names all that its answer depends on. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { retry: false, networkMode: 'always', staleTime: 30000 },
    // Kept back until there is a connection again, it would come when nobody expects it any more.
    mutations: { networkMode: 'always' },
  },
});

/** Loads again whatever is in view and couldn't be loaded, not only what says so. */
export const retryFailed = () =>
  queryClient.refetchQueries({
    type: 'active',
    predicate: ({ state }) => state.status === 'error',
  });
