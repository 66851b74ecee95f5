/*
 * Answers the questions about a business's menu: its overview, a filtered list in pages, and a
 * single item. Each handler finds the menu first and refuses with 404 without one, then leaves the
 * wording of items to describeItem and its kin. Nothing here changes the state. What customers
 * browse comes from the visible items, while the list of changed availability also covers hidden
 * and deleted ones.
 */
import { type Handler, ok, pageOf, refuse, wholeNumber } from '../protocol';
import type { State } from '../state';
import { canChange, describeAvailability } from './availability';
import { findMenu } from './catalogue';
import { describeItem, describeWholeItem } from './describeItem';
import { inAllLanguages } from '../translations';
import type { Menu, MenuCategory } from './menu';
import { createSearch } from './search';
import { describeMenuSettings } from './settings';

const USUAL_PREVIEW = 8;
const USUAL_PAGE = 24;

/**
 * A menu with the first items of each category. Without any preview it is the regular question for
 * what can be ordered by now, so the items whose answer may have changed come along.
 */
export const readOverview: Handler = ({ params, query }, state) => {
  const menu = findMenu(state, Number(params.businessId));
  if (!menu) return refuse(404, 'This business has no menu.');
  // With ?? a 0 in the query stays 0, which asks for availability; only a missing number becomes
  // 8.
  const preview = Number(query.get('preview_per_category') ?? USUAL_PREVIEW);
  return ok({
    ...describeMenuSettings(menu, state),
    categories: menu.categories.map((category) => describeCategory(category, preview, state)),
    featured_combos: menu.items
      .filter(({ comboSlots }) => comboSlots.length > 0)
      .map((item) => describeItem(item, state)),
    ...(preview === 0 && {
      availability: menu.allItems
        .filter((item) => canChange(item, state))
        .map((item) => ({ id: item.id, ...describeAvailability(item, state) })),
    }),
  });
};

/**
 * Calls itself for sub-categories with a preview of 0, so they carry no items, and has_more is
 * true as soon as they hold one. In the slug, each run of other characters becomes one hyphen:
 * "Rice & Grains" gives "rice-grains".
 */
function describeCategory(category: MenuCategory, preview: number, state: State): object {
  return {
    id: category.id,
    ...inAllLanguages('name', category.name),
    slug: category.name.en.toLowerCase().replace(/[^a-z0-9]+/g, '-'),
    icon: category.icon ?? null,
    items: category.items.slice(0, preview).map((item) => describeItem(item, state)),
    total_count: category.items.length,
    has_more: category.items.length > preview,
    // A sub-category only names itself; its items are asked for by its id.
    sub_categories: category.subCategories.map((sub) => describeCategory(sub, 0, state)),
  };
}

export const listItems: Handler = ({ params, query }, state) => {
  const menu = findMenu(state, Number(params.businessId));
  if (!menu) return refuse(404, 'This business has no menu.');
  // Filtering comes before paging, so the totals count matches only, and just the items of one
  // page are described.
  const { data, ...page } = pageOf(findItems(menu, query), query, USUAL_PAGE);
  return ok({
    data: data.map((item) => describeItem(item, state)),
    ...page,
    has_more: page.current_page < page.last_page,
  });
};

function findItems(menu: Menu, query: URLSearchParams) {
  const categoryId = wholeNumber(query.get('category_id'));
  const subCategoryId = wholeNumber(query.get('sub_category_id'));
  const question = query.get('q');
  // Prepared once per question, not for each item.
  const isFound = question ? createSearch(question) : undefined;
  const onlyDiscounted = query.get('discounted') === '1';
  // A filter that wasn't asked for lets everything through, and the others must all agree. The
  // category filter also accepts the id of a sub-category.
  return menu.items.filter(
    (item) =>
      (!categoryId || item.categoryId === categoryId || item.subCategoryId === categoryId) &&
      (!subCategoryId || item.subCategoryId === subCategoryId) &&
      (!onlyDiscounted || item.discount) &&
      (!isFound || isFound(item)),
  );
}

export const readItem: Handler = ({ params }, state) => {
  // Hidden and deleted items can still be found by id, hence the check below. A sold-out item
  // keeps its page and is shown there as unavailable.
  const item = findMenu(state, Number(params.businessId))?.find(Number(params.itemId));
  return item && !item.isHidden && !item.isDeleted
    ? ok(describeWholeItem(item, state))
    : refuse(404, 'This menu has no such item.');
};
