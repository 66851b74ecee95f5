import { readEach, sourceOf } from '@/core/api/values';
import type { MenuItem, MenuItemChoices } from '@/core/records/menuItem';
import { perRecord } from '@/core/records/perRecord';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import { readComboSlot } from '../combos/readComboSlot';
import { readOptionGroup } from '../options/readOptionGroup';
import { readVariant } from '../options/readVariant';

/** What there is to choose for an item, as far as its record tells. Cards never ask. */
export const getItemChoices = (item: MenuItem) => readChoices(sourceOf(item));

const readChoices = perRecord((item: ServerRecord): MenuItemChoices => ({
  variants: readEach(item.variants, readVariant).filter(hasId),
  option_groups: readEach(item.option_groups, readOptionGroup).filter(hasId),
  combo_slots: readEach(item.combo_slots, readComboSlot).filter(hasId),
}));

/** Whether a record has a place for variants and none in it, whatever else it announces. */
export const hasNoVariants = (item: MenuItem) => {
  const { variants } = sourceOf(item);
  return Array.isArray(variants) && !variants.length;
};

/** Whether a record says anything of them at all: only then can a choice have gone. */
export const tellsOf = (item: MenuItem, choices: 'variants' | 'option_groups') =>
  Array.isArray(sourceOf(item)[choices]);

/** An order names what was chosen by its id. */
const hasId = ({ id }: { id?: Id }) => !!id;
