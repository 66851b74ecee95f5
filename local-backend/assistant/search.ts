import { CURRENCIES } from '../../src/i18n/money';
import { BAKERY, CAFE, DIET, MARKET, RESTAURANT, SMOKERS, SWEETS } from '../data/categories';
import type { Business } from '../directory/business';
import { isInCategory, openBusinesses } from '../directory/businesses';
import { describeAvailability } from '../menus/availability';
import { findMenu } from '../menus/catalogue';
import { readOpenness } from '../menus/hours';
import type { Menu, MenuItem } from '../menus/menu';
import { afterDiscount } from '../menus/prices';
import type { State } from '../state';
import {
  BY_NAME,
  isAbout,
  type ItemTexts,
  type Known,
  rate,
  readMenu,
  readPlace,
  spell,
} from './menuTexts';
import type { Sector, Topic, Wish } from './understand';
import { FOR_CHILDREN } from './vocabulary';
import { toWords } from './words';

export interface FoundItem {
  item: MenuItem;
  business: Business;
  currency: Menu['currency'];
}

export interface Search extends Partial<Wish> {
  topics: Topic[];
  /** Only there. */
  businessId?: number;
  /** Cooked, and not from a shelf. */
  isForMeal?: boolean;
}

export interface Found {
  /** The best first, a few of each place. */
  items: FoundItem[];
  /** How many parts of the wish they answer. */
  matches: number;
  /** They have all that was asked for, not only a part of it. */
  isWhole: boolean;
}

/** What the menus have of it: open places first, and those of the customer's city before others. */
export function findItems(state: State, wish: Search, homeCity?: number): Found {
  // Words that no menu has carry no meaning here, unless there is nothing else.
  const known = spellAll(state, wish.topics).filter((topic) => isSold(state, topic));
  if (wish.topics.length && !known.length) return { items: [], matches: 0, isWhole: false };
  const candidates = rateItems(state, wish, known, homeCity)
    // A word in a description is a poor answer to a question of several words.
    .filter(({ matches, best }) => matches === wish.topics.length || best > 1);
  const most = candidates.reduce((highest, { matches }) => Math.max(highest, matches), 0);
  // The cheapest is not what merely stands beside it on the shelf.
  const least = wish.isCheap && candidates.some(({ best }) => best >= BY_NAME) ? BY_NAME : 0;
  const items = candidates
    .filter(({ matches, best }) => matches === most && best >= least)
    .sort((one, other) =>
      wish.isCheap
        ? Number(other.rank >= OPEN) - Number(one.rank >= OPEN) || priceOf(one) - priceOf(other)
        : other.rank - one.rank,
    );
  // Who asks for pizza and cola gets some of each.
  const ofEach = known.map((_, topic) => items.filter(({ rates }) => rates[topic]! > 1));
  const isMixed = most === 1 && ofEach.filter(({ length }) => length).length > 1 && !wish.isCheap;
  return {
    items: someOfEach(isMixed ? takeTurns(ofEach) : items),
    matches: most,
    isWhole: most === wish.topics.length,
  };
}

/** All items that answer some part of the wish, each with how well it does. */
function rateItems(state: State, wish: Search, known: Known[], homeCity?: number) {
  const unwanted = spellAll(state, wish.unwanted ?? []);
  const isForMeal =
    wish.sector !== 'market' && (wish.isForMeal || known.some(({ isMeal }) => isMeal));
  const isLeftOut = (texts: ItemTexts, menu: Menu) =>
    !fits(texts.item, menu, wish) ||
    !isOffered(texts.item, state) ||
    unwanted.some((topic) => rate(texts, topic) > 0);

  return placesFor(state, wish).flatMap((business) => {
    const menu = findMenu(state, business.id);
    if (!menu || (isForMeal && !sellsMeals(business))) return [];
    const place = ratePlace(business, state, homeCity) + (sellsMeals(business) ? 60 : 0);
    return readMenu(menu).flatMap((texts) => {
      const rates = known.map((topic) => rate(texts, topic));
      const matches = rates.filter(Boolean).length;
      if ((known.length && !matches) || isLeftOut(texts, menu)) return [];
      const forChildren = wish.isForChildren && FOR_CHILDREN.finds.test(texts.english) ? 50 : 0;
      const rank = place + forChildren + rates.reduce((sum, one) => sum + one, 0) * 20;
      const { item } = texts;
      const best = Math.max(0, ...rates);
      return { item, business, currency: menu.currency, rates, best, matches, rank };
    });
  });
}

/** The topics that somebody's menu or door has words for. */
function spellAll(state: State, topics: Topic[]): Known[] {
  for (const business of openBusinesses(state)) {
    readPlace(business);
    const menu = findMenu(state, business.id);
    if (menu) readMenu(menu);
  }
  return topics.flatMap((topic) => spell(topic) ?? []);
}

const isSold = (state: State, topic: Known) =>
  openBusinesses(state).some((business) => {
    const menu = findMenu(state, business.id);
    return !!menu && readMenu(menu).some((texts: ItemTexts) => rate(texts, topic) > 0);
  });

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

export const sellsMeals = (business: Business) =>
  [RESTAURANT, CAFE, SWEETS, BAKERY, DIET].some((id) => isInCategory(business, id));

/** Where to look: the places of the wish's city and kind that take orders here. */
const placesFor = (state: State, { topics, sector, cityId, isOpen, businessId }: Search) =>
  openBusinesses(state).filter((business) => {
    const now = readOpenness(business, state);
    return (
      !!business.menu &&
      now.isMenuActive &&
      (!isOpen || now.isOpen) &&
      (!sector || isInCategory(business, SECTOR_CATEGORIES[sector])) &&
      (!cityId || business.cityId === cityId) &&
      (businessId
        ? business.id === businessId
        : // Nobody who asks for something nice means a hookah.
          topics.length > 0 || !business.categoryIds.includes(SMOKERS))
    );
  });

const SECTOR_CATEGORIES: Record<Sector, number> = {
  market: MARKET,
  restaurant: RESTAURANT,
  cafe: CAFE,
};

/** In dinars, after the discount. */
const priceOf = ({ item, currency }: Pick<FoundItem, 'item' | 'currency'>) =>
  afterDiscount(item.price, item) * CURRENCIES[currency].dinars;

const fits = (item: MenuItem, { currency }: Menu, { highestPrice, isDiscounted }: Search) =>
  (!isDiscounted || !!item.discount) &&
  (!highestPrice || priceOf({ item, currency }) <= highestPrice);

/** The places themselves, by their names and their trades. */
export function findPlaces(state: State, wish: Search, homeCity?: number) {
  const known = spellAll(state, wish.topics);
  if (wish.topics.length && !known.length) return { places: [], matches: 0 };
  const places = placesFor(state, wish)
    .filter(({ discountPercent }) => !wish.isDiscounted || discountPercent !== undefined)
    .filter((business) => known.every((topic) => isAbout(business, topic)))
    .sort((one, other) => ratePlace(other, state, homeCity) - ratePlace(one, state, homeCity));
  return { places, matches: known.length };
}

/** The place that a question calls by its whole name, and what else it says. */
export function findNamedPlace(state: State, question: string) {
  const words = toWords(question);
  const named = openBusinesses(state)
    .flatMap((business) => readPlace(business).map((name) => ({ business, name })))
    .filter(({ business, name }) => !!business.menu && words.includes(name))
    .sort((one, other) => other.name.length - one.name.length)[0];
  return named && { business: named.business, rest: words.replace(named.name, ' ') };
}
