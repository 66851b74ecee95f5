/*
 * Turns a category record, whose fields may be missing or differently typed, into the one shape
 * the directory works with. The raw record stays in `source`, from which the device's copy is
 * made, so a kept category can pass through here again.
 */
import { getName } from '@/catalogue/items/itemNames';
import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { firstText, isRecord, readId } from '@/core/api/values';
import type { BusinessCategory } from '@/core/records/business';
import { normalizeCategoryKey } from '@/core/records/categoryKey';
import { readLocalized } from '@/core/records/readLocalized';
import type { ServerRecord } from '@/core/records/serverRecord';

import { saysYes } from '../businesses/saysYes';
import { namesOfCategory } from './categoryKeys';

/** Reads a category of the server, or one that this device has kept. */
export function readCategory(category: ServerRecord): BusinessCategory {
  const names = namesOfCategory(category);
  const { parent } = category;
  // The parent may be a record, a bare id or only `parent_id`. A record without an id falls
  // through to `parent_id`, and a value that `saysYes` turns down leaves the category without a
  // parent, which makes it a root.
  const parentId = (isRecord(parent) ? parent.id : parent) ?? category.parent_id;
  return {
    source: category,
    id: readId(category.id),
    slug: firstText(category.slug),
    name: readLocalized((language) => getName(category, language)),
    plain_name: firstText(category.name),
    names,
    icon: resolveMediaUrl(category.icon),
    parent_id: saysYes(parentId) ? readId(parentId) : undefined,
    has_subcategories: saysYes(category.has_subcategories),
    business_count: Number(category.business_count) || 0,
    menu_business_count: readMenuCount(category),
    is_for_adults: [...names, category.key, category.name_en]
      .map(normalizeCategoryKey)
      .some((key) => key.includes('vip') && /smok(e|ing)/.test(key)),
  };
}

const MENU_COUNTS = [
  'menu_business_count',
  'menu_businesses_count',
  'menu_enabled_business_count',
  'businesses_with_menu_count',
  'has_menu_business_count',
  'menu_count',
];

/**
 * The first field present decides, even with 0: `menu_business_count` 0 beside `menu_count` 5
 * gives 0. With none present, `Number(undefined)` is NaN, which becomes 0.
 */
const readMenuCount = (category: ServerRecord) =>
  Number(MENU_COUNTS.map((field) => category[field]).find((value) => value != null)) || 0;
