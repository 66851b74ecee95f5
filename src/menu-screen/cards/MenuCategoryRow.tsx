/*
 * Lays out one category of the menu: a heading with its count, a staggered feed of preview
 * products and, where there is more to see, a button that hands the category's id to onViewAll.
 * Fashion menus take another path through the same parts: no icon or emoji, the count as a
 * subtitle and four products at most.
 */
import { StyleSheet, View } from 'react-native';

import { getPreviewItems } from '@/catalogue/categories/readMenuCategory';
import { stripEmoji } from '@/catalogue/items/itemNames';
import type { MenuCategory } from '@/core/records/menuItem';
import type { Id } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';

import { CountPill } from './CountPill';
import type { CardMenu } from './MenuItemCard';
import { PatternedProductFeed } from './PatternedProductFeed';

interface Props {
  menu: CardMenu;
  category: MenuCategory;
  onViewAll: (categoryId: Id) => void;
}

/** A category with its first products, and the way to all of them. */
export function MenuCategoryRow({ menu, category, onViewAll }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // A category without an id gets no button, as onViewAll would have nothing to open.
  const { id, icon, has_more: hasMore } = category;
  const items = getPreviewItems(category);
  const { isFashion } = menu;
  // With 12 products, a fashion row says "12 products" under its title; other rows show 12 in the
  // pill and "(12)" on the button.
  const { total_count: total } = category;
  const name = category.name[locale];
  const all = text('menuPage.allCategories');
  return (
    <View style={styles.category}>
      <SectionHead
        icon={icon && !isFashion ? <Text>{icon}</Text> : undefined}
        title={isFashion ? stripEmoji(name) : name}
        subtitle={isFashion ? `${total} products` : undefined}
      >
        {total > 0 && !isFashion ? <CountPill count={total} /> : null}
      </SectionHead>
      <PatternedProductFeed menu={menu} items={isFashion ? items.slice(0, 4) : items} />
      {id && (isFashion || hasMore) ? (
        <Button
          kind="soft"
          text={isFashion ? all : `${all} (${total})`}
          onPress={() => onViewAll(id)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  category: { paddingTop: 20 },
});
