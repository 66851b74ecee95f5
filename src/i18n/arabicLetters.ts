/** The letters that keyboards and people write in several ways, each with the form to compare. */
export const LETTER_FORMS: Record<string, string> = {
  أ: 'ا',
  إ: 'ا',
  آ: 'ا',
  ٱ: 'ا',
  ى: 'ی',
  ي: 'ی',
  ك: 'ک',
  ة: 'ه',
};

/** Many Kurds type on an Arabic keyboard, which lacks these letters. */
export const KURDISH_LETTER_FORMS: Record<string, string> = {
  ە: 'ه',
  ھ: 'ه',
  ڕ: 'ر',
  ڵ: 'ل',
  ۆ: 'و',
  ێ: 'ی',
};

/** Short vowels and doubled letters, which few people write. */
export const VOWEL_MARKS = '\u064b\u064c\u064d\u064e\u064f\u0650\u0651\u0652\u0670';

/** Makes a function that replaces single characters, in one pass over a text. */
export function createLetterFolder(forms: Record<string, string>) {
  const letters = new RegExp(`[${Object.keys(forms).join('')}]`, 'g');
  return (text: string) => text.replace(letters, (letter) => forms[letter]!);
}
