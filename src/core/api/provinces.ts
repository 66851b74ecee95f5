import { queryOptions } from '@tanstack/react-query';

import type { Province } from '@/core/records/business';

import { fetchProvinces } from './directoryApi';
import { isRecord } from './records';

/** The provinces with the cities that are served. They hardly ever change. */
export const provincesQuery = queryOptions({
  queryKey: ['provinces'],
  queryFn: async () => (await fetchProvinces()).filter(isRecord) as Province[],
  staleTime: 60 * 60 * 1000,
  gcTime: Infinity,
});
