import { createLetterFolder, LETTER_FORMS } from '@/i18n/arabicLetters';

const foldLetters = createLetterFolder(LETTER_FORMS);
const normalized = new Map<string, string>();

/**
 * A name or slug reduced to what it has in common with its other spellings: "Nuts & Sweets" is
 * "nuts-and-sweets". A few dozen names come again with each business, so each is worked out once.
 */
export function normalizeCategoryKey(value: unknown) {
  if (typeof value !== 'string') return '';
  let key = normalized.get(value);
  if (key === undefined) {
    key = foldLetters(value)
      .trim()
      .toLowerCase()
      .normalize('NFKC')
      .replace(/[\u064b-\u065f\u0670]/g, '')
      .replace(/&/g, 'and')
      .replace(/[_/]+/g, '-')
      .replace(/[^a-z0-9\u0600-\u06ff]+/g, '-')
      .replace(/^-|-$/g, '');
    normalized.set(value, key);
  }
  return key;
}

const SMOKING = [
  'smoke',
  'smoking',
  'تدخين',
  'مدخن',
  'دخان',
  'سجائر',
  'سكائر',
  'سيجار',
  'سیگار',
  'جگەرە',
].map(normalizeCategoryKey);

/** Whether one of a category's names says that it is for smokers, who have to be over 21. */
export const isForSmokers = (names: unknown[]) =>
  names.map(normalizeCategoryKey).some((key) => SMOKING.some((word) => key.includes(word)));
