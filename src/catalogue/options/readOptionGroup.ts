/*
 * Turns a group of options as the server sends it into the record that sorting, pricing and
 * judging a choice in itemOptions rely on.
 */
import { firstText, readEach, readNumber, toAmount } from '@/core/api/values';
import { isSet } from '@/core/records/explicitFlags';
import type { MenuOption, MenuOptionGroup } from '@/core/records/menuItem';
import { readLocalized } from '@/core/records/readLocalized';
import type { ServerRecord } from '@/core/records/serverRecord';

import { getLocalizedItemOptionText } from '../items/itemNames';
import { getMenuImageUri } from '../pictures/imageAddresses';

/**
 * A missing id or sort order becomes 0, which keeps the sorting free of NaN; groups with equal
 * sort order then go by id. Options whose id is 0 or no number are dropped, since a choice is kept
 * by id.
 */
export const readOptionGroup = (group: ServerRecord): MenuOptionGroup => ({
  id: Number(group.id ?? 0),
  label: readLocalized((language) => getLocalizedItemOptionText(group, language)),
  sort_order: Number(group.sort_order ?? 0),
  pricing_mode: firstText(group.pricing_mode),
  selection_type: firstText(group.selection_type),
  required: isSet(group.required),
  min_select: toAmount(group.min_select),
  // A group of which nothing may be chosen would be none, so 0 is no limit either.
  max_select: toAmount(group.max_select) || null,
  options: readEach(group.options, readOption).filter(({ id }) => id),
});

/**
 * Without an id this gives NaN, which readOptionGroup filters out. An unknown stock must not turn
 * into 0, because 0 means sold out.
 */
export const readOption = (option: ServerRecord): MenuOption => ({
  id: Number(option.id),
  label: readLocalized((language) => getLocalizedItemOptionText(option, language)),
  price: toAmount(option.price),
  stock: readNumber(option.stock),
  image: getMenuImageUri(option.image),
});
