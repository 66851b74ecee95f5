import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import { useUserKey } from '@/core/session/userKey';
import { useLastShown } from '@/kit/useLastShown';

import { readOwnBusinesses, readSingleBusiness } from './ownBusiness';
import { bodyOrNothing, getFinishedBusinesses, getOpenBusiness } from './panel/businessPanelApi';

/**
 * The businesses whose registration is complete, with those that wait for Ziruzi or were refused.
 * Each screen that shows them asks anew when it comes into view; what was loaded stays meanwhile.
 */
export const useOwnBusinesses = () =>
  useOwnerQuery('businesses', async () =>
    readOwnBusinesses(await bodyOrNothing(getFinishedBusinesses())),
  );

/** The newest registration that isn't approved: being filled in, waiting, or refused. */
export const useOpenBusiness = () =>
  useOwnerQuery('open-business', async () =>
    readSingleBusiness(await bodyOrNothing(getOpenBusiness())),
  );

const RETRY_MS = 5000;

function useOwnerQuery<T>(name: string, queryFn: () => Promise<T>) {
  const userKey = useUserKey();
  const { data, error, errorUpdateCount, refetch } = useQuery({
    queryKey: ['owner', name, userKey],
    queryFn,
    enabled: !!userKey,
    subscribed: useIsFocused(),
    staleTime: 0,
    // Orders are listened for behind other screens too, where nobody is subscribed to this.
    gcTime: Infinity,
    // A panel without its businesses is of no use, so it tries again by itself.
    refetchInterval: ({ state: { status } }) => (status === 'error' ? RETRY_MS : false),
  });
  // Without any data a new try takes the error back, and each would make the screen blink. Of the
  // next user's question, nothing has failed yet.
  const lastError = useLastShown(error);
  const failure = data === undefined && errorUpdateCount > 0 ? lastError : error;
  return { data, error: failure, isError: !!failure, refetch };
}
