/*
 * Chooses what stands below the top of the menu: the product grid, or rows of categories when the
 * full list failed to load. In both cases the top is placed inside the scrolling list as part of
 * its header. The feed passes through the fashion filters, if there are any, before it reaches the
 * grid. An empty result gets a footer that offers to lift whatever narrows it.
 */
import type { ReactElement, Ref } from 'react';

import type { MenuCategory } from '@/core/records/menuItem';
import { useText } from '@/i18n/LocaleProvider';

import type { CardMenu } from './cards/MenuItemCard';
import { CategoryRows } from './CategoryRows';
import type { FashionControls } from './fashion/useFashionControls';
import { FeedEnd, FeedFailure, FeedHeading, WithoutProducts } from './feedStates';
import { ProductGrid, type ProductGridHandle } from './ProductGrid';
import type { MenuBrowsing } from './useMenuBrowsing';
import type { MenuFeed } from './useMenuFeed';

interface Props {
  grid: Ref<ProductGridHandle>;
  /** All that leads to the products. */
  top: ReactElement;
  cards: CardMenu;
  categories: readonly MenuCategory[];
  browsing: MenuBrowsing;
  feed: MenuFeed;
  fashion: FashionControls | null;
  /** How far up things float over the end of the screen. */
  footRoom: number;
}

/** The products of the selection, or in their place what is known of them. */
export function MenuContent({
  grid,
  top,
  cards,
  categories,
  browsing,
  feed,
  fashion,
  footRoom,
}: Props) {
  // Both hooks run before the early return below, because React needs the same hooks in the same
  // order on each render.
  const title = useFeedTitle(browsing);
  const narrowed = useNarrowing(browsing, fashion);
  if (showsCategoryRows(browsing, feed)) {
    return (
      <CategoryRows
        menu={cards}
        categories={categories}
        footRoom={footRoom}
        onViewAll={(categoryId) => browsing.select({ isDetail: true, categoryId })}
        header={
          <>
            {top}
            <FeedFailure onRetry={feed.loadMore} />
          </>
        }
      />
    );
  }
  // The choice of rows above looks at feed.items before filtering, so filters that leave nothing
  // show an empty grid with its footer, and not the category rows.
  const items = fashion ? fashion.apply(feed.items) : feed.items;
  return (
    <ProductGrid
      ref={grid}
      menu={cards}
      items={items}
      footRoom={footRoom}
      header={
        <>
          {top}
          <FeedHeading title={title} total={feed.total} />
        </>
      }
      footer={
        items.length ? <FeedEnd feed={feed} /> : <WithoutProducts feed={feed} narrowed={narrowed} />
      }
      onEndReached={feed.loadMore}
    />
  );
}

/** Without the list of all products, there are still those that the menu itself brought. */
export const showsCategoryRows = ({ isHome, search }: MenuBrowsing, feed: MenuFeed) =>
  isHome && !search.query && feed.isError && !feed.items.length;

/**
 * The first match wins: a search made within category 4 is titled as a search, and discounts
 * within that category as discounts.
 */
function useFeedTitle({ search, selection }: MenuBrowsing) {
  const text = useText();
  if (search.query) return text('menuPage.searchMenuItems');
  if (selection.discounted) return text('menuPage.discounts');
  return selection.categoryId ? text('menuItems.products') : text('menuPage.allItems');
}

/** What keeps products out, and how to lift it. */
function useNarrowing(browsing: MenuBrowsing, fashion: FashionControls | null) {
  const text = useText();
  if (fashion?.filterCount) {
    return {
      text: 'No products match these filters',
      button: { text: 'Clear all', onPress: fashion.clearFilters },
    };
  }
  if (browsing.search.query) {
    return { button: { text: text('search.clearSearch'), onPress: browsing.clearSearch } };
  }
  if (browsing.isHome) return undefined;
  return { button: { text: text('menuPage.allItems'), onPress: () => browsing.select({}) } };
}
