/*
 * Joins the state of the menu screen and hands it to the views. What is browsed and searched
 * becomes a selection, the selection drives the feed, and the feed's items go to the content, the
 * filter sheet and the similar items. The sheets are siblings of the content, each opened by state
 * held here or in a hook. While one of them is open, the screen leaves the back button alone.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { MenuCartSheet } from '@/cart/sheet/CartSheet';
import BottomNavBar from '@/core/chrome/BottomNavBar';
import { safeGoBack } from '@/core/navigation/safeGoBack';
import type { MenuItem } from '@/core/records/menuItem';
import type { MenuOverview } from '@/core/records/menuOverview';
import { useLocale } from '@/i18n/LocaleProvider';
import { useBackPress } from '@/platform/useBackPress';

import { CartButton, useCartButtonReach } from './CartButton';
import { ComboClosedModal } from './combo/ComboClosedModal';
import { FashionFilterSheet } from './fashion/FashionFilterSheet';
import { useFashionControls } from './fashion/useFashionControls';
import { MenuItemDetailSheet } from './item/MenuItemSheet';
import { MenuContent } from './MenuContent';
import { MenuHeader } from './MenuHeader';
import { MenuTop } from './MenuTop';
import type { ProductGridHandle } from './ProductGrid';
import { useAddToCart } from './useAddToCart';
import { useFoundItems } from './useFoundItems';
import { useItemSheet } from './useItemSheet';
import { useMenuBrowsing } from './useMenuBrowsing';
import type { useMenuCart } from './useMenuCart';
import { useMenuFeed } from './useMenuFeed';
import { useSimilarItems } from './useSimilarItems';

interface Props {
  businessId: string;
  menu: MenuOverview;
  cart: ReturnType<typeof useMenuCart>;
}

/** The menu itself, and the sheets that open above it. */
export function LoadedMenu({ businessId, menu, cart }: Props) {
  const { locale } = useLocale();
  const navigation = useNavigation();
  const { business, settings, currency, categories, is_fashion: isFashion } = menu;
  // Shared by the item sheet and the cart sheet, so both work with the same business, settings and
  // currency.
  const shop = { businessId, business, settings, currency };

  const grid = useRef<ProductGridHandle>(null);
  // The scroll waits for the next frame and reads the ref only then. The ref is empty while
  // MenuContent shows category rows in place of the grid, hence the optional call.
  const browsing = useMenuBrowsing(() => {
    requestAnimationFrame(() => grid.current?.scrollToTop());
  });
  // This has to come before the feed, which needs to know whether the filters call for the whole
  // list.
  const fashion = useFashionControls(isFashion);
  // The search text is kept apart from the rest of the selection, and joins it here for the feed.
  const selection = { ...browsing.selection, query: browsing.search.query };
  const isInFront = useIsFocused();
  const answers = useMenuFeed(businessId, locale, selection, {
    needsWholeList: fashion?.needsWholeList,
    isInFront,
  });
  const feed = useFoundItems(answers, browsing, categories);

  const { addLineToCart, quickAddItem } = useAddToCart(businessId);
  const { sheet, openItemSheet, closeItemSheet } = useItemSheet(businessId);
  // With the sheet closed the item is null, so an item that was looked at earlier isn't passed on.
  const similarItems = useSimilarItems(sheet.open ? sheet.item : null, {
    businessId,
    categories,
    items: feed.items,
    isFashion,
  });
  const cards = {
    businessId,
    currency,
    isFashion,
    forceDiscountVisual: browsing.selection.discounted,
    onAdd: quickAddItem,
    onItemClick: openItemSheet,
  };
  // The grid is told to keep the item in reach only once adding has succeeded. Cards above the
  // grid use quickAddItem directly, since the grid has no place to keep for them.
  async function addFromGrid(item: MenuItem) {
    if (await quickAddItem(item)) grid.current?.keepInReach(item.id);
  }
  const gridCards = { ...cards, onAdd: addFromGrid };
  // Zero until BottomNavBar reports its height. The button's reach follows from it, and the
  // content gets 12 more than that: a reach of 100 gives a footRoom of 112.
  const [footHeight, setFootHeight] = useState(0);
  const buttonReach = useCartButtonReach(footHeight);
  const [isFilterOpen, setFilterOpen] = useState(false);
  const [closedCombo, setClosedCombo] = useState<MenuItem | null>(null);

  // A step back within the menu comes first. Only when stepBack returns something falsy does the
  // screen itself go back. The arrow in the header and the phone's button share this.
  const handleMenuBack = () => browsing.stepBack() || safeGoBack(navigation);
  // A sheet that is open takes the phone's back button itself.
  const isCovered = sheet.open || isFilterOpen || !!closedCombo || cart.isOpen;
  // Any new sheet or modal on this screen has to be counted in isCovered, or back would move the
  // menu beneath it.
  useBackPress(isInFront && !isCovered, handleMenuBack);

  // A combo that can't be ordered now opens the modal instead of the item sheet.
  function openFeaturedCombo(item: MenuItem) {
    if (item.is_available_now) openItemSheet(item);
    else setClosedCombo(item);
  }

  return (
    <>
      <MenuHeader
        menu={menu}
        isHome={browsing.isHome}
        discounted={browsing.selection.discounted}
        onBack={handleMenuBack}
      />
      <MenuContent
        grid={grid}
        top={
          <MenuTop
            menu={menu}
            categories={categories}
            cards={cards}
            browsing={browsing}
            feed={feed}
            fashion={fashion}
            onFilter={() => setFilterOpen(true)}
            onComboPress={openFeaturedCombo}
          />
        }
        cards={gridCards}
        categories={categories}
        browsing={browsing}
        feed={feed}
        fashion={fashion}
        footRoom={buttonReach + 12}
      />
      <CartButton reach={buttonReach} onPress={cart.openMenuCart} />
      <BottomNavBar navigation={navigation} onHeightChange={setFootHeight} />

      <MenuItemDetailSheet
        {...shop}
        {...sheet}
        isFashion={isFashion}
        categories={categories}
        similarItems={similarItems}
        onClose={closeItemSheet}
        onAdd={addLineToCart}
        onQuickAdd={quickAddItem}
        onViewCart={() => {
          // The item sheet closes first, so that the cart doesn't open with it still there.
          closeItemSheet();
          cart.openMenuCart();
        }}
        onSimilarItemPress={openItemSheet}
      />
      <ComboClosedModal item={closedCombo} onClose={() => setClosedCombo(null)} />
      {fashion ? (
        <FashionFilterSheet
          open={isFilterOpen}
          onClose={() => setFilterOpen(false)}
          controls={fashion}
          categories={categories}
          items={feed.items}
        />
      ) : null}
      <MenuCartSheet
        {...shop}
        open={cart.isOpen}
        deliveryRules={menu.delivery_rules}
        onClose={cart.handleCartSheetClose}
        onOpen={cart.reopenCart}
      />
    </>
  );
}
