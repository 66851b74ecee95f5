import { toWords, wordPattern } from './words';

/** Takes the numbers out of a question: how much it may cost, and for how many it is. */
export function readNumbers(question: string) {
  let highestPrice: number | undefined;
  let people: number | undefined;
  // 10,000 and ١٠٬٠٠٠ are one number; some phones write a dot.
  const joined = question.replace(/([\d٠-٩۰-۹])[,.٬،](?=[\d٠-٩۰-۹]{3}(?![\d٠-٩۰-۹]))/g, '$1');
  let words = toWords(joined);
  for (const [index, pattern] of NUMBER_WORDS.entries()) {
    words = words.replace(pattern, ` ${index + 2}`);
  }
  words = words.replace(NUMBER, (_, before = '', digits: string, thousand?: string) => {
    const number = Number(digits);
    const isPrice = !!thousand || number >= LOWEST_PRICE || isLimit(before);
    if (isPrice) {
      // People leave the thousands out: "under 10".
      highestPrice = number < LOWEST_PRICE ? number * 1000 : number;
    } else if (number <= MOST_PEOPLE) people = number;
    return isLimit(before) ? '' : before;
  });
  return { highestPrice, people, words };
}

const LOWEST_PRICE = 250;
const MOST_PEOPLE = 20;

const LIMIT = ['under', 'below', 'than', 'to', 'تحت', 'من', 'لە', 'خوار'].map((word) =>
  toWords(word).trim(),
);
const isLimit = (word: string) => LIMIT.includes(word.trim());

const THOUSAND = ['k', 'thousand', 'ألف', 'آلاف', 'هەزار'].map((word) => toWords(word).trim());
/** The word before a number, the number, and whether it counts thousands. */
const NUMBER = new RegExp(`( \\p{L}+)? (\\d+)( ?(?:${THOUSAND.join('|')}))?(?= )`, 'gu');

/** From two on. */
const NUMBER_WORDS = [
  'two|شخصين|لشخصين|نفرين|اثنين|دوو',
  'three|ثلاثة|لثلاثة|ثلاث|لثلاث|سێ',
  'four|أربعة|لأربعة|أربع|لأربع|چوار',
  'five|خمسة|لخمسة|خمس|لخمس|پێنج',
  'six|ستة|لستة|ست|لست|شەش',
  'seven|سبعة|لسبعة|سبع|لسبع|حەوت',
  'eight|ثمانية|لثمانية|ثمان|هەشت',
].map(wordPattern);
