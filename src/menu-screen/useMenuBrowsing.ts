import { useState } from 'react';

import type { Id } from '@/core/records/serverRecord';

/** Which part of the menu is looked at. */
export interface Selection {
  /** The page of one category, which the rows of the categories lead to. */
  isDetail: boolean;
  categoryId: Id | null;
  subCategoryId: Id | null;
  discounted: boolean;
}

const EVERYTHING: Selection = {
  isDetail: false,
  categoryId: null,
  subCategoryId: null,
  discounted: false,
};
const NO_SEARCH = { isActive: false, query: '' };

export type MenuBrowsing = ReturnType<typeof useMenuBrowsing>;

/** What the customer chose and searched for, and the way back out of it. */
export function useMenuBrowsing(onSelect: () => void) {
  const [selection, setSelection] = useState(EVERYTHING);
  const [search, setSearch] = useState(NO_SEARCH);
  // A search box that is cleared from outside begins anew.
  const [searchRound, setSearchRound] = useState(0);
  const isHome = !selection.isDetail && !isNarrowed(selection);

  function select(next: Partial<Selection>) {
    setSelection({ ...EVERYTHING, ...next });
    onSelect();
  }

  function clearSearch() {
    setSearch(NO_SEARCH);
    setSearchRound(searchRound + 1);
  }

  return {
    selection,
    isHome,
    search,
    searchRound,
    select,
    setSearch,
    clearSearch,
    /** Undoes the latest step; false when there is none. */
    stepBack() {
      if (search.isActive || search.query) {
        clearSearch();
      } else if (isHome) {
        return false;
      } else {
        select(EVERYTHING);
      }
      return true;
    },
  };
}

const isNarrowed = ({ categoryId, subCategoryId, discounted }: Selection) =>
  categoryId !== null || subCategoryId !== null || discounted;

export const isSameId = (one: unknown, other: unknown) => String(one) === String(other);
