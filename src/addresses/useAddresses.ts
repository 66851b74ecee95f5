import { queryOptions, useQuery } from '@tanstack/react-query';

import { useUserKey } from '@/core/session/userKey';

import { fetchAddresses } from './addressApi';

/** The saved addresses of a user, in the server's order. */
export const addressesQuery = (userKey: string | null) =>
  queryOptions({
    queryKey: ['addresses', userKey],
    queryFn: ({ signal }) => fetchAddresses(signal),
  });

/** Each screen that shows them asks anew, and shows what is known meanwhile. */
export const useAddresses = () =>
  useQuery({ ...addressesQuery(useUserKey()), refetchOnMount: 'always' });
