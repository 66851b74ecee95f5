import { useIsFocused } from '@react-navigation/native';
import {
  hashKey,
  useQuery,
  type QueryFunction,
  type QueryKey,
  type UseQueryOptions,
} from '@tanstack/react-query';

import { within } from '@/platform/within';

interface Options<T, Shown> {
  queryKey: QueryKey;
  queryFn: QueryFunction<T>;
  /** What is known without asking, and since when. */
  initialData?: () => T | undefined;
  initialDataUpdatedAt?: number;
  /** What is shown of the answer. */
  select?: (answer: T) => Shown;
  /** From one answer to the next question. */
  interval: number;
  /** How old an answer may be before it is asked for again when its screen comes to the front. */
  staleTime?: number;
  enabled?: boolean;
  /** How long an answer is kept while its screen is behind others, or gone. */
  gcTime?: number;
  /** Answers after which nothing has to be asked again until the screen comes back to the front. */
  restsAfter?: (data: T) => boolean;
  /**
   * What is new can't wait: an answer that takes so long, and much longer than the one before, counts as
   * lost.
   */
  overdueAfter?: number;
  /** Goes on while other screens are in front, and other tabs of a browser. */
  behindScreens?: boolean;
}

/** How long the last load of each query took; nothing after an answer that got lost. */
const loadTimes = new Map<string, number>();
/** The line may be well again by then. */
const LONGEST_PAUSE_MS = 15000;

/**
 * Server data that is asked for again and again while its screen is in front, and at each return
 * to the app. Screens behind it, or that show the same data, add no requests.
 */
export function usePolledQuery<T, Shown = T>(options: Options<T, Shown>) {
  const focused = useIsFocused();
  return useQuery({ ...polled(options), subscribed: focused || !!options.behindScreens });
}

/** The same as options, for several questions at once. */
export function polled<T, Shown>({
  queryFn,
  interval,
  staleTime = interval,
  restsAfter,
  overdueAfter,
  behindScreens = false,
  ...query
}: Options<T, Shown>): UseQueryOptions<T, Error, Shown> {
  return {
    ...query,
    async queryFn(context) {
      const name = hashKey(context.queryKey);
      const former = loadTimes.get(name);
      const begun = Date.now();
      const answer = Promise.resolve(queryFn(context));
      if (overdueAfter && former !== undefined) {
        loadTimes.delete(name);
        await within(Math.max(overdueAfter, 3 * former), answer);
      }
      return answer.finally(() => loadTimes.set(name, Date.now() - begun));
    },
    staleTime,
    refetchInterval({ queryHash, state: { data, status } }) {
      // After a failure, an old answer says nothing.
      if (status === 'success' && restsAfter?.(data!)) return false;
      // A line that is slow shall have room for other things as well.
      return Math.max(interval, Math.min(LONGEST_PAUSE_MS, loadTimes.get(queryHash) ?? 0));
    },
    refetchIntervalInBackground: behindScreens,
    refetchOnWindowFocus: 'always',
  };
}
