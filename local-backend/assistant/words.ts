import { fold } from '../menus/search';

/** A text as its words in one spelling, each with a blank before and behind it. */
export const toWords = (text: string) =>
  ` ${ALIKE.reduce((words, [letters, one]) => words.replace(letters, one), fold(text))
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()} `.replace(ARTICLES, ' ');

/** Iraqis write چاي or شاي, برگر or بركر, and some letters of Kurdish once or twice. */
const ALIKE: [RegExp, string][] = [
  [/گ/g, 'ك'],
  [/چ/g, 'ج'],
  [/پ/g, 'ب'],
  [/ڤ/g, 'ف'],
  [/ي{2,}/g, 'ي'],
  [/و{2,}/g, 'و'],
  [/['’]/g, ''],
];

/** Arabic writes "the", "to the" and "with the" together with the word. */
const ARTICLES = / (?:و?ال(?=\p{L}{2})|(?:بال|لل)(?=\p{L}{3}))/gu;

/** Words of a question, to be found in others: "a|b c" finds either. Written as people write them. */
export const wordPattern = (words: string, next = '(?= )') =>
  new RegExp(
    ` (?:${words
      .split('|')
      .map((word) => toWords(word).trim())
      .join('|')})${next}`,
    'g',
  );

/** A word as it may stand elsewhere: without what its language adds at the front or the end. */
export function formsOf(word: string): string[] {
  const singular = word.replace(/ies$/, 'y');
  const forms = [word, word.replace(PREFIX, ''), word.replace(SUFFIX, ''), singular];
  return [...new Set(forms)].filter((form) => form.length > 2 || form === word);
}

const PREFIX = /^[بلو](?=.{3})/;
const SUFFIX =
  /(?:es|s|هكهم|هكانم|هكاني|هكان|هكهت|هكه|يهكم|يهكي|يهك|يكي|يك|يان|ات|ان|اني|يه|ه|ي|م)$/;

/** The words of some texts, by all their forms. */
export class Vocabulary {
  private readonly byForm = new Map<string, Set<string>>();

  add(text: string) {
    for (const word of text.split(' ')) {
      if (!word || this.byForm.get(word)?.has(word)) continue;
      for (const form of formsOf(word)) {
        this.byForm.set(form, (this.byForm.get(form) ?? new Set()).add(word));
      }
    }
  }

  /** How a word of a question is written in these texts; nothing when it isn't there. */
  find = (word: string): string[] => [
    ...new Set(formsOf(word).flatMap((form) => [...(this.byForm.get(form) ?? [])])),
  ];

  /** What somebody who has mistyped it can have meant. */
  guess(word: string): string[] {
    const allowed = word.length < 4 ? 0 : word.length < 8 ? 1 : 2;
    let nearest: string[] = [];
    let least = allowed + 1;
    for (const form of allowed ? this.byForm.keys() : []) {
      if (form.length < 4 || Math.abs(form.length - word.length) > allowed) continue;
      // The first letter is mostly right. Of four, another letter makes another word.
      if (form[0] !== word[0] || (word.length === 4 && form.length === 4)) continue;
      const mistakes = countMistakes(word, form);
      if (mistakes < least) [nearest, least] = [[], mistakes];
      if (mistakes === least && mistakes <= allowed) nearest.push(...this.byForm.get(form)!);
    }
    return [...new Set(nearest)];
  }
}

/** Letters that are missing, too many, wrong or in the wrong order. */
function countMistakes(one: string, other: string) {
  let [before, last] = [[] as number[], Array.from({ length: other.length + 1 }, (_, i) => i)];
  for (let row = 1; row <= one.length; row += 1) {
    const now = [row];
    for (let column = 1; column <= other.length; column += 1) {
      const isSame = one[row - 1] === other[column - 1];
      const isSwapped = one[row - 1] === other[column - 2] && one[row - 2] === other[column - 1];
      now[column] = Math.min(
        last[column]! + 1,
        now[column - 1]! + 1,
        last[column - 1]! + (isSame ? 0 : 1),
        isSwapped ? before[column - 2]! + 1 : Infinity,
      );
    }
    [before, last] = [last, now];
  }
  return last[other.length]!;
}
