import type { MenuComboChoice, MenuComboSlot } from '@/core/records/menuItem';

import { firstText, toList } from '../items/fields';
import { getLocalizedItemOptionText } from '../items/itemNames';
import { normalizeMenuComboSelections } from '../options/selections';
import { getFeaturedComboCopy } from './comboTexts';

type Slots = MenuComboSlot[] | null | undefined;

/** The id of the chosen item, by the id of the slot that it fills. */
export type ComboChoiceBySlot = Record<string, number | undefined>;

/** The choices of one category, in one step of the wizard. */
export interface ComboChoiceSection {
  key: string;
  label: string;
  choices: MenuComboChoice[];
}

/** In the order of the wizard's steps. */
export const sortMenuComboSlots = (slots: Slots) =>
  [...toList(slots)].sort(
    (a, b) =>
      Number(a.sort_order ?? 0) - Number(b.sort_order ?? 0) ||
      Number(a.id ?? 0) - Number(b.id ?? 0),
  );

/** The item that a choice stands for. */
export const getComboChoiceId = (choice: MenuComboChoice) =>
  Number(choice.choice_item_id ?? choice.id);

/** The choices as a line of the cart holds them. */
export const buildMenuComboSelections = (slots: Slots, chosen: ComboChoiceBySlot) =>
  normalizeMenuComboSelections(
    toList(slots).map((slot) => ({ slot_id: slot.id, choice_item_id: chosen[String(slot.id)] })),
  );

/** Whether a combo can be ordered like this. One without slots can't. */
export const menuComboSelectionsAreValid = (slots: Slots, chosen: ComboChoiceBySlot) =>
  toList(slots).length > 0 &&
  toList(slots).every((slot) => {
    const id = Number(chosen[String(slot.id)] ?? 0);
    return id
      ? toList(slot.choices).some((choice) => getComboChoiceId(choice) === id)
      : !slot.required;
  });

/** By category, when there are several. Choices without one come last. */
export function groupMenuComboChoices(
  choices: MenuComboChoice[] | null | undefined,
  lang: string,
): ComboChoiceSection[] {
  const all = toList(choices);
  const sections = new Map<string, ComboChoiceSection>();
  const uncategorized: MenuComboChoice[] = [];
  for (const choice of all) {
    const category = choice.global_category;
    const name = category ? firstText(category, ['name', 'name_ar', 'name_ku', 'name_tr']) : '';
    const key = name.toLocaleLowerCase();
    const section = sections.get(key);
    if (!name) uncategorized.push(choice);
    else if (section) section.choices.push(choice);
    else {
      const label = getLocalizedItemOptionText(category, lang) || name;
      sections.set(key, { key, label, choices: [choice] });
    }
  }
  if (sections.size <= 1) return [{ key: 'all', label: '', choices: all }];
  const other = { label: getFeaturedComboCopy(lang).other, choices: uncategorized };
  return [
    ...sections.values(),
    ...(uncategorized.length ? [{ key: 'uncategorized', ...other }] : []),
  ];
}
