/*
 * Checks how a text in two scripts is cut into parts, and which face a whole text gets.
 */
import { faceOf, splitScripts } from './scripts';

// Splitting keeps each Latin run at an odd place, so a text that ends with one has an empty part
// after it.
test.each([
  ['Street No: 12', undefined],
  ['كباب دوكان', undefined],
  ['', undefined],
  ['رقم الشارع: 12', ['رقم الشارع: ', '12', '']],
  ['رقم النشاط: #101', ['رقم النشاط: ', '\u200e#101', '']],
  ['4,800 IQD — التوصيل (Erbil)', ['', '4,800 IQD', ' — التوصيل (', 'Erbil', ')']],
  ['هەر 1,000 IQD 15 خاڵ', ['هەر ', '\u200e1,000 IQD\u200f 15', ' خاڵ']],
])('%p has the parts %p', (text, parts) => {
  expect(splitScripts(text)).toEqual(parts);
});

test.each([
  ['Zagros Cola', 'ku', 'Poppins_400Regular'],
  ['12', 'ar', 'Poppins_400Regular'],
  ['كۆلا 330 ml', 'ku', 'RudawBold'],
  ['كباب', 'en', 'YekanBakh-Regular'],
])('%p is set in a face of its own script where the app speaks %p', (text, language, face) => {
  expect(faceOf(text, language, 'regular')).toBe(face);
});
