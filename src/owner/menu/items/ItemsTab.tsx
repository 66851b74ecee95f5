/*
 * Lets the owner browse and search a menu and pick an item to change. The open place and the typed
 * words are in `view`, which the parent keeps: chips, cards and the search field send their
 * changes up through onView. The next render looks up the keys in the menu and has listMenuEntries
 * make the rows. Those are split in two: items go through the grid, cards for categories and their
 * parts stand in its footer.
 */
import { startTransition, useState, type Dispatch, type SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Notice } from '@/kit/Notice';
import { SearchField } from '@/kit/SearchField';
import { ZEZ_COLORS } from '@/kit/theme';
import { VirtualGrid } from '@/menu-screen/VirtualGrid';

import type { OwnItem, OwnMenu } from '../records/ownMenu';
import type { ItemsOnTheWay } from '../useOwnMenu';
import { CategoryTrail } from './CategoryTrail';
import { MenuCategoryNavCard, MenuSubCategoryNavCard } from './MenuNavCards';
import { MENU_ITEM_ROW_HEIGHT, MenuItemRow } from './MenuItemRow';
import { listMenuEntries, type Place } from './menuItemsList';

/** What of the menu is listed. */
export interface ItemsView {
  /**
   * Kept as typed, with spaces and capitals; listMenuEntries trims and lowercases it for itself.
   */
  typed: string;
  /** Their keys. */
  category?: string;
  /**
   * Counts only along with `category`, since it is looked up among the parts of that one.
   */
  subCategory?: string;
}

interface Props {
  menu: OwnMenu;
  view: ItemsView;
  onView: Dispatch<SetStateAction<ItemsView>>;
  onTheWay: ItemsOnTheWay;
  onAdd: () => void;
  onEdit: (item: OwnItem) => void;
  onDelete: (item: OwnItem) => void;
  onToggleHidden: (item: OwnItem) => void;
}

/** All items of a menu, by category, to find and change one. */
export function ItemsTab({ menu, view, onView, onTheWay, ...actions }: Props) {
  const { onAdd, onEdit, onDelete, onToggleHidden } = actions;
  const text = useText();
  const { locale } = useLocale();
  const { categories, currency } = menu;
  // Keeps the search but replaces both keys. With typed 'tea', category 'a' and subCategory 'b',
  // open({ category: 'a' }) gives typed 'tea' and category 'a': the part is gone because the old
  // keys are not spread. The updater reads the latest view, so a tap doesn't undo a letter typed
  // just before.
  const open = (keys: Omit<ItemsView, 'typed'>) => onView((now) => ({ typed: now.typed, ...keys }));
  // Found anew from the key at each render, so a reloaded menu brings its new records. A key that
  // is no longer there finds nothing, and the list falls back to the level above.
  const category = categories.find(({ key }) => key === view.category);
  const subCategory = category?.sub_categories.find(({ key }) => key === view.subCategory);
  const place: Place = { category, subCategory };
  // Items and cards together: 3 items and 2 parts make 5 entries, which is also the count that the
  // header shows.
  const entries = listMenuEntries(categories, place, view.typed, locale);

  // The grid plans with one height for its rows, at a font scale of 1 that is 114 + 10 = 124.
  // Cards have another height, hence the footer. Inside renderItem, `place` is the style given by
  // the grid and `category` that of the entry; both hide the outer names.
  return (
    <View style={{ flex: 1 }}>
      <View style={styles.tools}>
        <ItemSearch initial={view.typed} onType={(typed) => onView((now) => ({ ...now, typed }))} />
        <Button icon="solar:add-linear" text={text('menuManagement.addItem')} onPress={onAdd} />
      </View>
      <VirtualGrid
        // Another place begins at its top.
        key={`${category?.key}/${subCategory?.key}`}
        items={entries.filter((entry) => entry.type === 'item')}
        columns={1}
        rowHeight={MENU_ITEM_ROW_HEIGHT + GAP}
        background={ZEZ_COLORS.background}
        footRoom={24 - GAP}
        renderItem={({ item, category }, _column, place) => (
          <View style={[place, styles.item]}>
            <MenuItemRow
              item={item}
              category={category}
              currency={currency}
              onTheWay={onTheWay.get(String(item.id))}
              onEdit={onEdit}
              onDelete={onDelete}
              onToggleHidden={onToggleHidden}
            />
          </View>
        )}
        header={
          <View style={styles.part}>
            <CategoryTrail place={place} count={entries.length} onOpen={open} />
            {entries.length ? null : (
              <Notice icon="solar:box-linear" title={text(emptyText(view.typed, place))} />
            )}
          </View>
        }
        footer={
          <View style={styles.part}>
            {entries.map((entry) =>
              entry.type === 'category' ? (
                <MenuCategoryNavCard
                  key={entry.id}
                  category={entry.category}
                  onOpen={(key) => open({ category: key })}
                />
              ) : entry.type === 'subcategory' ? (
                <MenuSubCategoryNavCard
                  key={entry.id}
                  subCategory={entry.subCategory}
                  itemCount={entry.itemCount}
                  onOpen={(key) => open({ category: category?.key, subCategory: key })}
                />
              ) : null,
            )}
          </View>
        }
      />
    </View>
  );
}

interface SearchProps {
  initial: string;
  onType: (typed: string) => void;
}

/** The text stays in here, so that a letter is seen before the items that it finds. */
function ItemSearch({ initial, onType }: SearchProps) {
  const text = useText();
  // `initial` is read at the first render only. After that the field goes by its own state, and
  // mounted anew it begins with the words that the parent has kept.
  const [typed, setTyped] = useState(initial);
  return (
    <SearchField
      value={typed}
      onChangeText={(words) => {
        // Has to stay outside the transition, or the field itself would lag behind the keys.
        setTyped(words);
        // React may put this off and drop a half-done list when the next letter comes.
        startTransition(() => onType(words));
      }}
      placeholder={text('menuManagement.searchItemsByNameOrBarcode')}
    />
  );
}

function emptyText(search: string, { category, subCategory }: Place) {
  // Asked first: with words typed, an empty list means that nothing was found, not that the place
  // is empty. Spaces alone don't count, just as in listMenuEntries.
  if (search.trim()) return 'menuManagement.noItemsFound';
  if (subCategory) return 'menuManagement.noItemsInSubCategory';
  return category ? 'menuManagement.noItemsInCategory' : 'menuManagement.noMenuCategoriesYet';
}

/**
 * Stands below its first use, which works because ItemsTab reads it only when it renders, after
 * the whole module has run.
 */
const GAP = 10;

const styles = StyleSheet.create({
  tools: { gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  part: { gap: GAP, paddingHorizontal: 16, paddingBottom: GAP },
  item: { start: 16, end: 16 },
});
