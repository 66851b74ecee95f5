import { cities } from '../data/places';
import { readNumbers } from './numbers';
import {
  ADD_TO_CART,
  CONDITIONS,
  type Errand,
  ERRANDS,
  FILLERS,
  FOR_CHILDREN,
  NOTIONS,
  SECTORS,
  UNCLEAR,
} from './vocabulary';
import { formsOf, wordPattern } from './words';

export type Sector = (typeof SECTORS)[number]['sector'];

/** A part of what is looked for: a word in its forms, or a notion that menus have many names for. */
export type Topic = { forms: string[]; finds?: undefined } | { finds: RegExp };

/** What a question asks for, as far as it was understood. */
export interface Wish {
  errand?: Errand;
  topics: Topic[];
  sector?: Sector;
  cityId?: number;
  /** In dinars. */
  highestPrice?: number;
  people?: number;
  isForChildren: boolean;
  isOpen: boolean;
  isDiscounted: boolean;
  isCheap: boolean;
  isMore: boolean;
  isForCart: boolean;
  /** One word that shops and kitchens understand differently. */
  isUnclear: boolean;
}

/** Takes a question apart, whichever of the three languages it is in. */
export function understand(question: string): Wish {
  const { highestPrice, people, words } = readNumbers(question);
  let rest = words;
  /** What was understood needs no second look. */
  const take = (pattern: RegExp) => {
    const before = rest;
    rest = rest.replace(pattern, '');
    return rest !== before;
  };

  const errand = ERRANDS.find(({ pattern }) => take(pattern))?.errand;
  const bare = rest.replace(FILLERS, '');
  const wish = {
    errand,
    highestPrice,
    people,
    isUnclear: !!bare.trim() && !bare.replace(UNCLEAR, '').trim(),
    cityId: cityNames.find(({ pattern }) => take(pattern))?.id,
    isForCart: take(ADD_TO_CART),
    isOpen: take(CONDITIONS.isOpen),
    isDiscounted: take(CONDITIONS.isDiscounted),
    isCheap: take(CONDITIONS.isCheap),
    isMore: take(CONDITIONS.isMore),
    isForChildren: take(FOR_CHILDREN.pattern),
  };
  // A late-night snack is no night at a place called that.
  const notions = NOTIONS.filter(({ pattern }) => take(pattern));
  const sector = SECTORS.find(({ pattern }) => take(pattern))?.sector;
  take(FILLERS);
  const named = rest.split(' ').filter((word) => word.length > 1 && !/^\d+$/.test(word));
  return {
    ...wish,
    sector,
    topics: [...notions, ...named.map((word) => ({ forms: formsOf(word) }))],
  };
}

/** What people call some cities beside their names. */
const NICKNAMES = new Map([
  ['Erbil', 'hawler|هولير|هەولێرە'],
  ['Sulaymaniyah', 'suli|slemani|سليمانية'],
]);

/** "In" can be a part of the name: بأربيل. */
const cityNames = cities.map(({ id, name: { en, ar, ckb } }) => ({
  id,
  pattern: wordPattern([en, ar, `ب${ar}`, ckb, NICKNAMES.get(en)].filter(Boolean).join('|')),
}));
