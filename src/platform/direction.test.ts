/*
 * Checks which texts get an invisible mark before them; a row holds the text, its direction, the
 * app's, and the result.
 */
import { inDirection } from './direction';

test.each([
  ['KFC مفتوح الآن', 'rtl', 'rtl', '\u200fKFC مفتوح الآن'],
  ['٣ × KFC', 'rtl', 'rtl', '\u200f٣ × KFC'],
  ['(۳) ڕێستۆرانت', 'rtl', 'rtl', '(۳) ڕێستۆرانت'],
  ['12 دەقە', 'ltr', 'ltr', '\u200e12 دەقە'],
  ['مطعم KFC', 'auto', 'ltr', 'مطعم KFC'],
  // Without a letter, it would run as its view does.
  ['10:00 - 22:00', 'rtl', 'rtl', '\u200f10:00 - 22:00'],
  ['+964 750 000 0001', 'ltr', 'rtl', '\u200e+964 750 000 0001'],
  ['+964 750 000 0001', 'auto', 'rtl', '\u200e+964 750 000 0001'],
  ['1 / 6', 'ltr', 'ltr', '1 / 6'],
] as const)('"%s" runs %s in an app that runs %s', (text, direction, around, written) =>
  expect(inDirection(text, direction, around)).toBe(written),
);
