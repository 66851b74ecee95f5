import {
  createLetterFolder,
  KURDISH_LETTER_FORMS,
  LETTER_FORMS,
  VOWEL_MARKS,
} from '@/i18n/arabicLetters';
import { normalizeDigits } from '@/i18n/digits';

const DIGITS = Object.fromEntries(
  [...'٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹'].map((digit) => [digit, normalizeDigits(digit)]),
);
const TATWEEL = 'ـ';
const foldLetters = createLetterFolder({
  ...LETTER_FORMS,
  ...KURDISH_LETTER_FORMS,
  ...DIGITS,
  ...Object.fromEntries([...TATWEEL, ...VOWEL_MARKS].map((mark) => [mark, ''])),
});

/** A text as menus are searched: without case, marks, and the differences between keyboards. */
export const normalizeSearchText = (value: unknown) =>
  foldLetters(String(value ?? '').toLowerCase())
    .replace(/['’`´"\-_/\\.,،؛;:!?؟()[\]{}<>|+*=~@#$%^&\s]+/g, ' ')
    .trim();

/** Whether a word of the text starts with the query, which is normalised. */
export const fieldStartsWord = (field: unknown, query: string) =>
  normalizeSearchText(field)
    .split(' ')
    .some((word) => word.startsWith(query));
