import { useState } from 'react';

import type { Suggested } from '@/catalogue/search/followSuggestion';
import type { MenuItem } from '@/core/records/menuItem';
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
export interface Search {
  isActive: boolean;
  query: string;
  /** What is known to be there, from a suggestion. */
  found?: MenuItem[];
}

const NO_SEARCH: Search = { isActive: false, query: '' };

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

  function beginSearch(next: Search) {
    setSearch(next);
    setSearchRound(searchRound + 1);
  }
  const clearSearch = () => beginSearch(NO_SEARCH);

  return {
    selection,
    isHome,
    search,
    searchRound,
    select,
    setSearch,
    clearSearch,
    /** Suggestions come from the whole menu, whatever part of it is looked at. */
    openSuggested(suggested: Suggested) {
      const isCategory = 'categoryId' in suggested;
      select(isCategory ? suggested : EVERYTHING);
      beginSearch(isCategory ? NO_SEARCH : { isActive: true, ...suggested });
    },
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
