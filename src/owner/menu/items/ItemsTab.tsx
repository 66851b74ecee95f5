import { useDeferredValue } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Notice } from '@/kit/Notice';
import { SearchField } from '@/kit/SearchField';

import type { OwnCategory, OwnItem, OwnMenu } from '../records/ownMenu';
import { CategoryTrail } from './CategoryTrail';
import { MenuCategoryNavCard, MenuSubCategoryNavCard } from './MenuNavCards';
import { MenuItemRow } from './MenuItemRow';
import { listMenuEntries, type MenuItemsListEntry, type Place } from './menuItemsList';

/** What of the menu is listed. */
export interface ItemsView {
  typed: string;
  /** Their keys. */
  category?: string;
  subCategory?: string;
}

interface Props {
  menu: OwnMenu;
  view: ItemsView;
  onView: (view: ItemsView) => void;
  onAdd: () => void;
  onEdit: (item: OwnItem, category: OwnCategory) => void;
  onDelete: (item: OwnItem) => void;
  onToggleHidden: (item: OwnItem) => void;
}

/** All items of a menu, by category, to find and change one. */
export function ItemsTab({ menu, view, onView, onAdd, ...actions }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { categories, currency } = menu;
  const { typed } = view;
  const search = useDeferredValue(typed);
  const open = (keys: Omit<ItemsView, 'typed'>) => onView({ typed, ...keys });
  const category = categories.find(({ key }) => key === view.category);
  const subCategory = category?.sub_categories.find(({ key }) => key === view.subCategory);
  const place: Place = { category, subCategory };
  const entries = listMenuEntries(categories, place, search, locale);

  const renderEntry = ({ item: entry }: { item: MenuItemsListEntry }) => {
    switch (entry.type) {
      case 'category':
        return (
          <MenuCategoryNavCard
            category={entry.category}
            onOpen={(key) => open({ category: key })}
          />
        );
      case 'subcategory':
        return (
          <MenuSubCategoryNavCard
            subCategory={entry.subCategory}
            itemCount={entry.itemCount}
            onOpen={(key) => open({ category: category?.key, subCategory: key })}
          />
        );
      case 'item':
        return (
          <MenuItemRow
            item={entry.item}
            category={entry.category}
            currency={currency}
            {...actions}
          />
        );
    }
  };

  return (
    <View style={{ flex: 1 }}>
      <View style={styles.tools}>
        <SearchField
          value={typed}
          onChangeText={(words) => onView({ ...view, typed: words })}
          placeholder={text('menuManagement.searchItemsByNameOrBarcode')}
        />
        <Button icon="solar:add-linear" text={text('menuManagement.addItem')} onPress={onAdd} />
      </View>
      <FlatList
        // Another place begins at its top.
        key={`${category?.key}/${subCategory?.key}`}
        data={entries}
        keyExtractor={({ id }) => id}
        renderItem={renderEntry}
        initialNumToRender={8}
        maxToRenderPerBatch={8}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ListHeaderComponent={<CategoryTrail place={place} count={entries.length} onOpen={open} />}
        ListEmptyComponent={
          <Notice icon="solar:box-linear" title={text(emptyText(search, place))} />
        }
      />
    </View>
  );
}

function emptyText(search: string, { category, subCategory }: Place) {
  if (search.trim()) return 'menuManagement.noItemsFound';
  if (subCategory) return 'menuManagement.noItemsInSubCategory';
  return category ? 'menuManagement.noItemsInCategory' : 'menuManagement.noMenuCategoriesYet';
}

const styles = StyleSheet.create({
  tools: { gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  list: { gap: 10, paddingHorizontal: 16, paddingBottom: 24 },
});
