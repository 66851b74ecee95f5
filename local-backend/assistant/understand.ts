import { cities } from '../data/places';
import { type Errand, ERRANDS } from './errands';
import { NOTIONS } from './notions';
import { readNumbers } from './numbers';
import {
  ADD_TO_CART,
  CONDITIONS,
  DIALECT,
  FILLERS,
  FOR_CHILDREN,
  GROCERIES,
  NO,
  PICTURES,
  PLACES,
  SECTORS,
  SHOWN_ONE,
  UNCLEAR,
  WITHOUT,
  YES,
} from './vocabulary';
import { formsOf, wordPattern } from './words';

export type Sector = (typeof SECTORS)[number]['sector'];

/** A part of what is looked for: a word, or a notion that menus have many names for. */
export type Topic =
  { word: string; finds?: undefined; isMeal?: undefined } | { finds: RegExp; isMeal?: boolean };

/** What a question asks for, as far as it was understood. */
export interface Wish {
  errand?: Errand | 'yes' | 'no';
  topics: Topic[];
  /** It may be nothing of this. */
  unwanted: Topic[];
  sector?: Sector;
  cityId?: number;
  /** In dinars. */
  highestPrice?: number;
  people?: number;
  /** How many of it. */
  quantity?: number;
  isForChildren: boolean;
  isOpen: boolean;
  isDiscounted: boolean;
  isCheap: boolean;
  isMore: boolean;
  isForCart: boolean;
  /** Where something is, not the thing itself. */
  isForPlaces: boolean;
  /** "It", "the second one": what stands on the cards of the last answer. */
  isAboutShown: boolean;
  /** One word that shops and kitchens understand differently. */
  isUnclear: boolean;
}

/** Takes a question apart, whichever of the three languages it is in. */
export function understand(question: string): Wish {
  const written = question.replace(
    /\p{Extended_Pictographic}/gu,
    (one) => ` ${PICTURES[one] ?? ''} `,
  );
  if (!/[\p{L}\p{N}]/u.test(written)) return understand('help');
  const { words, ...numbers } = readNumbers(written);
  let rest = DIALECT.reduce((text, one) => text.replace(one.pattern, one.written.trimEnd()), words);
  /** What was understood needs no second look. */
  const take = (pattern: RegExp) => {
    const before = rest;
    rest = rest.replace(pattern, '');
    return rest !== before;
  };
  /** Whether nothing else was said. */
  const isOnly = (pattern: RegExp) => !!bare.trim() && !bare.replace(pattern, '').trim();

  let bare = rest;
  const reply: Wish['errand'] = isOnly(YES) ? 'yes' : isOnly(NO) ? 'no' : undefined;
  const isForCart = take(ADD_TO_CART);
  const errand = reply ?? ERRANDS.find(({ pattern }) => take(pattern))?.errand;
  bare = rest.replace(FILLERS, '');
  const isUnclear = isOnly(UNCLEAR);
  const isForKitchen =
    bare.search(GROCERIES) >= 0 && !bare.replace(GROCERIES, '').replace(UNCLEAR, '').trim();
  rest = rest.replace(/\S+/g, toUsualForm);
  const cityId = cityNames.find(({ pattern }) => take(pattern))?.id;
  const conditions = {
    isOpen: take(CONDITIONS.isOpen),
    isDiscounted: take(CONDITIONS.isDiscounted),
    isCheap: take(CONDITIONS.isCheap),
    isMore: take(CONDITIONS.isMore),
  };
  const isAboutShown = take(SHOWN_ONE);
  const unwanted = [...rest.matchAll(WITHOUT)].map(([, word]) => toTopic(word!));
  take(WITHOUT);
  // These can have words of the others in them: a late-night snack is no place, baby milk no child.
  const notions = NOTIONS.filter(({ pattern }) => take(pattern));
  const isForChildren = take(FOR_CHILDREN.pattern);
  const sector = SECTORS.find(({ pattern }) => take(pattern))?.sector;
  const isForPlaces = take(PLACES);
  take(FILLERS);
  const named = rest.split(' ').filter((word) => word.length > 1 && !/^\d+$/.test(word));
  const topics = [...notions, ...named.map(toTopic)];
  const telling = topics.filter((topic) => !('isVague' in topic && topic.isVague));
  // Who says hello may want something, too, and who says thanks something else.
  const isPolite =
    (errand === 'greeting' && topics.length > 0) || (errand === 'thanks' && telling.length > 0);
  // "Where can I eat?"
  const isForTable = isForPlaces && topics.length > 0 && !telling.length;
  return {
    ...numbers,
    ...conditions,
    errand: isPolite ? undefined : errand,
    cityId,
    isAboutShown,
    isForCart,
    isForChildren,
    isForPlaces,
    isUnclear,
    unwanted,
    sector:
      sector ??
      (isForTable ? 'restaurant' : isForKitchen && !unwanted.length ? 'market' : undefined),
    topics: telling.length || isForTable ? telling : topics,
  };
}

/** Kurdish and Arabic add to a word what others say beside it: ئۆفەرەکانی is ئۆفەر. */
const toUsualForm = (word: string) =>
  formsOf(word).find((form) => USUAL.some((pattern) => ` ${form} `.search(pattern) === 0)) ?? word;

const USUAL = [...Object.values(CONDITIONS), ...SECTORS.map(({ pattern }) => pattern), PLACES];

const toTopic = (word: string): Topic =>
  NOTIONS.find(({ pattern }) =>
    formsOf(word).some((form) => ` ${form} `.search(pattern) === 0),
  ) ?? {
    word,
  };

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
