import { prepareAllFeedPageForStableMerge } from '@/catalogue/categories/displayOrder';
import { readMenuItem } from '@/catalogue/items/readMenuItem';
import {
  FRESH_MS,
  getMenuItemsRequestParams,
  menuItemsPageQuery,
  PAGE_SIZE,
  parseRenderableMenuItemsPayload,
} from '@/catalogue/menus/menuItemsPages';
import type { MenuItemsPage } from '@/core/api/menuApi';
import { isFilled, valueAt } from '@/core/api/values';
import { isExplicitTrue } from '@/core/records/explicitFlags';
import type { MenuItem } from '@/core/records/menuItem';
import type { Id } from '@/core/records/serverRecord';

/** Which items of a menu are asked for. */
export interface FeedSelection {
  categoryId?: Id | null;
  subCategoryId?: Id | null;
  discounted?: boolean;
  query?: string;
}

export interface FeedPage {
  items: MenuItem[];
  /** Of all pages; 0 when the server doesn't tell. */
  total: number;
  // Servers tell one of these or both.
  hasMore?: boolean;
  lastPage: number;
}

/** One page as it is asked for, and as the list shows it. */
export function feedPageQuery(
  businessId: string,
  lang: string,
  { categoryId, subCategoryId, discounted, query }: FeedSelection,
  page = 1,
) {
  const params = getMenuItemsRequestParams(query, subCategoryId, discounted);
  const isPartOfMenu = isFilled(categoryId) || isFilled(subCategoryId) || discounted;
  return {
    ...menuItemsPageQuery(businessId, lang, categoryId, page, PAGE_SIZE, params),
    select: isPartOfMenu && !params.q ? readPageOffersFirst : readPage,
    // After a long time in another app, other things can be ordered, at other prices.
    refetchOnWindowFocus: ({ state }: { state: { dataUpdatedAt: number } }) =>
      Date.now() - state.dataUpdatedAt > FRESH_MS,
  };
}

// The same functions each time, so that a page is read once.
const readPage = (page: MenuItemsPage) => read(page, false);
const readPageOffersFirst = (page: MenuItemsPage) => read(page, true);

function read(page: MenuItemsPage, discounted: boolean): FeedPage {
  const items = parseRenderableMenuItemsPayload(page).map(readMenuItem);
  const tell = (name: string) => valueAt(page, name) ?? valueAt(page, `data.${name}`);
  const hasMore = tell('has_more');
  return {
    items: prepareAllFeedPageForStableMerge(items, new Map(), { discounted }),
    total: Number(tell('total') ?? tell('total_count')) || 0,
    hasMore: hasMore === undefined ? undefined : isExplicitTrue(hasMore),
    lastPage: Number(tell('last_page')) || 0,
  };
}
