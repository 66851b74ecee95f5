import { queryOptions } from '@tanstack/react-query';

import { readProvince } from '@/core/records/readCity';

import { fetchProvinces } from './directoryApi';
import { readEach } from './values';

/** The provinces with the cities that are served. They hardly ever change. */
export const provincesQuery = queryOptions({
  queryKey: ['provinces'],
  queryFn: async ({ signal }) => readEach(await fetchProvinces(signal), readProvince),
  staleTime: 60 * 60 * 1000,
  gcTime: Infinity,
});
