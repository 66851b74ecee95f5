import type { MenuComboChoice, MenuComboSlot } from '@/core/records/menuItem';
import { textIn } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';

import { normalizeMenuComboSelections } from '../options/selections';

/** The id of the chosen item, by the id of the slot that it fills. */
export type ComboChoiceBySlot = Record<string, number | undefined>;

/** The choices of one category, in one step of the wizard. */
export interface ComboChoiceSection {
  key: string;
  label: string;
  choices: MenuComboChoice[];
}

/** In the order of the wizard's steps. */
export const sortMenuComboSlots = (slots: readonly MenuComboSlot[]) =>
  [...slots].sort((a, b) => a.sort_order - b.sort_order || a.id - b.id);

/** The choices as a line of the cart holds them. */
export const buildMenuComboSelections = (
  slots: readonly MenuComboSlot[],
  chosen: ComboChoiceBySlot,
) =>
  normalizeMenuComboSelections(
    slots.map(({ id }) => ({ slot_id: id, choice_item_id: chosen[id] })),
  );

/** Whether a combo can be ordered like this. One without slots can't. */
export const menuComboSelectionsAreValid = (
  slots: readonly MenuComboSlot[],
  chosen: ComboChoiceBySlot,
) =>
  slots.length > 0 &&
  slots.every(({ id, choices, required }) =>
    chosen[id] ? choices.some((choice) => choice.choice_item_id === chosen[id]) : !required,
  );

/** By category, when there are several. Choices without one come last. */
export function groupMenuComboChoices(
  choices: MenuComboChoice[],
  language: AppLanguage,
): ComboChoiceSection[] {
  const sections = new Map<string, ComboChoiceSection>();
  for (const choice of choices) {
    const { key, label } = choice.category;
    const section = sections.get(key);
    if (section) section.choices.push(choice);
    else sections.set(key, { key, label: label[language], choices: [choice] });
  }
  const uncategorized = sections.get('');
  sections.delete('');
  if (sections.size <= 1) return [{ key: 'all', label: '', choices }];
  const other = { key: 'uncategorized', label: textIn(language)('combo.otherChoices') };
  return [...sections.values(), ...(uncategorized ? [{ ...uncategorized, ...other }] : [])];
}
