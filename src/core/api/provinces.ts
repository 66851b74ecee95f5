import { queryOptions } from '@tanstack/react-query';

import type { City, Province } from '@/core/records/business';

import { fetchProvinces } from './directoryApi';
import { readEach } from './records';

/** The provinces with the cities that are served. They hardly ever change. */
export const provincesQuery = queryOptions({
  queryKey: ['provinces'],
  queryFn: async ({ signal }) =>
    readEach(await fetchProvinces(signal), (province): Province => ({
      ...province,
      cities: readEach(province.cities, (city): City => city),
    })),
  staleTime: 60 * 60 * 1000,
  gcTime: Infinity,
});
