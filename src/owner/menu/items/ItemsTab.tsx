import { useDeferredValue, useState } from 'react';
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

interface Props {
  menu: OwnMenu;
  onAdd: () => void;
  onEdit: (item: OwnItem, category: OwnCategory) => void;
  onDelete: (item: OwnItem) => void;
  onToggleHidden: (item: OwnItem) => void;
}

/** All items of a menu, by category, to find and change one. */
export function ItemsTab({ menu, onAdd, ...actions }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { categories, currency } = menu;
  const [typed, setTyped] = useState('');
  const search = useDeferredValue(typed);
  const [keys, setKeys] = useState<{ category?: string; subCategory?: string }>({});
  const category = categories.find(({ key }) => key === keys.category);
  const subCategory = category?.sub_categories.find(({ key }) => key === keys.subCategory);
  const place: Place = { category, subCategory };
  const entries = listMenuEntries(categories, place, search, locale);

  const renderEntry = ({ item: entry }: { item: MenuItemsListEntry }) => {
    switch (entry.type) {
      case 'category':
        return (
          <MenuCategoryNavCard
            category={entry.category}
            onOpen={(category) => setKeys({ category })}
          />
        );
      case 'subcategory':
        return (
          <MenuSubCategoryNavCard
            subCategory={entry.subCategory}
            itemCount={entry.itemCount}
            onOpen={(sub) => setKeys({ category: category?.key, subCategory: sub })}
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
          onChangeText={setTyped}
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
        ListHeaderComponent={
          <CategoryTrail place={place} count={entries.length} onOpen={setKeys} />
        }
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
