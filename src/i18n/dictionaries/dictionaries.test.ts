/*
 * Guards the three dictionaries against drifting apart. Each is flattened once into a map from
 * dotted key to text, and the tests share these maps without changing them. They compare the sets
 * of keys, then the placeholders inside the texts, and last search the Arabic and Kurdish wording
 * for retired words. Intended differences are listed by key, so both a new gap and a closed one
 * fail until the list is updated.
 */
import { ar } from './ar';
import { en } from './en';
import { ku } from './ku';

/**
 * Sections may nest to any depth, but a leaf has to be a string; `flatten` relies on that to tell
 * a text from a section.
 */
type Dictionary = { [key: string]: string | Dictionary };

/**
 * This runs before the lines below it, which works because `flatten` is a function declaration and
 * so is hoisted; as a `const` arrow it would throw here.
 */
const texts = { en: flatten(en), ar: flatten(ar), ku: flatten(ku) };

/**
 * Listed apart from `NOT_ENGLISH` only to group them; they are spread into it below.
 */
const MENU_MANAGEMENT_ORDERS = [
  'menuManagement.youHaveNewOrder',
  'menuManagement.youHaveNewOrders',
  'menuManagement.newOrdersInBusinesses',
  'menuManagement.businessHasPendingOrders',
  'menuManagement.viewOrders',
];
/**
 * Keys that English has and Arabic lacks. Remove one from here as soon as Arabic gets it, since
 * the comparison is exact.
 */
const ONLY_ENGLISH = [
  'addresses.rejectionReason',
  'addresses.statusPending',
  'addresses.statusConfirmed',
  'addresses.statusCompleted',
  'addresses.statusRejected',
];
/**
 * Keys that Arabic has and English lacks, the reverse of `ONLY_ENGLISH`.
 */
const NOT_ENGLISH = [
  'addresses.selectAddressFirst',
  ...MENU_MANAGEMENT_ORDERS,
  'menuPage.rejectionReason',
];
/**
 * These need alphabetical order: unlike the lists above they aren't sorted before they are
 * compared with the sorted result of `difference`.
 */
const ORDER_STATUSES = [
  'admin_confirmed',
  'business_confirmed',
  'delivery_accepted',
  'delivery_picked',
];

// A difference works in one direction, so each pair of languages is checked both ways. English and
// Kurdish are compared only through Arabic.
test('the languages hold the same keys, but for the known differences', () => {
  // `toEqual` also compares the order of an array, hence the sort on the expected side.
  expect(difference(texts.en, texts.ar)).toEqual(ONLY_ENGLISH.sort());
  expect(difference(texts.ar, texts.en)).toEqual(NOT_ENGLISH.sort());
  // The same four statuses sit under `myAppointment` in Arabic and under `myOrders` in Kurdish, so
  // each language lacks the other's keys.
  expect(difference(texts.ar, texts.ku)).toEqual(ORDER_STATUSES.map((s) => `myAppointment.${s}`));
  expect(difference(texts.ku, texts.ar)).toEqual(ORDER_STATUSES.map((s) => `myOrders.${s}`));
});

test('a text has the same placeholders in every language', () => {
  for (const language of [texts.ar, texts.ku]) {
    for (const [key, text] of language) {
      // English is the reference, with Arabic for keys that English lacks. An Arabic text is then
      // compared with itself and passes; a key that only Kurdish has finds no reference and is
      // skipped.
      const other = texts.en.get(key) ?? texts.ar.get(key);
      // The key is put on both sides so that a failure shows which text is wrong.
      if (other !== undefined) expect([key, placeholders(text)]).toEqual([key, placeholders(other)]);
    }
  }
});

test('no text has a word that the glossary has given up', () => {
  // `(?!ن)` lets a word pass when that letter follows, so a longer word with the same beginning
  // isn't reported. Without the `g` flag, `test` keeps no position between texts.
  const words = /خصم|نۆبەت|زیوی(?!ن)|پاشگەزبوونەوە|کۆمێنت|چێشتخانە/;
  // Both languages go into one list of pairs, so a key that matched in both would appear twice and
  // fail the expectation below.
  const found = [...texts.ar, ...texts.ku].filter(([, text]) => words.test(text));
  // Its words are those that businesses know from this app's messages.
  expect(found.map(([key]) => key)).toEqual(['businessPage.bookingMessage']);
});

/**
 * Turns nested sections into dotted keys: `{ faq: { spam: { q: 'x' } } }` becomes one entry,
 * `faq.spam.q` with the text `x`.
 */
function flatten(dictionary: Dictionary, prefix = ''): Map<string, string> {
  // Each branch returns a list of pairs, which `flatMap` joins by one level; that is why a single
  // text is wrapped in an outer array. An empty section adds nothing, so its absence elsewhere
  // goes unnoticed.
  return new Map(
    Object.entries(dictionary).flatMap(([key, value]) =>
      typeof value === 'string' ? [[prefix + key, value]] : [...flatten(value, `${prefix}${key}.`)],
    ),
  );
}

/**
 * The keys of `one` that `other` lacks, sorted so that the order of sections in a dictionary
 * doesn't matter.
 */
const difference = (one: Map<string, string>, other: Map<string, string>) =>
  [...one.keys()].filter((key) => !other.has(key)).sort();

/**
 * Finds `{name}`, `{{name}}` and `__NAME__`. A group of word forms such as `{count|a|b}` isn't
 * matched because of its bars, so `{count} {count|a|b}` gives just `{count}` and agrees with the
 * English `{count} businesses`. Sorting allows another word order, but repeats still count. A text
 * without placeholders gives an empty list instead of null.
 */
const placeholders = (text: string) => (text.match(/\{\{?\w+\}?\}|__[A-Z]+__/g) ?? []).sort();
