import { fold } from '../menus/search';

/** A text as its words in one spelling, each with a blank before and behind it. */
export const toWords = (text: string) =>
  ` ${fold(text)
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()} `.replace(ARTICLES, ' ');

/** Arabic writes "the", "to the" and "with the" together with the word. */
const ARTICLES = / (?:و?ال|بال|لل)(?=\p{L}{3})/gu;

/** Words of a question, to be found in others: "a|b c" finds either. Written as people write them. */
export const wordPattern = (words: string) =>
  new RegExp(
    ` (?:${words
      .split('|')
      .map((word) => toWords(word).trim())
      .join('|')})(?= )`,
    'g',
  );

/** A word as it may stand in a menu: without what its language adds at the front or the end. */
export function formsOf(word: string): string[] {
  const forms = [word, word.replace(PREFIX, ''), word.replace(SUFFIX, '')];
  return [...new Set(forms)].filter((form) => form.length > 2 || form === word);
}

const PREFIX = /^[بلو](?=.{3})/;
const SUFFIX = /(?:es|s|هكهم|هكانم|هكان|هكه|يهكي|يهك|يكي|يك|ات|ين|ان|ه|ي|م)$/;

/** Whether one of the words is one of the forms, or grows from it as words do in its language. */
export const mentions = (words: string, forms: readonly string[]) =>
  forms.some((form) =>
    /^[a-z]/.test(form)
      ? LATIN_ENDINGS.some((ending) => words.includes(` ${form}${ending} `))
      : words.includes(` ${form}`),
  );

/** With any ending, a table would be found among tablets. */
const LATIN_ENDINGS = ['', 's', 'es', 'ed'];
