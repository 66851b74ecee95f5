/*
 * Draws one scrolling row of tabs: the whole category, its discounted products, and its
 * sub-categories. It holds no selection of its own: a press sends a partial selection up, and the
 * selection that comes back decides which tab is active.
 */
import { stripEmoji } from '@/catalogue/items/itemNames';
import type { MenuCategory } from '@/core/records/menuItem';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { ScrollRow } from '@/kit/ScrollRow';

import { SelectionTab } from './SelectionTab';
import { isSameId, type Selection } from './useMenuBrowsing';

interface Props {
  categories: readonly MenuCategory[];
  selection: Selection;
  onSelect: (selection: Partial<Selection>) => void;
}

/** The parts of one category on its own page, and its offers. */
export function CategoryPageTabs({ categories, selection, onSelect }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { categoryId, subCategoryId, discounted } = selection;
  const category = categories.find(({ id }) => isSameId(id, categoryId));
  const name = stripEmoji(category?.name[locale]);
  // Spread into what each tab sends, so that a press stays on the page of this category.
  const page = { isDetail: true, categoryId };
  return (
    <ScrollRow>
      <SelectionTab
        label={
          name
            ? text('menuPage.allInCategory', undefined, { category: name })
            : text('menuPage.all')
        }
        active={!subCategoryId && !discounted}
        onPress={() => onSelect(page)}
      />
      <SelectionTab
        label={text('menuPage.discounts')}
        icon="material-symbols:percent-discount-outline-rounded"
        active={discounted}
        onPress={() => onSelect({ ...page, discounted: true })}
      />
      {category?.sub_categories.map((part) => {
        // While discounts are shown no part is active, even if subCategoryId is still set. With
        // part 7 chosen and discounts on, a press on 7 sends 7. With discounts off it sends null,
        // which goes back to the whole category.
        const active = !discounted && isSameId(part.id, subCategoryId);
        return (
          <SelectionTab
            key={part.id}
            label={stripEmoji(part.name[locale])}
            active={active}
            onPress={() => onSelect({ ...page, subCategoryId: active ? null : part.id })}
          />
        );
      })}
    </ScrollRow>
  );
}
