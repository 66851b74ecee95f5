import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { listMenuItems } from '@/catalogue/categories/menuCategories';
import { followSuggestion, type Suggested } from '@/catalogue/search/followSuggestion';
import { getMenuSearchSuggestions } from '@/catalogue/search/menuSearch';
import { mergeSearchableItems, prepareMenuSearch } from '@/catalogue/search/searchIndex';
import { normalizeSearchText } from '@/catalogue/search/searchText';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';
import { useLocale } from '@/i18n/LocaleProvider';
import { SearchSuggestions } from '@/kit/SearchSuggestions';

import { menuSearchQuery } from './menuSearchQuery';

const DELAY_MS = 180;

interface Props {
  businessId: string;
  categories: readonly MenuCategory[];
  items: readonly MenuItem[];
  typed: string;
  onSelect: (suggested: Suggested) => void;
}

/** What the text may become: at once from what is known of the menu, and soon from all of it. */
export function ProductSuggestions({ businessId, categories, items, typed, onSelect }: Props) {
  const { locale } = useLocale();
  const asked = useLastPause(typed.trim());
  const { data: found = [] } = useQuery(menuSearchQuery(businessId, locale, asked));
  const known = mergeSearchableItems([listMenuItems(categories, locale), found, items]);
  useEffect(() => prepareMenuSearch(known), [known]);

  const wanted = normalizeSearchText(typed);
  const suggestions = getMenuSearchSuggestions(known, typed, 6);
  return (
    <SearchSuggestions
      // The text itself would only stand between the box and what it found.
      suggestions={suggestions.filter((each) => normalizeSearchText(each) !== wanted)}
      onSelect={(suggestion) => onSelect(followSuggestion(suggestion, known, categories))}
    />
  );
}

/** The text as it was when nobody had typed for a moment. */
function useLastPause(text: string) {
  const [settled, setSettled] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), text ? DELAY_MS : 0);
    return () => clearTimeout(timer);
  }, [text]);
  return settled;
}
