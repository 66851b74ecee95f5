/*
 * Turns a category as the server sent it into the app's record, subcategories included. The
 * original stays in its source field, from which the items are read separately when
 * getPreviewItems is called.
 */
import { firstText, readId, sourceOf, toAmount } from '@/core/api/values';
import { isExplicitTrue } from '@/core/records/explicitFlags';
import type { MenuCategory } from '@/core/records/menuItem';
import { perRecord } from '@/core/records/perRecord';
import { readLocalized } from '@/core/records/readLocalized';
import type { ServerRecord } from '@/core/records/serverRecord';

import { getName } from '../items/itemNames';
import { readMenuItem } from '../items/readMenuItem';
import {
  getMenuCategoryDirectImageUri,
  isLikelyMenuImageCandidate,
} from '../pictures/imageAddresses';
import { getCategoryItems, getMenuSubCategories } from './menuCategories';

/**
 * Calls itself for subcategories and ends where a category has none. An icon that looks like a
 * picture's address becomes an empty text, so the icon field holds only what isn't taken for an
 * image.
 */
export const readMenuCategory = perRecord((category: ServerRecord): MenuCategory => ({
  source: category,
  id: readId(category.id, category.category_id, category.categoryId),
  name: readLocalized((language) => getName(category, language)),
  icon: isLikelyMenuImageCandidate(category.icon) ? '' : firstText(category.icon),
  image: getMenuCategoryDirectImageUri(category),
  sub_categories: getMenuSubCategories(category).map(readMenuCategory),
  total_count: toAmount(category.total_count),
  has_more: isExplicitTrue(category.has_more),
}));

/** The items of a category that came with the menu. */
export const getPreviewItems = (category: MenuCategory) => readPreviews(sourceOf(category));

/**
 * Takes the server's record rather than the app's, since the latter has no field for the items.
 */
const readPreviews = perRecord((category: ServerRecord) =>
  getCategoryItems(category).map(readMenuItem),
);
