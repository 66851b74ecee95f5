import { getComboChoiceId } from '@/catalogue/combos/comboChoices';
import { toList } from '@/catalogue/items/fields';
import { getLocalizedItemOptionText, getName, stripEmoji } from '@/catalogue/items/itemNames';
import {
  getMenuComboSelectionKey,
  getMenuOptionSelectionKey,
} from '@/catalogue/options/selections';
import {
  getLocalizedVariantLabel,
  getLocalizedVariantOptionLabel,
  getVariantColor,
  getVariantSize,
} from '@/catalogue/options/variants';
import { getMenuItemThumbImageUri } from '@/catalogue/pictures/imageAddresses';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { MenuItem, MenuVariant } from '@/core/records/menuItem';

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
  lang: string,
): MenuCartLine {
  const { variant, optionSelections, comboSelections } = configured;
  const optionLabel = joinTexts(
    lists.groups.flatMap((group) =>
      toList(group.options).filter((option) =>
        choices.options[String(group.id)]?.includes(Number(option.id)),
      ),
    ),
    lang,
  );
  const comboLabel = joinTexts(
    lists.slots.flatMap((slot) =>
      toList(slot.choices).filter(
        (choice) => getComboChoiceId(choice) === choices.combo[String(slot.id)],
      ),
    ),
    lang,
  );
  return {
    item_id: item.id,
    name: stripEmoji(getName(item, lang)),
    price: configured.unitPrice,
    qty,
    variant_id: variant?.id ?? null,
    label: comboLabel || optionLabel || describeVariant(variant, lang) || null,
    color: getVariantColor(variant) || null,
    size: getVariantSize(variant) || null,
    option_selections: optionSelections,
    option_selection_key: getMenuOptionSelectionKey(optionSelections),
    option_selection_label: optionLabel || null,
    combo_selections: comboSelections,
    combo_selection_key: getMenuComboSelectionKey(comboSelections),
    combo_selection_label: comboLabel || null,
    is_available_now: item.is_available_now,
    available_again_at: item.available_again_at ?? null,
    image: item.image ?? getMenuItemThumbImageUri(item),
  };
}

/** Such as "Large · Extra cheese". */
const joinTexts = (records: Parameters<typeof getLocalizedItemOptionText>[0][], lang: string) =>
  records.flatMap((record) => getLocalizedItemOptionText(record, lang) || []).join(' · ');

const describeVariant = (variant: MenuVariant | null, lang: string) =>
  getLocalizedVariantLabel(variant, lang) ||
  [getVariantColor(variant), getLocalizedVariantOptionLabel(getVariantSize(variant), lang)]
    .filter(Boolean)
    .join(' / ');
