import { BAKERY, CAFE, categories, DIET, MARKET, RESTAURANT, SWEETS } from '../data/categories';
import type { Business } from '../directory/business';
import { openBusinesses } from '../directory/businesses';
import { describeAvailability } from '../menus/availability';
import { findMenu } from '../menus/catalogue';
import { readOpenness } from '../menus/hours';
import type { Menu, MenuItem } from '../menus/menu';
import { afterDiscount } from '../menus/prices';
import { DINARS_PER_DOLLAR } from '../orders/describeOrder';
import type { Texts } from '../records';
import type { State } from '../state';
import type { Sector, Topic, Wish } from './understand';
import { FOR_CHILDREN } from './vocabulary';
import { mentions, toWords } from './words';

export interface FoundItem {
  item: MenuItem;
  business: Business;
  currency: Menu['currency'];
}

export interface Search extends Partial<Wish> {
  topics: Topic[];
  /** Only there. */
  businessId?: number;
}

export interface Found {
  /** The best first, a few of each place. */
  items: FoundItem[];
  /** They have all that was asked for, not only a part of it. */
  isWhole: boolean;
}

/** What the menus have of it: open places first, and those of the customer's city before others. */
export function findItems(state: State, wish: Search, homeCity?: number): Found {
  // Words that no menu has carry no meaning here, unless there is nothing else.
  const known = wish.topics.filter((topic) => isKnown(state, topic));
  if (wish.topics.length && !known.length) return { items: [], isWhole: false };
  const candidates = placesFor(state, wish).flatMap((business) => {
    const menu = findMenu(state, business.id);
    if (!menu) return [];
    const place = ratePlace(business, state, homeCity) + (sellsMeals(business) ? 40 : 0);
    return readMenu(menu).flatMap((texts) => {
      const { item } = texts;
      if (!fits(item, menu, wish)) return [];
      const rates = known.map((topic) => rate(texts, topic));
      const matches = rates.filter(Boolean).length;
      if (known.length && !matches) return [];
      const forChildren = wish.isForChildren && FOR_CHILDREN.finds.test(texts.english) ? 50 : 0;
      const rank = place + forChildren + rates.reduce((sum, one) => sum + one, 0) * 10;
      return { item, business, currency: menu.currency, rates, matches, rank };
    });
  });
  const most = candidates.reduce((highest, { matches }) => Math.max(highest, matches), 0);
  const items = candidates
    .filter(({ item, matches }) => matches === most && isOffered(item, state))
    .sort((one, other) =>
      wish.isCheap
        ? Number(other.rank >= OPEN) - Number(one.rank >= OPEN) || priceOf(one) - priceOf(other)
        : other.rank - one.rank,
    );
  // Who asks for pizza and cola gets some of each.
  const isMixed = most === 1 && known.length > 1 && !wish.isCheap;
  const mixed = isMixed
    ? takeTurns(known.map((_, topic) => items.filter(({ rates }) => rates[topic])))
    : items;
  return { items: someOfEach(mixed), isWhole: most === wish.topics.length };
}

/** The first of each list, then the second ones, and so on. */
const takeTurns = <T>(lists: T[][]) =>
  Array.from({ length: Math.max(...lists.map((list) => list.length)) }, (_, place) =>
    lists.flatMap((list) => list.slice(place, place + 1)),
  ).flat();

const isOffered = (item: MenuItem, state: State) =>
  describeAvailability(item, state).is_available_now;

/** Not ten sizes of one thing, nor ten things of one place. */
function someOfEach(items: FoundItem[]) {
  const seen = new Map<string, number>();
  return items.filter(({ item, business }) => {
    const kind = `${business.id} ${item.name.en.split(',')[0]}`;
    const ofKind = seen.get(kind) ?? 0;
    const ofPlace = seen.get(String(business.id)) ?? 0;
    if (ofKind || ofPlace >= 4) return false;
    seen.set(kind, 1).set(String(business.id), ofPlace + 1);
    return true;
  });
}

const OPEN = 1000;

const ratePlace = (business: Business, state: State, homeCity?: number) =>
  (readOpenness(business, state).isOpen ? OPEN : 0) +
  (business.cityId === homeCity ? 30 : 0) +
  business.rating;

