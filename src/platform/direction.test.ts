import { inDirection } from './direction';

test.each([
  ['KFC مفتوح الآن', 'rtl', '\u200fKFC مفتوح الآن'],
  ['10:00 - 22:00', 'rtl', '\u200f10:00 - 22:00'],
  ['٣ × KFC', 'rtl', '\u200f٣ × KFC'],
  ['(۳) ڕێستۆرانت', 'rtl', '(۳) ڕێستۆرانت'],
  ['12 دەقە', 'ltr', '\u200e12 دەقە'],
  ['0750 000 0001', 'ltr', '0750 000 0001'],
  ['مطعم KFC', 'auto', 'مطعم KFC'],
] as const)('"%s" runs %s', (text, direction, written) =>
  expect(inDirection(text, direction)).toBe(written),
);
