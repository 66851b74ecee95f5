/*
 * Builds the first menu of a business and stores it in the state. kindOf picks the trade, its seed
 * supplies currency, template and categories, and arrangeMenu puts them together without any
 * items.
 */
import { menuSeeds } from '../../data/menus';
import { trades } from '../../data/trades';
import type { Business, MenuKind } from '../../directory/business';
import { changeBusiness } from '../../directory/businesses';
import { arrangeMenu } from '../../menus/arrangeMenu';
import type { Menu, MenuCategory } from '../../menus/menu';
import type { State } from '../../state';

const ANYTHING = { en: 'Products', ar: 'المنتجات', ckb: 'بەرهەمەکان' };

/** Gives a business that was just approved its menu: the categories of its trade, still empty. */
export function openMenu(state: State, business: Business): Menu {
  const kind = kindOf(business);
  const { template, currency = 'IQD', categories = [] } = kind ? menuSeeds[kind]() : {};
  // Ids count up from the business id times 100: business 101 gets 10101, its subcategories the
  // next numbers, and then the second category follows.
  let id = business.id * 100;
  const add = (name: MenuCategory['name'], icon?: string): MenuCategory => {
    id += 1;
    return { id, name, icon, items: [], subCategories: [] };
  };
  const own = categories.map(({ name, icon, subCategories = [] }) => ({
    ...add(name, icon),
    subCategories: subCategories.map((sub) => add(sub.name)),
  }));
  const menu = arrangeMenu({
    businessId: business.id,
    currency,
    template,
    categories: own.length > 0 ? own : [add(ANYTHING, '🛍️')],
    allItems: [],
  });
  state.menus.set(business.id, menu);
  // The business remembers the kind too, which is undefined when no trade fits.
  changeBusiness(state, business.id, { menu: kind });
  return menu;
}

/** By the category that says most of what it sells. */
function kindOf({ categoryIds }: Business): MenuKind | undefined {
  const all: { categoryIds: number[]; menu?: MenuKind }[] = Object.values(trades);
  const fits = all.map((trade) => ({
    menu: trade.menu,
    shared: trade.categoryIds.filter((id) => categoryIds.includes(id)).length,
  }));
  // Sorting keeps equal trades in their order, so the earlier one wins a tie. Sharing no category
  // gives no kind.
  return fits.sort((one, other) => other.shared - one.shared).find(({ shared }) => shared > 0)
    ?.menu;
}
