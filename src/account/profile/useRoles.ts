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
 * Who has a role keeps it for as long as the screen lives. Whoever has none may get it meanwhile, by a
 * registration or its approval, so each visit asks again.
 */
function useProbe(role: string, queryFn: () => Promise<boolean>) {
  const userKey = useUserKey();
  const focused = useIsFocused();
  return useQuery({
    queryKey: ['role', role, userKey],
    queryFn,
    enabled: !!userKey && focused,
    staleTime: ({ state }) => (state.data ? Infinity : 0),
    gcTime: 0,
  });
}
