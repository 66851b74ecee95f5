import { useDeferredValue, useState } from 'react';

import type { Position } from '@/platform/position';

import {
  ALL,
  filterBusinesses,
  listCategories,
  listFilters,
  sortByDistance,
  type ExploreFilterId,
} from './exploreFilters';
import { useExploreBusinesses } from './useExploreBusinesses';

/** The businesses on the map, as the customer narrows them down. */
export function useDiscovery(user?: Position) {
  const { businesses, ...load } = useExploreBusinesses();
  const [categoryKey, setCategory] = useState<string>(ALL);
  const [filterId, setFilter] = useState<ExploreFilterId>(ALL);
  const [search, setSearch] = useState('');
  const [selectedKey, setSelected] = useState<string>();
  // The field shows each letter at once; the list and the map follow.
  const deferredSearch = useDeferredValue(search);

  const categories = listCategories(businesses);
  const category = categories.find(({ key }) => key === categoryKey);
  const filters = listFilters(businesses);
  // A choice that a new list no longer offers counts as none.
  const filter = filters.some(({ id }) => id === filterId) ? filterId : ALL;
  const shown = filterBusinesses(businesses, { category, filter, search: deferredSearch });
  // It doesn't come back when the customer has looked for something else.
  if (selectedKey && !shown.some(({ key }) => key === selectedKey)) setSelected(undefined);
  return {
    ...load,
    shown,
    nearby: sortByDistance(shown, user, selectedKey),
    categories,
    category: category?.key ?? ALL,
    setCategory,
    filters,
    filter,
    setFilter,
    search,
    setSearch,
    selectedKey,
    setSelected,
  };
}

export type Discovery = ReturnType<typeof useDiscovery>;
