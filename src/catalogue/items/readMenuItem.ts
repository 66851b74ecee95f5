/*
 * Turns a raw record into the item that the rest of the app works with, trying several field names
 * for the same fact. The record itself stays on the item as its source, where later readers look
 * up fields that aren't copied, such as descriptions and old prices. Names and prices are worked
 * out by their own modules.
 */
import { firstText, readId } from '@/core/api/values';
import { isSet, readFlag } from '@/core/records/explicitFlags';
import type { MenuItem } from '@/core/records/menuItem';
import { perRecord } from '@/core/records/perRecord';
import { readLocalized } from '@/core/records/readLocalized';
import type { ServerRecord } from '@/core/records/serverRecord';

import { getName } from './itemNames';
import { readPrices } from './readPrices';

/** Reads a product of a menu, whichever endpoint sends it. One record gives one item each time. */
export const readMenuItem = perRecord((item: ServerRecord): MenuItem => ({
  source: item,
  id: readId(item.id, item.menu_item_id, item.item_id, item.business_menu_item_id, item.uuid),
  business_id: readId(item.business_id, item.businessId),
  name: readLocalized((language) => getName(item, language)),
  ...readPrices(item),
  image: firstText(item.image) || null,
  is_featured: isSet(item.is_featured || item.featured),
  is_popular: isSet(item.is_popular || item.popular),
  is_available_now: readFlag(item.is_available_now),
  is_combo: readFlag(item.is_combo),
  has_option_groups: readFlag(item.has_option_groups),
  has_variants: readFlag(item.has_variants),
  available_again_at: firstText(item.available_again_at) || null,
  has_choices: hasChoices(item),
}));

/**
 * One sign is enough, a flag or a list with something in it: a record without flags but with one
 * variant has choices. An empty list adds nothing, and a list that isn't an array is ignored.
 */
const hasChoices = (item: ServerRecord) =>
  [item.is_combo, item.has_variants, item.has_option_groups].some(isSet) ||
  [item.option_groups, item.variants].some((list) => Array.isArray(list) && list.length > 0);
