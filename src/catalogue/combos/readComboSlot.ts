/*
 * Reads a combo's slots and their choices from the server's records into the form that the wizard
 * and the validity check work with.
 */
import { firstText, readEach, readRecord } from '@/core/api/values';
import { isSet } from '@/core/records/explicitFlags';
import type { MenuComboChoice, MenuComboSlot } from '@/core/records/menuItem';
import { readLocalized } from '@/core/records/readLocalized';
import type { ServerRecord } from '@/core/records/serverRecord';

import { getLocalizedItemOptionText } from '../items/itemNames';
import { getMenuImageUri } from '../pictures/imageAddresses';

/**
 * A choice whose item id is 0 or not a number is dropped, as chosen ids are tested for being
 * truthy and it could never count as chosen.
 */
export const readComboSlot = (slot: ServerRecord): MenuComboSlot => ({
  id: Number(slot.id ?? 0),
  label: readLocalized((language) => getLocalizedItemOptionText(slot, language)),
  sort_order: Number(slot.sort_order ?? 0),
  required: isSet(slot.required),
  choices: readEach(slot.choices, readComboChoice).filter(({ choice_item_id: id }) => id),
});

export function readComboChoice(choice: ServerRecord): MenuComboChoice {
  const category = readRecord(choice.global_category);
  // The order of languages is fixed, so the grouping key is the same whatever language is shown.
  // Without any name the key is empty, which groupMenuComboChoices takes as "no category".
  const name = firstText(category.name, category.name_ar, category.name_ku, category.name_tr);
  return {
    choice_item_id: Number(choice.choice_item_id ?? choice.id),
    label: readLocalized((language) => getLocalizedItemOptionText(choice, language)),
    image: getMenuImageUri(choice.image),
    category: {
      key: name.toLocaleLowerCase(),
      label: readLocalized((language) => getLocalizedItemOptionText(category, language) || name),
    },
  };
}
