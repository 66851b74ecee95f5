/*
 * Builds the part of the menu screen above the products, in one of two layouts chosen by
 * browsing.isHome. The search box, the category controls and the sorting bar are made once and
 * then placed, inside HomeTop on home and in a bordered block elsewhere. The selection comes down
 * from browsing and a choice goes back through its select.
 */
import { StyleSheet, View } from 'react-native';

import { queryClient } from '@/core/api/queryClient';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';
import type { MenuOverview } from '@/core/records/menuOverview';
import { useLocale } from '@/i18n/LocaleProvider';
import { ZEZ_COLORS } from '@/kit/theme';

import type { CardMenu } from './cards/MenuItemCard';
import { CategoryChips } from './CategoryChips';
import { CategoryGrid } from './CategoryGrid';
import { CategoryPageTabs } from './CategoryPageTabs';
import { CategoryTabs } from './CategoryTabs';
import { FashionBar, OffersFilter } from './fashion/FashionBar';
import type { FashionControls } from './fashion/useFashionControls';
import { feedPageQuery } from './feedPageQuery';
import { HomeTop } from './HomeTop';
import { showsCategoryRows } from './MenuContent';
import { ProductSearch } from './ProductSearch';
import { useCategoriesAhead } from './useCategoriesAhead';
import type { MenuBrowsing, Selection } from './useMenuBrowsing';
import type { MenuFeed } from './useMenuFeed';

interface Props {
  menu: MenuOverview;
  categories: readonly MenuCategory[];
  cards: CardMenu;
  browsing: MenuBrowsing;
  feed: MenuFeed;
  /** For a menu of clothes. */
  fashion: FashionControls | null;
  /**
   * Reaches the screen only through the fashion bars, so with fashion null nothing here calls it.
   */
  onFilter: () => void;
  onComboPress: (item: MenuItem) => void;
}

/** All that leads to the products below it: the search box, the categories, the filters. */
export function MenuTop({
  menu,
  categories,
  cards,
  browsing,
  feed,
  fashion,
  onFilter,
  onComboPress,
}: Props) {
  const { selection, select, search, isHome } = browsing;
  const { businessId } = cards;
  const { locale } = useLocale();
  // Loads the feed page of a selection into the query cache for this business and locale.
  // prefetchQuery swallows its errors, so dropping the promise with void leaves no unhandled
  // rejection.
  const prefetch = (to: Partial<Selection>) =>
    void queryClient.prefetchQuery(feedPageQuery(businessId, locale, to));

  // Has to run before the return for home, since hooks must be called in the same order at each
  // render. An active search turns it off even on home.
  useCategoriesAhead(categories, isHome && !search.isActive, prefetch);

  const controls = { categories, selection, onSelect: select, onPrefetch: prefetch };
  const sorting = fashion ? <FashionBar controls={fashion} onFilter={onFilter} /> : null;
  // ProductSearch takes the query only as its first state. A new searchRound changes the key,
  // which mounts a fresh box that begins with the current query.
  const searchBox = (
    <ProductSearch
      key={browsing.searchRound}
      businessId={businessId}
      categories={categories}
      items={feed.items}
      search={search}
      onSearch={browsing.setSearch}
      onSuggestion={browsing.openSuggested}
    />
  );

  if (isHome) {
    return (
      <HomeTop menu={menu} cards={cards} isSearching={search.isActive} onComboPress={onComboPress}>
        <View style={styles.inset}>{searchBox}</View>
        {showsCategoryRows(browsing, feed) ? null : (
          <>
            {search.isActive ? (
              <CategoryChips {...controls} />
            ) : (
              <View style={styles.inset}>
                <CategoryGrid {...controls} items={feed.firstItems} />
              </View>
            )}
            {sorting}
          </>
        )}
      </HomeTop>
    );
  }
  // True for the offers of the whole menu. With discounted and isDetail both set it is false, so
  // the page tabs and the usual sorting bar show; with discounted alone there are no tabs, and
  // clothes get OffersFilter.
  const isOffers = selection.discounted && !selection.isDetail;
  return (
    <View style={[styles.block, isOffers && { paddingTop: 12 }]}>
      {selection.isDetail ? <CategoryPageTabs {...controls} /> : null}
      {selection.isDetail || selection.discounted ? null : <CategoryTabs {...controls} />}
      {isOffers && fashion ? <OffersFilter controls={fashion} onFilter={onFilter} /> : sorting}
      <View style={styles.inset}>{searchBox}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 16 },
  block: {
    gap: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
  },
});
