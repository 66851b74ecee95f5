/*
 * Pins down what the size guide writes in its cells, the outline of a body, and the colour shown
 * with a size. The functions are called directly, without drawing a component. The rectangle's
 * path is written out in full, so a change to its levels or curves shows up here.
 */
import { getBodyShapePath } from './bodyShapePath';
import { formatGuideRange } from './formatGuideRange';
import { colorForSize } from './recommendedSize';

test.each([
  [[90, 98], 'bust', 'cm', '90-98 cm'],
  [[90, 98], 'bust', 'in', '35.4-38.6 in'],
  [[3, 4.5], 'weight', 'cm', '3-4.5kg'],
  [[3, 4.5], 'weight', 'in', '3-4.5kg'],
  ['2 years', 'age', 'in', '2 years'],
  [undefined, 'height', 'cm', '-'],
] as const)('%j as %s in %s is %s', (value, key, unit, text) => {
  expect(formatGuideRange(value, key, unit)).toBe(text);
});

test('an unknown body is drawn as a rectangle, a tall one higher', () => {
  expect(getBodyShapePath()).toBe(
    'M40 24C34 25 22.5 25 22.5 28C22.5 35 22.5 40 22.5 43C23.5 55 23.5 59 23.5 60' +
      'C22.5 72 22.5 76 22.5 77C25 83 25 87 25 88L55 88C55 87 57.5 72 57.5 77' +
      'C57.5 76 56.5 55 56.5 60C56.5 59 57.5 38 57.5 43C57.5 40 57.5 20 57.5 28C57.5 25 46 25 40 24Z',
  );
  expect(getBodyShapePath('Tall')).toMatch(/^M40 20.* 91L/);
});

test.each([
  ['Red', 'M', 'Red'],
  ['Red', 'L', 'Blue'],
  ['Red', 'XL', 'Red'],
  ['', 'L', ''],
])('with %j chosen, %s is shown in %j', (chosen, size, color) => {
  // For L, red is sold out and blue is in stock under the name `large`, which has to match as
  // well. XL has no variant, so the chosen red stays.
  const variants = [
    { size: 'M', color: 'red' },
    { size: 'L', color: 'Red', stock: 0 },
    { size: 'large', color: 'Blue', stock: 2 },
  ];
  expect(colorForSize(variants, ['Red', 'Blue'], chosen, size)).toBe(color);
});
