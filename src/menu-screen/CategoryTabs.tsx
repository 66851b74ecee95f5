/*
 * Draws a bar of category tabs and, when the chosen category has sub-categories, a second row for
 * those. The selection comes in from the parent and both rows only report changes to it. The lower
 * row knows nothing but ids of parts, so CategoryTabs puts the categoryId beside them on the way
 * up. A touch goes to onPrefetch and the completed press to onSelect.
 */
import { StyleSheet, View } from 'react-native';

import { stripEmoji } from '@/catalogue/items/itemNames';
import type { MenuCategory } from '@/core/records/menuItem';
import type { Id } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { ScrollRow } from '@/kit/ScrollRow';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { SelectionTab } from './SelectionTab';
import { isSameId, type Selection } from './useMenuBrowsing';

interface Props {
  categories: readonly MenuCategory[];
  selection: Selection;
  onSelect: (selection: Partial<Selection>) => void;
  onPrefetch: (selection: Partial<Selection>) => void;
}

/** All categories beside the chosen one, and below them the parts of that one. */
export function CategoryTabs({ categories, selection, onSelect, onPrefetch }: Props) {
  const { locale } = useLocale();
  const { categoryId, subCategoryId } = selection;
  // This is -1 when no category matches. Then no tab is marked, categories[-1] is undefined, and
  // parts falls back to an empty list, so the lower row isn't drawn.
  const chosen = categories.findIndex(({ id }) => isSameId(id, categoryId));
  const parts = categories[chosen]?.sub_categories ?? [];
  return (
    <View>
      <View role="tablist" style={styles.bar}>
        <ScrollRow shown={chosen} gap={4}>
          {categories.map(({ id = null, name }, i) => (
            <Touchable
              key={id}
              role="tab"
              aria-selected={i === chosen}
              onPress={() => onSelect({ categoryId: id })}
              onPressIn={() => onPrefetch({ categoryId: id })}
              style={[styles.tab, i === chosen && styles.chosen]}
            >
              <Text
                anyLanguage
                size={14}
                weight={i === chosen ? 'bold' : 'medium'}
                color={i === chosen ? ZEZ_COLORS.card : '#DCD5F0'}
                numberOfLines={1}
              >
                {stripEmoji(name[locale])}
              </Text>
            </Touchable>
          ))}
        </ScrollRow>
      </View>
      {parts.length ? (
        <SubCategoryTabs
          parts={parts}
          chosen={subCategoryId}
          onSelect={(id) => onSelect({ categoryId, subCategoryId: id })}
          onPrefetch={(id) => onPrefetch({ categoryId, subCategoryId: id })}
        />
      ) : null}
    </View>
  );
}

interface SubCategoryTabsProps {
  parts: readonly MenuCategory[];
  /**
   * Null stands for the whole category, without one of its parts chosen.
   */
  chosen: Id | null;
  onSelect: (id: Id | null) => void;
  onPrefetch: (id: Id | null) => void;
}

function SubCategoryTabs({ parts, chosen, onSelect, onPrefetch }: SubCategoryTabsProps) {
  const text = useText();
  const { locale } = useLocale();
  // The first tab stands for the whole category and has null as its id. It moves the parts on by
  // one: the first part is at index 1. That is why the index for ScrollRow is looked up in tabs
  // and not in parts.
  const tabs = [
    { id: null, label: text('menuPage.all') },
    ...parts.map((part) => ({ id: part.id ?? null, label: stripEmoji(part.name[locale]) })),
  ];
  return (
    <View role="tablist" style={styles.parts}>
      <ScrollRow shown={tabs.findIndex(({ id }) => isSameId(id, chosen))}>
        {tabs.map(({ id, label }) => (
          <SelectionTab
            key={id}
            label={label}
            active={isSameId(id, chosen)}
            // A second press shows the whole category again.
            onPress={() => onSelect(isSameId(id, chosen) ? null : id)}
            onPressIn={() => onPrefetch(id)}
          />
        ))}
      </ScrollRow>
    </View>
  );
}

/**
 * A tab has its bottom border of 3 from the start, transparent until it is chosen. Choosing it
 * then changes only the color of the border, and the name doesn't move.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: ZEZ_COLORS.purple },
  tab: {
    minHeight: 46,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderBottomWidth: 3,
    borderColor: 'transparent',
  },
  chosen: { borderColor: ZEZ_COLORS.yellow },
  parts: { paddingTop: 10, backgroundColor: ZEZ_COLORS.card },
});
