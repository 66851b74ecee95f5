/*
 * Checks the size guide through its exported functions, with figures written out so that a changed
 * chart or formula shows. The cases cover estimated garments, sizes that borrow a row, the choice
 * of sizes for each wearer, the ease and the headings.
 */
import {
  getBodyGuideRows,
  getEase,
  getGuideBaseRow,
  getGuideColumns,
  getProductGuideRows,
} from './sizeGuide';

// The bust is the body's range plus the ease. For a woman's 'M' that is 90 to 98 plus 5, so 95 to
// 103; for a man's oversized 'L' without stretch it is 106 to 114 plus 13.
test.each([
  ['Women', 'Regular', 'Medium', 'XS', [83, 89], [37, 38], [58, 60], [56, 57]],
  ['Women', 'Regular', 'Medium', 'M', [95, 103], [39, 40], [62, 64], [58, 59]],
  ['Women', 'Regular', 'Medium', '2XL', [119, 127], [42, 43], [68, 70], [61, 62]],
  ['Men', 'Oversized', 'Non', 'L', [119, 127], [40, 41], [64, 66], [59, 60]],
  ['Kids', 'Regular', 'Medium', 'NB', [43, 46], [37, 38], [41, 43], [34, 36]],
  ['Kids', 'Regular', 'Medium', '6Y', [65, 68], [42, 43], [56, 58], [44, 46]],
  ['Kids', 'Regular', 'Medium', '15Y', [95, 99], [51, 52], [83, 85], [62, 64]],
] as const)(
  'a garment for %s, %s with %s stretch, in %s',
  (wearer, fit, stretch, size, bust, shoulder, length, sleeve) => {
    // Children get their whole chart whatever sizes are passed in, so the expected row is looked
    // for among the others.
    expect(getProductGuideRows([size], wearer, fit, stretch)).toContainEqual({
      size,
      bust,
      shoulder,
      length,
      sleeve,
    });
  },
);

test('a size without a row of its own reads another one', () => {
  // The rows keep the names of the sizes asked for while their figures are borrowed: 'free_size'
  // reads 'M' and '0XL' reads 'XL'. They also come back sorted, not in the order given.
  const women = getBodyGuideRows(['free size', '0xl', 'M'], 'Women', 'Apple');
  expect(women.map(({ size, bust }) => [size, bust[0]])).toEqual([
    ['free_size', 90],
    ['M', 90],
    ['0XL', 106],
  ]);
  expect(getGuideBaseRow('Youth S', 'Kids').size).toBe('8Y');
  // A letter is looked up in the children's letter chart, whose rows hold an age range.
  expect(getGuideBaseRow('Small', 'Kids').age).toBe('7-8Y');
  // Free size passes as a letter size but has no row there, so it ends at the default for
  // children.
  expect(getGuideBaseRow('free size', 'Kids').size).toBe('6Y');
});

test('children see every row, others only sizes that the guide can speak about', () => {
  expect(getBodyGuideRows([], 'Kids')).toHaveLength(21);
  // Trouser numbers give an empty guide, not rows filled with the figures of 'M'.
  expect(getBodyGuideRows(['36', '38'], 'Men')).toEqual([]);
});

// Skinny with high stretch would come to 3 - 3 = 0 and is raised to the minimum of 2. 'Tight',
// 'Non' and 'None' stand in neither table and so exercise the fallbacks.
test.each([
  ['Skinny', 'High', 2],
  ['Skinny', 'Non', 4],
  ['Tight', 'Slight', 6],
  ['Oversized', 'None', 13],
])('%s with %s stretch is %d cm wider than the body', (fit, stretch, ease) => {
  expect(getEase(fit, stretch)).toBe(ease);
});

test('each wearer has headings of their own', () => {
  const headings = (...chart: Parameters<typeof getGuideColumns>) =>
    getGuideColumns(...chart).map(({ label }) => label);
  expect(headings('Product Chart', 'Kids')).toEqual(['Size', 'Garment Chest', 'Length', 'Sleeve']);
  expect(headings('Body Chart', 'Men')).toEqual(['Size', 'Chest', 'Waist', 'Hips']);
  expect(headings()).toEqual(['Size', 'Bust', 'Waist', 'Hips']);
});
