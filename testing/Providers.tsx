import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useState, type ReactNode } from 'react';

import { LocaleProvider } from '@/i18n/LocaleProvider';

// An answer shows at once, not a tick later.
notifyManager.setScheduler(queueMicrotask);

export const createClient = () =>
  new QueryClient({
    defaultOptions: { queries: { retry: false }, mutations: { networkMode: 'always' } },
  });

interface Props {
  /** Where what is drawn later shares what is known and on its way; else a new one. */
  client?: QueryClient;
  children: ReactNode;
}

/** What the app has around everything. */
export function Providers({ client: shared, children }: Props) {
  const [client] = useState(shared ?? createClient);
  return (
    <QueryClientProvider client={client}>
      <LocaleProvider>{children}</LocaleProvider>
    </QueryClientProvider>
  );
}
