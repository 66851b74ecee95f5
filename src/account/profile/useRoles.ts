import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import { useUserKey } from '@/core/session/userKey';

import { loadBusinessAccess, loadDriverAccess } from './roleProbes';

export interface Roles {
  ownsBusiness: boolean;
  isDriver: boolean;
  /** False until the server was asked about both. */
  known: boolean;
}

/** What the user is besides a customer. Their record doesn't say, so the server is asked. */
export function useRoles(): Roles {
  const business = useProbe('business', loadBusinessAccess);
  const driver = useProbe('driver', loadDriverAccess);
  return {
    ownsBusiness: business.data ?? false,
    isDriver: driver.data ?? false,
    known: business.isFetched && driver.isFetched,
  };
}

/**
 * An answer holds for as long as the screen lives and the user stays. Only a question that got
 * none is asked again when the user comes back: a dead spot must not cost owners their tools.
 */
function useProbe(role: string, queryFn: () => Promise<boolean>) {
  const userKey = useUserKey();
  const focused = useIsFocused();
  return useQuery({
    queryKey: ['role', role, userKey],
    queryFn,
    enabled: !!userKey && focused,
    staleTime: Infinity,
    gcTime: 0,
  });
}
