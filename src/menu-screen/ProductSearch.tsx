import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Suggested } from '@/catalogue/search/followSuggestion';
import { normalizeSearchText } from '@/catalogue/search/searchText';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';
import { useText } from '@/i18n/LocaleProvider';
import { SearchField } from '@/kit/SearchField';

import { ProductSuggestions } from './ProductSuggestions';
import type { Search } from './useMenuBrowsing';

const DELAY_MS = 240;

interface Props {
  businessId: string;
  categories: readonly MenuCategory[];
  /** The items that the list shows. */
  items: readonly MenuItem[];
  /** What the box begins with. */
  search: Search;
  /** Told when the box is used or left, and of its text once the customer pauses. */
  onSearch: (search: Search) => void;
  onSuggestion: (suggested: Suggested) => void;
}

/**
 * Searches the menu while it is typed. The text stays in here, so that a key press draws the box and
 * its suggestions, and nothing else of the screen.
 */
export function ProductSearch({ search, onSearch, onSuggestion, ...known }: Props) {
  const text = useText();
  const { isActive, query } = search;
  const [typed, setTyped] = useState(query);
  // A letter is seen first, and what it suggests in the next frame.
  const shown = useDeferredValue(typed);

  const report = useEffectEvent(() => {
    const next = normalizeSearchText(typed) && typed.trim();
    if (next !== query) onSearch({ isActive: true, query: next });
  });
  useEffect(() => {
    const timer = setTimeout(() => report(), normalizeSearchText(typed) ? DELAY_MS : 0);
    return () => clearTimeout(timer);
  }, [typed]);

  function activate() {
    if (isActive) return;
    onSearch({ isActive: true, query });
  }

  function clear() {
    setTyped('');
    onSearch({ isActive: false, query: '' });
  }

  return (
    <View style={styles.search}>
      <SearchField
        value={typed}
        onChangeText={(next) => {
          setTyped(next);
          activate();
        }}
        onFocus={activate}
        placeholder={text('menuPage.searchProducts')}
        onClear={clear}
        clearable={isActive}
      />
      {isActive ? <ProductSuggestions {...known} typed={shown} onSelect={onSuggestion} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  search: { gap: 8 },
});
