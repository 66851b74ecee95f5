import { useState } from 'react';

import {
  applyFashionCatalogControls,
  fashionSizeBelongsToWearer,
  type FashionCatalogControls,
} from '@/catalogue/fashion/fashionFilters';
import { PAGE_SIZE } from '@/catalogue/menus/menuItemsPages';
import type { WearerType } from '@/catalogue/sizes/fitTerms';
import { fashionFilterSizeKey } from '@/catalogue/sizes/sizeLabels';
import { toNumber } from '@/catalogue/sizes/typedNumber';
import type { MenuItem } from '@/core/records/menuItem';

const NO_FILTERS = {
  wearer: '' as WearerType | '',
  sizes: [] as string[],
  colors: [] as string[],
  minPrice: '',
  maxPrice: '',
};

export type FashionControls = NonNullable<ReturnType<typeof useFashionControls>>;

/** How the customer wants to see clothes; null for another menu. It acts on the device, and at once. */
export function useFashionControls(isFashion: boolean) {
  const [order, setOrder] = useState<Pick<FashionCatalogControls, 'sort' | 'priceDir'>>({
    sort: 'recommend',
    priceDir: 'asc',
  });
  const [filters, setFilters] = useState(NO_FILTERS);
  const change = (changes: Partial<typeof filters>) => setFilters({ ...filters, ...changes });

  const { sizes, colors, minPrice, maxPrice } = filters;
  const bounds = [minPrice, maxPrice].filter((bound) => toNumber(bound) > 0);
  const filterCount = sizes.length + colors.length + bounds.length;
  if (!isFashion) return null;

  return {
    ...order,
    ...filters,
    filterCount,
    /** Whether an item that isn't loaded yet could belong before those that are. */
    needsWholeList: filterCount > 0 || order.sort !== 'recommend',

    apply(items: MenuItem[]) {
      const controls = { ...order, ...filters };
      if (order.sort !== 'recommend') return applyFashionCatalogControls(items, controls);
      // Page by page, as they are loaded on the way: nothing may move that is already looked at.
      return Array.from({ length: Math.ceil(items.length / PAGE_SIZE) }, (_, page) =>
        items.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE),
      ).flatMap((page) => applyFashionCatalogControls(page, controls));
    },

    sortBy(sort: 'recommend' | 'popular') {
      setOrder({ ...order, sort });
    },
    /** A second press turns the order round. */
    sortByPrice() {
      const turned = order.sort === 'price' && order.priceDir === 'asc';
      setOrder({ sort: 'price', priceDir: turned ? 'desc' : 'asc' });
    },

    chooseWearer(choice: WearerType) {
      const wearer = choice === filters.wearer ? '' : choice;
      change({ wearer, sizes: sizes.filter((size) => fashionSizeBelongsToWearer(size, wearer)) });
    },
    toggleSize: (size: string) => change({ sizes: toggle(sizes, size, fashionFilterSizeKey) }),
    toggleColor: (color: string) => change({ colors: toggle(colors, color, toLowerCase) }),
    setMinPrice: (price: string) => change({ minPrice: price }),
    setMaxPrice: (price: string) => change({ maxPrice: price }),
    clearFilters: () => setFilters(NO_FILTERS),
  };
}

const toLowerCase = (text: string) => text.toLowerCase();

/** Takes a choice out, in whatever form it was made, or adds it. */
function toggle(chosen: string[], choice: string, keyOf: (choice: string) => string) {
  const others = chosen.filter((each) => keyOf(each) !== keyOf(choice));
  return others.length < chosen.length ? others : [...chosen, choice];
}
