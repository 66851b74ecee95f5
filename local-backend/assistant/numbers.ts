/*
 * Pulls prices, head counts and quantities out of a question and gives them back with the
 * remaining words. Spellings are first made alike: digit groups are joined, digits are parted from
 * letters, and number words become digits. Then one expression visits each number with the word
 * before it and the unit after it, and these decide its meaning together with its size.
 */
import { CURRENCIES, type Currency } from '../../src/i18n/money';
import { toWords, wordPattern } from './words';

/** Takes the numbers out of a question: what it may cost, for how many it is, and how many of it. */
export function readNumbers(question: string) {
  let highestPrice: number | undefined;
  let people: number | undefined;
  let quantity: number | undefined;
  // 10,000 and ١٠٬٠٠٠ are one number; some phones write a dot.
  const joined = question
    .replace(/([\d٠-٩۰-۹])[,.٬،](?=[\d٠-٩۰-۹]{3}(?![\d٠-٩۰-۹]))/g, '$1')
    .replace(/(\d)(?=\p{L})/gu, '$1 ')
    .replace(/\$ ?(\d+)|(\d+) ?\$/, '$1$2 dollars');
  let words = toWords(joined);
  for (const { pattern, written } of NUMBER_WORDS) words = words.replace(pattern, written);
  words = words.replace(NUMBER, (_, before = '', digits: string, after = '') => {
    const number = Number(digits);
    const [last, unit] = [before.trim(), after.trim()];
    if (THOUSAND.includes(unit) || number >= LOWEST_PRICE || LIMIT.includes(last)) {
      // People leave the thousands out: "under 10".
      highestPrice = number < LOWEST_PRICE ? number * 1000 : number;
    }
    const foreign = FOREIGN_MONEY.find(({ names }) => names.includes(unit));
    // Has to come after the test for a limit, whose result it overwrites: "under $5" is first
    // taken as 5000, and then becomes 5 times the dinars of a dollar.
    if (foreign) highestPrice = number * foreign.dinars;
    else if (highestPrice === undefined || number <= MOST_PEOPLE) {
      if (PEOPLE.includes(unit) || (FOR.includes(last) && !unit)) people = number;
      else if (!unit && number <= MOST_PEOPLE) quantity = number;
    }
    // The word before is part of the match, so it is put back unless it marks a limit; in "cola 2"
    // it is the thing wanted.
    return LIMIT.includes(last) ? '' : before;
  });
  return { highestPrice, people, quantity, words };
}

/**
 * Does two jobs: a number from here on is a price even without a unit, and a smaller one after a
 * limit word counts thousands.
 */
const LOWEST_PRICE = 250;
const MOST_PEOPLE = 20;

const allOf = (words: string) => words.split('|').map((word) => toWords(word).trim());

const FOR = allOf('for|ل|بۆ');
const LIMIT = allOf('under|below|than|to|تحت|من|لە|خوار');
const THOUSAND = allOf('k|thousand|ألف|آلاف|هەزار');
const FOREIGN_MONEY = Object.values({
  USD: { dinars: CURRENCIES.USD.dinars, names: allOf('dollar|dollars|usd|دولار|دۆلار') },
} satisfies Record<Exclude<Currency, 'IQD'>, { dinars: number; names: string[] }>);
const PEOPLE = allOf('people|persons|person|kids|guests|kas|نفر|نفرات|أشخاص|شخص|کەس|کەسی|میوان');

const COUNTED = [...THOUSAND, ...FOREIGN_MONEY.flatMap(({ names }) => names), ...PEOPLE];

/** The word before a number, the number, and what it counts. */
const NUMBER = new RegExp(`( \\p{L}+)? ب?(\\d+)( ?(?:${COUNTED.join('|')}))?(?= )`, 'gu');

const NUMBER_WORDS = [
  [2, 'two|اثنين|دوو'],
  [3, 'three|ثلاثة|ثلاث|سێ'],
  [4, 'four|أربعة|أربع|چوار'],
  [5, 'five|خمسة|خمس|پێنج'],
  [6, 'six|ستة|ست|شەش'],
  [7, 'seven|سبعة|سبع|حەوت'],
  [8, 'eight|ثمانية|ثمان|هەشت'],
  [9, 'nine|تسعة|تسع|نۆ'],
  [10, 'ten|عشرة|عشر|دە'],
  [15, 'fifteen|خمسطعش|پازدە'],
  [20, 'twenty|عشرين|بیست'],
].flatMap(([number, words]) => {
  // Arabic writes "for" and "at" together with the number.
  const withLetter = (letter: string) =>
    wordPattern(
      allOf(String(words))
        .map((word) => letter + word)
        .join('|'),
    );
  // The letter for "for" turns a written four into " for 4", which readNumbers takes as 4 people;
  // the one for "at" leaves just the number.
  return [
    { pattern: wordPattern(String(words)), written: ` ${number}` },
    { pattern: withLetter('ب'), written: ` ${number}` },
    { pattern: withLetter('ل'), written: ` for ${number}` },
  ];
});
// One Arabic word holds both the two and the people, so " for 2" is written for it, which sets
// people to 2.
NUMBER_WORDS.push({
  pattern: wordPattern('شخصين|لشخصين|نفرين|لنفرين'),
  written: ` for 2`,
});
