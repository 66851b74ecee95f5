import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useState } from 'react';

import { provincesQuery } from '@/core/api/provinces';
import { useMenusCity } from '@/directory/cities/menusCity';
import { prepareSearch } from '@/directory/search/multilingualSearch';
import type { Position } from '@/platform/position';

import { getExploreTexts } from './exploreBusiness';
import {
  ALL,
  filterBusinesses,
  listChoices,
  sortByDistance,
  type ExploreFilterId,
} from './exploreFilters';
import { useExploreBusinesses } from './useExploreBusinesses';

/** The businesses on the map, as the customer narrows them down. */
export function useDiscovery(user?: Position) {
  const load = useExploreBusinesses();
  const { businesses } = load;
  const [categoryKey, setCategory] = useState<string>(ALL);
  const [filterId, setFilter] = useState<ExploreFilterId>(ALL);
  const [search, setSearch] = useState('');
  const [selectedKey, setSelected] = useState<string>();

  useEffect(() => prepareSearch(businesses, [getExploreTexts]), [businesses]);
  const middle = useMiddleOfCity();
  // A letter only picks from what is sorted already.
  const sorted = useMemo(() => {
    const nearest = sortByDistance(businesses, user ?? middle, selectedKey);
    // How far it is from the middle of their city tells nobody anything.
    return user ? nearest : nearest.map(({ business }) => ({ business }));
  }, [businesses, user, middle, selectedKey]);
  const { categories, filters } = listChoices(businesses);
  const category = categories.find(({ key }) => key === categoryKey);
  // A choice that a new list no longer offers counts as none.
  const filter = filters.some(({ id }) => id === filterId) ? filterId : ALL;
  const shown = filterBusinesses(businesses, { category, filter, search });
  const found = new Set(shown);
  const nearby = sorted.filter(({ business }) => found.has(business));
  // It doesn't come back when the customer has looked for something else.
  if (selectedKey && !shown.some(({ key }) => key === selectedKey)) setSelected(undefined);
  return {
    ...load,
    shown,
    nearby,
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

/** Where the chosen city is. What the device has kept of it doesn't tell. */
function useMiddleOfCity() {
  const { city } = useMenusCity();
  const { data = [] } = useQuery(provincesQuery);
  const cities = data.flatMap((province) => province.cities);
  return city ? cities.find(({ id }) => String(id) === String(city.id))?.position : undefined;
}

export type Discovery = ReturnType<typeof useDiscovery>;
