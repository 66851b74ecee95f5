import { useIsFocused } from '@react-navigation/native';
import { useQuery, type QueryFunction, type QueryKey } from '@tanstack/react-query';

interface Options<T, Shown> {
  queryKey: QueryKey;
  queryFn: QueryFunction<T>;
  /** What is shown of the answer. */
  select?: (answer: T) => Shown;
  interval: number;
  /** How old an answer may be before it is asked for again when its screen comes to the front. */
  staleTime?: number;
  enabled?: boolean;
  /** How long an answer is kept while its screen is behind others, or gone. */
  gcTime?: number;
  /** Answers after which nothing has to be asked again until the screen comes back to the front. */
  restsAfter?: (data: T) => boolean;
}

/**
 * Server data that is asked for again and again while its screen is in front, and at each return
 * to the app. Screens behind it, or that show the same data, add no requests.
 */
export function usePolledQuery<T, Shown = T>({
  interval,
  staleTime = interval,
  restsAfter,
  ...query
}: Options<T, Shown>) {
  const focused = useIsFocused();
  return useQuery({
    ...query,
    subscribed: focused,
    staleTime,
    refetchInterval: ({ state: { data } }) =>
      data !== undefined && restsAfter?.(data) ? false : interval,
    refetchOnWindowFocus: 'always',
  });
}
