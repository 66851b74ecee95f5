/*
 * Draws chips for everything, for discounts and for each category in the order given. It keeps no
 * selection of its own: a press only hands one to `onSelect`, and the first chip is drawn as
 * selected throughout.
 */
import { stripEmoji } from '@/catalogue/items/itemNames';
import type { MenuCategory } from '@/core/records/menuItem';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Chip } from '@/kit/Chip';
import { ScrollRow } from '@/kit/ScrollRow';

import type { Selection } from './useMenuBrowsing';

interface Props {
  categories: readonly MenuCategory[];
  /**
   * Gets just what the chip sets: `{}` for everything, or a single key such as `{ categoryId: 7
   * }`.
   */
  onSelect: (selection: Partial<Selection>) => void;
}

/** The ways into the menu while it is searched: in one row, so that what is found stays in view. */
export function CategoryChips({ categories, onSelect }: Props) {
  const text = useText();
  const { locale } = useLocale();
  return (
    <ScrollRow>
      <Chip selected text={text('menuPage.all')} onPress={() => onSelect({})} />
      <Chip
        selected={false}
        text={text('menuPage.discounts')}
        onPress={() => onSelect({ discounted: true })}
      />
      {categories.map((category) => (
        <Chip
          key={category.id}
          selected={false}
          text={stripEmoji(category.name[locale])}
          onPress={() => onSelect({ categoryId: category.id })}
        />
      ))}
    </ScrollRow>
  );
}
