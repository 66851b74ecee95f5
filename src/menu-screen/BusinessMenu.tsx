import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { MenuCartSheet } from '@/cart/CartSheet';
import { useMenuCartTotals } from '@/cart/menuCartQuantities';
import { getName, stripEmoji } from '@/catalogue/itemNames';
import { getMenuCurrency } from '@/catalogue/prices';
import { getItemIdentity } from '@/catalogue/renderableItems';
import { useMenuOverview } from '@/catalogue/useMenuOverview';
import BottomNavBar from '@/core/chrome/BottomNavBar';
import { BackButton } from '@/core/navigation/BackButton';
import type { Id } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Chip } from '@/kit/Chip';
import { Row } from '@/kit/Row';
import { ScrollRow } from '@/kit/ScrollRow';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';

import { getDeliveryRules } from './deliveryRules';
import { MenuItemDetailSheet } from './item/MenuItemSheet';
import { MenuItemCard } from './MenuItemCard';
import { useAddToCart } from './useAddToCart';
import { useItemSheet } from './useItemSheet';
import { useMenuFeed } from './useMenuFeed';

export function BusinessMenu({ businessId }: { businessId: string }) {
  const text = useText();
  const { locale } = useLocale();
  const navigation = useNavigation();
  const { data: menu } = useMenuOverview(businessId);
  const [categoryId, setCategoryId] = useState<Id | null>(null);
  const feed = useMenuFeed(businessId, locale, { categoryId });
  const { sheet, openItemSheet, closeItemSheet } = useItemSheet(businessId);
  const { addLineToCart, quickAddItem } = useAddToCart(businessId);
  const [cartOpen, setCartOpen] = useState(false);
  const { cartCount } = useMenuCartTotals();
  const currency = getMenuCurrency(menu);
  const categories = menu?.categories ?? [];
  const context = { businessId, business: menu?.business, settings: menu?.settings, currency };

  function openMenuCart() {
    closeItemSheet();
    setCartOpen(true);
  }

  return (
    <>
      <Row style={styles.header}>
        <BackButton />
        <Text preset="heading" anyLanguage>
          {stripEmoji(getName(menu?.business, locale))}
        </Text>
      </Row>
      <FlatList
        data={feed.items}
        numColumns={3}
        keyExtractor={(item) => getItemIdentity(item)}
        columnWrapperStyle={styles.row}
        renderItem={({ item }) => (
          <MenuItemCard item={item} currency={currency} onItemClick={openItemSheet} />
        )}
        onEndReached={feed.loadMore}
        ListHeaderComponent={
          <View style={styles.categories}>
            <ScrollRow>
              <Chip
                text={text('menuPage.all')}
                selected={!categoryId}
                onPress={() => setCategoryId(null)}
              />
              {categories.map((category) => (
                <Chip
                  key={category.id}
                  text={stripEmoji(getName(category, locale))}
                  selected={category.id === categoryId}
                  onPress={() => setCategoryId(category.id ?? null)}
                />
              ))}
            </ScrollRow>
          </View>
        }
        ListFooterComponent={feed.isPending ? <Spinner /> : null}
        contentContainerStyle={styles.list}
      />
      {cartCount > 0 ? (
        <Button text={text('menuPage.viewCart')} onPress={openMenuCart} style={styles.cart} />
      ) : null}
      <BottomNavBar navigation={navigation} />
      <MenuItemDetailSheet
        {...context}
        {...sheet}
        isFashion={menu?.menu_template === 'fashion_catalog'}
        similarItems={[]}
        onClose={closeItemSheet}
        onAdd={addLineToCart}
        onQuickAdd={quickAddItem}
        onViewCart={openMenuCart}
        onSimilarItemPress={openItemSheet}
      />
      <MenuCartSheet
        {...context}
        open={cartOpen}
        deliveryRules={getDeliveryRules(menu)}
        onClose={() => setCartOpen(false)}
        onOpen={() => setCartOpen(true)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: { paddingVertical: 12 },
  categories: { marginHorizontal: -16, paddingBottom: 16 },
  row: { gap: 10 },
  list: { paddingHorizontal: 16, paddingBottom: 140 },
  cart: { position: 'absolute', end: 16, bottom: 100 },
});
