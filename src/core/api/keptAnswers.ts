import type { Query, QueryKey } from '@tanstack/react-query';

import { appVersion } from '@/platform/appInfo';
import { keyValueStore } from '@/platform/keyValueStore';

import { queryClient } from './queryClient';

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: {
      /** Gives what the next start of the app needs of an answer, which is then kept on the device. */
      keep?: (data: never) => unknown;
    };
  }
}

interface KeptAnswers {
  /** Another version of the app may read answers in another way. */
  version: string;
  answers: { queryKey: QueryKey; data: unknown }[];
}

const ENTRY = 'kept_answers';

/** Answers come in a bunch when a screen opens, and writing them must not hold it up. */
const WRITE_DELAY_MS = 3000;

let restored: Promise<void> | undefined;

/** Puts the answers of the last run into memory, and from then on keeps those that arrive. */
export const restoreKeptAnswers = () => (restored ??= restore());

async function restore() {
  try {
    const stored = await keyValueStore.get(ENTRY);
    const { version, answers } = JSON.parse(stored ?? '{}') as Partial<KeptAnswers>;
    for (const { queryKey, data } of (version === appVersion && answers) || []) {
      // They count as old, so whoever shows them asks the server as well.
      const isNews = queryClient.getQueryData(queryKey) === undefined;
      if (isNews) queryClient.setQueryData(queryKey, data, { updatedAt: 0 });
    }
  } catch (error) {
    console.warn('Error reading kept answers:', error);
  }
  let timer: ReturnType<typeof setTimeout>;
  queryClient.getQueryCache().subscribe((event) => {
    if (event.type !== 'updated' || event.action.type !== 'success' || !keeps(event.query)) return;
    clearTimeout(timer);
    timer = setTimeout(write, WRITE_DELAY_MS);
  });
}

const keeps = ({ meta, state }: Query) => !!meta?.keep && state.data !== undefined;

async function write() {
  const answers = queryClient
    .getQueryCache()
    .getAll()
    .filter(keeps)
    .map(({ queryKey, meta, state }) => ({
      queryKey,
      data: meta!.keep!(state.data as never),
    }));
  const kept: KeptAnswers = { version: appVersion, answers };
  await keyValueStore
    .set(ENTRY, JSON.stringify(kept))
    .catch((error) => console.warn('Error keeping answers:', error));
}