const sellsMeals = ({ categoryIds }: Business) =>
  [RESTAURANT, CAFE, SWEETS, BAKERY, DIET].some((id) => categoryIds.includes(id));

/** Where to look: the places of the wish's city and kind that take orders here. */
const placesFor = (state: State, { sector, cityId, isOpen, businessId }: Search) =>
  openBusinesses(state).filter((business) => {
    const now = readOpenness(business, state);
    return (
      !!business.menu &&
      now.isMenuActive &&
      (!isOpen || now.isOpen) &&
      (!sector || business.categoryIds.includes(SECTOR_CATEGORIES[sector])) &&
      (!cityId || business.cityId === cityId) &&
      (!businessId || business.id === businessId)
    );
  });

/** In dinars, after the discount. */
const priceOf = ({ item, currency }: Pick<FoundItem, 'item' | 'currency'>) =>
  afterDiscount(item.price, item) * (currency === 'USD' ? DINARS_PER_DOLLAR : 1);

const fits = (item: MenuItem, { currency }: Menu, { highestPrice, isDiscounted }: Search) =>
  (!isDiscounted || !!item.discount) &&
  (!highestPrice || priceOf({ item, currency }) <= highestPrice);

interface ItemTexts {
  item: MenuItem;
  /** The name, in all languages. */
  name: string;
  /** What else is said of it. */
  rest: string;
  /** For notions. */
  english: string;
}

/** An item's name tells more than its category, and that more than its description. */
function rate({ name, rest, english, item }: ItemTexts, topic: Topic): number {
  if (topic.finds?.test(item.name.en.toLowerCase())) return 3;
  if (topic.finds) return topic.finds.test(english) ? 2 : 0;
  if (topic.forms.some((form) => name.includes(` ${form} `))) return 4;
  return mentions(name, topic.forms) ? 3 : mentions(rest, topic.forms) ? 1 : 0;
}

const menuTexts = new WeakMap<Menu, ItemTexts[]>();

/** Menus are replaced when they change, so their texts are folded once. */
function readMenu(menu: Menu) {
  let texts = menuTexts.get(menu);
  if (!texts) {
    const categoryNames = new Map(
      menu.categories.flatMap(({ id, name, subCategories }) => [
        [id, name] as const,
        ...subCategories.map((sub) => [sub.id, sub.name] as const),
      ]),
    );
    texts = menu.items.map((item) => {
      const groups = [item.subCategoryId, item.categoryId].flatMap(
        (id) => categoryNames.get(id ?? 0) ?? [],
      );
      return {
        item,
        name: joinAll([item.name]),
        rest: joinAll([...groups, ...(item.about ? [item.about] : [])]),
        english: [item.name, ...groups, item.about].map((text) => text?.en.toLowerCase()).join(' '),
      };
    });
    menuTexts.set(menu, texts);
  }
  return texts;
}

const joinAll = (texts: Texts[]) =>
  toWords(texts.map(({ en, ar, ckb }) => `${en} ${ar} ${ckb}`).join(' '));

const isKnown = (state: State, topic: Topic) =>
  openBusinesses(state).some((business) => {
    const menu = findMenu(state, business.id);
    return !!menu && readMenu(menu).some((texts) => rate(texts, topic) > 0);
  });

const SECTOR_CATEGORIES: Record<Sector, number> = {
  market: MARKET,
  restaurant: RESTAURANT,
  cafe: CAFE,
};

/** The places themselves, by their names, their trades and what they say of themselves. */
export const findBusinesses = (state: State, wish: Search, homeCity?: number): Business[] =>
  placesFor(state, wish)
    .filter(({ discountPercent }) => !wish.isDiscounted || discountPercent !== undefined)
    .filter((business) => wish.topics.every((topic) => isAbout(business, topic)))
    .sort((one, other) => ratePlace(other, state, homeCity) - ratePlace(one, state, homeCity));

function isAbout({ name, about, categoryIds }: Business, topic: Topic) {
  const trades = categories.filter(({ id }) => categoryIds.includes(id));
  const texts = [name, about, ...trades.map((trade) => trade.name)];
  return topic.finds
    ? topic.finds.test(texts.map(({ en }) => en.toLowerCase()).join(' '))
    : mentions(joinAll(texts), topic.forms);
}
