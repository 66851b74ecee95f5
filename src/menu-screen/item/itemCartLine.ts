/*
 * Turns an item and what is chosen for it into the line that the cart holds. The price, the
 * variant and the selections come ready from `configured`; the texts are put together here from
 * the lists, by looking up what `choices` names. Names and labels go in as whole records by
 * language, next to the one text in `lang`.
 */
import { stripEmojis } from '@/catalogue/items/itemNames';
import { describeSelections } from '@/catalogue/options/selections';
import { getLocalizedVariantOptionLabel } from '@/catalogue/options/variants';
import { getItemPictures } from '@/catalogue/pictures/galleries';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { Localized } from '@/core/records/localized';
import type { MenuItem, MenuVariant } from '@/core/records/menuItem';
import { readLocalized } from '@/core/records/readLocalized';
import type { AppLanguage } from '@/i18n/languages';

import type { ConfiguredItem } from './configureItem';
import type { ItemChoiceLists, ItemChoices } from './itemChoices';

interface Configuration {
  item: MenuItem;
  lists: ItemChoiceLists;
  choices: ItemChoices;
  configured: ConfiguredItem;
}

/** An item with its choices, as the cart holds it. */
export function buildItemCartLine(
  { item, lists, choices, configured }: Configuration,
  qty: number,
  lang: AppLanguage,
): MenuCartLine {
  const { variant, optionSelections, comboSelections } = configured;
  // Walks the lists and not the choices, so the labels stand in the order of the groups and their
  // options, whatever was tapped first.
  const optionLabels = joinTexts(
    lists.groups.flatMap((group) =>
      group.options.filter(({ id }) => choices.options[group.id]?.includes(id)),
    ),
  );
  const comboLabels = joinTexts(
    lists.slots.flatMap((slot) =>
      slot.choices.filter((choice) => choice.choice_item_id === choices.combo[slot.id]),
    ),
  );
  const names = stripEmojis(item.name);
  // Decided for each language by itself: the first text that isn't empty wins, from combo to
  // options to variant. The variant is described only when the other two are empty.
  const labels = readLocalized(
    (language) =>
      comboLabels[language] || optionLabels[language] || describeVariant(variant, language),
  );
  return {
    item_id: item.id,
    name: names[lang],
    price: configured.unitPrice,
    qty,
    variant_id: variant?.id ?? null,
    label: labels[lang] || null,
    color: variant?.color || null,
    size: variant?.size || null,
    ...describeSelections(optionSelections, comboSelections),
    option_selection_label: optionLabels[lang] || null,
    combo_selection_label: comboLabels[lang] || null,
    is_available_now: item.is_available_now,
    available_again_at: item.available_again_at,
    image: item.image ?? getItemPictures(item).thumbnail,
    names,
    labels,
  };
}

/** Such as "Large · Extra cheese". */
const joinTexts = (records: { label: Localized }[]) =>
  readLocalized((language) => records.flatMap(({ label }) => label[language] || []).join(' · '));

/**
 * The variant's own label goes first. Without one, colour and size are joined, and an empty part
 * is left out, so that no lone slash remains.
 */
const describeVariant = (variant: MenuVariant | null, lang: AppLanguage) =>
  variant
    ? variant.label[lang] ||
      [variant.color, getLocalizedVariantOptionLabel(variant.size, lang)]
        .filter(Boolean)
        .join(' / ')
    : '';
