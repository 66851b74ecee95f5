import { getFontFamily } from './fonts';

const ARABIC = '\\u0600-\\u06ff\\u0750-\\u077f\\u08a0-\\u08ff\\ufb50-\\ufdff\\ufe70-\\ufeff';
const LATIN = 'A-Za-z0-9\\u00c0-\\u024f';
const hasArabic = new RegExp(`[${ARABIC}]`);
const hasLatin = new RegExp(`[${LATIN}]`);
/** From a Latin letter or digit to the last one before an Arabic letter, with what stands between. */
const latinRun = new RegExp(`(#?[${LATIN}](?:[^${ARABIC}]*[${LATIN}])?)`);

/**
 * The face of a text as a whole. Arabic letters have that of the app's language, and of Arabic where
 * it speaks English; Latin letters and digits look the same in every language.
 */
export function faceOf(text: string, language: string, weight?: string) {
  if (!hasArabic.test(text)) return getFontFamily('en', weight);
  return getFontFamily(language === 'en' ? 'ar' : language, weight);
}

/** A text in both scripts in its parts: Latin ones have odd places. Nothing for any other text. */
export function splitScripts(text: string) {
  if (!hasArabic.test(text) || !hasLatin.test(text)) return undefined;
  const parts = text.split(latinRun);
  return hasArabic.test(parts[0]!) ? parts.map(keepInOrder) : parts;
}

/** In a line from the right, "1,000 IQD 15" would turn into "IQD 15 1,000", and "#15" into "15#". */
const keepInOrder = (part: string) =>
  part.replace(/\d[\d,.]* [A-Z]{3}(?= )/g, '\u200e$&\u200f').replace(/^#(?=\d)/, '\u200e#');
