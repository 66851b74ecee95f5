import { stripEmoji } from '@/catalogue/items/itemNames';
import { describeSelections } from '@/catalogue/options/selections';
import { getLocalizedVariantOptionLabel } from '@/catalogue/options/variants';
import { getItemPictures } from '@/catalogue/pictures/galleries';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { Localized } from '@/core/records/localized';
import type { MenuItem, MenuVariant } from '@/core/records/menuItem';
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
  const optionLabel = joinTexts(
    lists.groups.flatMap((group) =>
      group.options.filter(({ id }) => choices.options[group.id]?.includes(id)),
    ),
    lang,
  );
  const comboLabel = joinTexts(
    lists.slots.flatMap((slot) =>
      slot.choices.filter((choice) => choice.choice_item_id === choices.combo[slot.id]),
    ),
    lang,
  );
  return {
    item_id: item.id,
    name: stripEmoji(item.name[lang]),
    price: configured.unitPrice,
    qty,
    variant_id: variant?.id ?? null,
    label: comboLabel || optionLabel || describeVariant(variant, lang) || null,
    color: variant?.color || null,
    size: variant?.size || null,
    ...describeSelections(optionSelections, comboSelections),
    option_selection_label: optionLabel || null,
    combo_selection_label: comboLabel || null,
    is_available_now: item.is_available_now,
    available_again_at: item.available_again_at,
    image: item.image ?? getItemPictures(item).thumbnail,
  };
}

/** Such as "Large · Extra cheese". */
const joinTexts = (records: { label: Localized }[], lang: AppLanguage) =>
  records.flatMap(({ label }) => label[lang] || []).join(' · ');

const describeVariant = (variant: MenuVariant | null, lang: AppLanguage) =>
  variant &&
  (variant.label[lang] ||
    [variant.color, getLocalizedVariantOptionLabel(variant.size, lang)]
      .filter(Boolean)
      .join(' / '));
