import {
  menuItemsPageQuery,
  parseRenderableMenuItemsPayload,
} from '@/catalogue/menus/menuItemsPages';
import { readMenuItem } from '@/catalogue/items/readMenuItem';
import { normalizeSearchText } from '@/catalogue/search/searchText';
import type { MenuItemsPage } from '@/core/api/menuApi';

const PAGE_SIZE = 80;

/** The items that a text finds in the whole menu, whatever category is looked at. */
export const menuSearchQuery = (businessId: string, lang: string, query: string) => ({
  ...menuItemsPageQuery(businessId, lang, null, 1, PAGE_SIZE, { q: query }),
  enabled: !!normalizeSearchText(query),
  select: readItems,
});

/** A page that isn't shown as a page, but serves for suggestions and for what else is like an item. */
export const menuSampleQuery = (businessId: string, lang: string) => ({
  ...menuItemsPageQuery(businessId, lang, null, 1, PAGE_SIZE),
  select: readItems,
});

const readItems = (page: MenuItemsPage) => parseRenderableMenuItemsPayload(page).map(readMenuItem);
