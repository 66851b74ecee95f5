/*
 * Lets the owner choose the category of an item and, where that category has parts, one of them.
 * Both fields are drawn by `CategorySelect`, which opens a sheet with a search. The draft holds
 * the ids in `place`, and a choice goes back through `change`; the state kept here is whether a
 * sheet is open.
 */
import { useState } from 'react';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { ChoiceSheet } from '@/kit/ChoiceSheet';
import { SelectField } from '@/kit/SelectField';

import { countSubCategories } from '../items/MenuNavCards';
import { getCategorySearchText } from '../items/menuItemsList';
import { findOwnCategory } from '../records/identity';
import type { OwnCategory, OwnSubCategory } from '../records/ownMenu';
import type { ItemDraft } from './itemDraft';

interface Props {
  draft: ItemDraft;
  change: (changes: Partial<ItemDraft>) => void;
  categories: readonly OwnCategory[];
  error?: string;
}

/** Where in the menu an item stands: its category, and a part of it where there are parts. */
export function CategoryFields({ draft, change, categories, error }: Props) {
  const text = useText();
  // Choosing a category sets `part` to '', since the former part belonged to the former category.
  // Choosing a part spreads `place`, so the category stays.
  const { place } = draft;
  // When the id in the draft fits no category, this is undefined: the first field shows its
  // placeholder and the second is not drawn.
  const category = findOwnCategory(categories, place.category);
  return (
    <>
      <CategorySelect
        label={`${text('menuManagement.itemCategory')} *`}
        search={text('menuManagement.searchCategories')}
        none={text('menuManagement.noMenuCategoriesYet')}
        noneFound={text('menuManagement.noMatchingCategories')}
        categories={categories}
        selected={category?.id}
        onSelect={(id) => change({ place: { category: id, part: '' } })}
        error={error}
      />
      {category?.sub_categories.length ? (
        <CategorySelect
          label={text('menuManagement.subCategory')}
          search={text('menuManagement.searchSubCategories')}
          noneFound={text('menuManagement.noMatchingSubCategories')}
          categories={category.sub_categories}
          selected={place.part}
          onSelect={(id) => change({ place: { ...place, part: id } })}
        />
      ) : null}
    </>
  );
}

interface SelectProps {
  /**
   * May end in ' *', the mark of a required field, which the title of the sheet drops.
   */
  label: string;
  search: string;
  /** What is said when there are none, and when none fits what is typed. */
  none?: string;
  noneFound: string;
  /**
   * Serves both levels: what a category has beyond a subcategory is optional here, so the count
   * below may get undefined.
   */
  categories: readonly (OwnSubCategory & Partial<OwnCategory>)[];
  selected?: string;
  onSelect: (id: string) => void;
  error?: string;
}

function CategorySelect({ label, categories, selected, onSelect, error, ...texts }: SelectProps) {
  const text = useText();
  const { locale } = useLocale();
  const [open, setOpen] = useState(false);
  // Built at each render, so the labels follow the locale. The search reads `words` and not the
  // label shown.
  const choices = categories.map((category) => ({
    value: category.id,
    label: category.name[locale],
    sign: category.icon || undefined,
    about: countSubCategories(text, category.sub_categories?.length),
    words: getCategorySearchText(category),
  }));
  return (
    <>
      <SelectField
        label={label}
        placeholder={text('menuManagement.itemCategoryPlaceholder')}
        value={choices.find(({ value }) => value === selected)?.label}
        open={open}
        onPress={() => setOpen(true)}
        error={error}
      />
      <ChoiceSheet
        open={open}
        onClose={() => setOpen(false)}
        title={label.replace(' *', '')}
        choices={choices}
        selected={selected}
        onSelect={onSelect}
        none={texts.none}
        search={{
          placeholder: texts.search,
          none: choices.length ? texts.noneFound : texts.none,
          // What is typed is trimmed and put in lower case, so ' Piz ' looks for 'piz'; `words`
          // must be in lower case already to match. An empty search finds all choices, as any
          // string includes ''.
          find: (typed) =>
            choices.filter(({ words }) => words.includes(typed.trim().toLowerCase())),
        }}
      />
    </>
  );
}
