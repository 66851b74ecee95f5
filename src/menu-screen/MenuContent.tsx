import type { Ref } from 'react';
import { View } from 'react-native';

import { getProductsTitle } from '@/catalogue/productPresentation';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';

import { CategoryRows } from './CategoryRows';
import { FeedEnd, FeedHeading, WithoutProducts } from './feedStates';
import { MenuTop, type MenuTopProps } from './MenuTop';
import { ProductGrid } from './ProductGrid';
import type { VirtualGridHandle } from './VirtualGrid';

interface Props extends Omit<MenuTopProps, 'hasCategoryRows'> {
  grid: Ref<VirtualGridHandle>;
}

/** The products of the selection, with all that leads to others above them. */
export function MenuContent({ grid, ...props }: Props) {
  const { businessId, currency, browsing, feed, fashion, onAdd, onItemPress } = props;
  const { selection, search, isHome, select } = browsing;
  const text = useText();
  const title = useFeedTitle(props);
  const narrowed = useNarrowing(props);
  const cards = {
    businessId,
    currency,
    isFashion: !!fashion,
    forceDiscountVisual: selection.discounted,
    onAdd,
    onItemClick: onItemPress,
  };

  if (isHome && !search.query && feed.isError && !feed.items.length) {
    return (
      <CategoryRows
        menu={cards}
        categories={props.categories}
        onViewAll={(categoryId) => select({ isDetail: true, categoryId })}
        header={
          <>
            <MenuTop {...props} hasCategoryRows />
            <View style={{ paddingTop: 16, paddingHorizontal: 16 }}>
              <FailureNote
                text={text('menuPage.couldNotLoadItems')}
                button={{ text: text('common.retry'), onPress: feed.loadMore }}
              />
            </View>
          </>
        }
      />
    );
  }
  const items = fashion ? fashion.apply(feed.items) : feed.items;
  return (
    <ProductGrid
      menu={cards}
      ref={grid}
      items={items}
      header={
        <>
          <MenuTop {...props} hasCategoryRows={false} />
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

function useFeedTitle({ browsing: { search, selection } }: MenuBrowsingProps) {
  const text = useText();
  const { locale } = useLocale();
  if (search.query) return text('menuPage.searchMenuItems');
  if (selection.discounted) return text('menuPage.discounts');
  return selection.categoryId ? getProductsTitle(locale) : text('menuPage.allItems');
}

/** What keeps products out, and how to lift it. */
function useNarrowing({ browsing, fashion }: MenuBrowsingProps) {
  const text = useText();
  if (fashion?.filterCount) {
    return {
      text: 'No products match these filters',
      button: { text: 'Clear all', onPress: fashion.clearFilters },
    };
  }
  if (browsing.search.query) {
    return { button: { text: text('menuPage.clearSearch'), onPress: browsing.clearSearch } };
  }
  if (browsing.isHome) return undefined;
  return { button: { text: text('menuPage.allItems'), onPress: () => browsing.select({}) } };
}

type MenuBrowsingProps = Pick<Props, 'browsing' | 'fashion'>;
