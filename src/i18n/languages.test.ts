/*
 * Checks that codes, names and regional forms lead to an app language, and everything else to
 * English.
 */
import { normalizeAppLanguage } from './languages';

// "Kurdish (Sorani)" isn't cut at its space or bracket, so the whole of it is looked up, not
// found, and answered with the fallback.
test.each([
  [' Arabic ', 'ar'],
  ['ar;q=0.9', 'ar'],
  ['CKB', 'ku'],
  ['ku_IQ', 'ku'],
  ['sorani', 'ku'],
  ['en-US', 'en'],
  ['Kurdish (Sorani)', 'en'],
  ['fr', 'en'],
  ['', 'en'],
  [undefined, 'en'],
])('%p is understood as %p', (value, language) => {
  expect(normalizeAppLanguage(value)).toBe(language);
});
