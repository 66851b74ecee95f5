/*
 * Checks how written sizes become labels, how labels become keys, and which kind a size belongs
 * to.
 */
import {
  fashionFilterSizeKey,
  isAdultAlphaSize,
  isKidsAgeSize,
  isNumericOnlySize,
  normalizeSizeLabel,
  sizeKey,
} from './sizeLabels';

// Words with a hyphen are matched without it, and 'extralarge' is not a listed form, so
// 'extra-large' is merely put in capitals. The T sizes are read as years from 2 to 5, which leaves
// '6T' as it is.
test.each([
  [' x-small ', 'XS'],
  ['x small', 'XS'],
  ['Extra  Small', 'XS'],
  ['Med', 'M'],
  ['XX Large', '2XL'],
  ['xxl', '2XL'],
  ['3x', '3XL'],
  ['extra-large', 'EXTRA-LARGE'],
  ['Newborn baby', 'NB'],
  ['12 - 18 months', '12-18M'],
  ['0–3m', '0-3M'],
  ['3 yrs', '3Y'],
  ['4T', '4Y'],
  ['6T', '6T'],
  ['youthm', 'YOUTH M'],
  ['Youth XL', 'YOUTH XL'],
  ['Free Size', 'free_size'],
  [38, '38'],
  ['', ''],
  [null, ''],
])('%j is the size %j', (written, label) => {
  expect(normalizeSizeLabel(written)).toBe(label);
});

test('keys tell whether two sizes are the same', () => {
  expect(['XXL', 'xxl', 'free size', 'Small'].map(sizeKey)).toEqual([
    '2XL',
    '2XL',
    'FREE_SIZE',
    'SMALL',
  ]);
  // The label is normalised first here, so the word becomes 'S', where the plain key stays
  // 'SMALL'.
  expect(fashionFilterSizeKey('Small')).toBe('S');
});

test.each([
  ['38', 'number'],
  ['40.5', 'number'],
  ['38-40', ''],
  ['-2', ''],
  ['1e3', ''],
  ['2T', 'kids'],
  ['3-6M', 'kids'],
  ['newborn', 'kids'],
  ['youth xl', 'kids'],
  ['0XL', 'adult'],
  ['6XL', ''],
  ['one size', 'adult'],
])('%s is of the kind %j', (size, kind) => {
  // All three checks are compared at once, so a size that passed as two kinds would fail. An empty
  // kind means that none applies, as for '6XL'.
  expect([isNumericOnlySize(size), isKidsAgeSize(size), isAdultAlphaSize(size)]).toEqual([
    kind === 'number',
    kind === 'kids',
    kind === 'adult',
  ]);
});
