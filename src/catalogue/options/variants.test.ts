/*
 * Checks how a variant is named, matched, drawn and found sold out. Most cases give plain server
 * records straight to the helpers; only the one for unnamed variants goes through readVariant,
 * because the last fallbacks for a name are there. The tables mix languages, spellings and missing
 * fields, as the helpers have to cope with each.
 */
import { readVariant } from './readVariant';
import { getLocalizedVariantColor } from './variantColors';
import {
  getColorSwatch,
  getLocalizedVariantDisplayText,
  getLocalizedVariantLabel,
  getLocalizedVariantOptionLabel,
  getVariantColor,
  isVariantOutOfStock,
  normalizeVariantSizeValue,
  uniqueValues,
  variantMatches,
} from './variants';

test('writes a free size in the language of the reader', () => {
  expect(normalizeVariantSizeValue(' Free Size ')).toBe('free_size');
  expect(normalizeVariantSizeValue(' M ')).toBe('M');
  expect(getLocalizedVariantOptionLabel('one size', 'ckb')).toBe('فری سایز');
  // No labels exist for 'de', so it falls back to English.
  expect(getLocalizedVariantOptionLabel('one size', 'de')).toBe('Free size');
  expect(getLocalizedVariantDisplayText('Red / free size', 'ar-IQ')).toBe('Red / مقاس حر');
  // An underscore counts as part of a word, so the phrase isn't found inside a longer identifier
  // and the text stays whole.
  expect(getLocalizedVariantDisplayText('x_free_size', 'ar')).toBe('x_free_size');
});

/**
 * The Arabic label is blank and must be passed over. 'Red' then wins over 'Rouge', because
 * label_en is looked at before label.
 */
const variant = {
  translations: { ckb: { label: 'سوور' }, ar: { label: ' ' } },
  label_en: 'Red',
  label: 'Rouge',
};

// 'ku' also finds what is stored under 'ckb', both in the translations and in fields such as
// label_ckb.
test.each([
  ['ku', variant, 'سوور'],
  ['ar', variant, 'Red'],
  ['ar', { ...variant, name_ar: 'أحمر' }, 'أحمر'],
  ['ku', { label_ckb: 'سوور', label: 'Red' }, 'سوور'],
  ['en', null, ''],
])('labels a variant in %s: %j', (lang, record, expected) => {
  expect(getLocalizedVariantLabel(record, lang)).toBe(expected);
});

// Neither record has a plain name. The first is put together from its options, value and unit
// joined by a space. The second has an Arabic label only, which then serves for all three
// languages.
test.each([
  [
    'its options',
    { label: null, options: [{ value: 500, unit: 'g' }, { value: 'Red' }] },
    '500 g / Red',
  ],
  ['its name in another language', { label_ar: 'شخصان' }, 'شخصان'],
])('a variant without a name of its own goes by %s', (_case, record, expected) => {
  expect(readVariant({ id: 1, ...record }).label).toEqual({
    en: expected,
    ar: expected,
    ku: expected,
  });
});

// The label is split at the slash or dash and the part that is the size is left out. 'Blue / M'
// leaves 'Blue', which is the colour, so the same part of the Arabic label is its name. 'Cotton /
// M' leaves something else, so the colour stays as written.
test.each([
  ['beside the size', { label: 'Blue / M', label_ar: 'أزرق / M', size: 'M' }, 'أزرق'],
  ['alone', { name: 'blue', name_ar: 'أزرق' }, 'أزرق'],
  [
    'beside a free size',
    { label: 'Blue - Free size', label_ar: 'أزرق - مقاس حر', size: 'one size' },
    'أزرق',
  ],
  ['not at all', { label: 'Cotton / M', label_ar: 'قطن / M', size: 'M' }, 'Blue'],
  ['in no other language', { label: 'Blue / M', size: 'M' }, 'Blue'],
])('names a colour as the label does: %s', (_case, labels, expected) => {
  expect(getLocalizedVariantColor({ color: 'Blue', ...labels }, 'ar')).toBe(expected);
});

test('finds the variant of a colour and size', () => {
  const red = { color: 'Red', options: [{ type: 'size', value: 'xx-large' }] };
  // The size comes from the options, as there is no size field, and 'xx-large' and '2XL' meet in
  // the same key.
  expect(variantMatches(red, 'red ', '2XL', true, true)).toBe(true);
  expect(variantMatches(red, 'red', 'M', true, true)).toBe(false);
  // Neither colour nor size is asked for, so even wrong values match.
  expect(variantMatches(red, 'blue', 'M', false, false)).toBe(true);
  // The type of an option is compared exactly, so 'Color' isn't found as 'color'.
  expect(getVariantColor({ options: [{ type: 'Color', value: 'red' }] })).toBe('');
});

// An empty text is the case to watch: a bare Number('') would give 0 and mark the variant as sold
// out.
test.each([
  [0, true],
  ['0', true],
  [null, false],
  ['', false],
  ['abc', false],
])('with a stock of %j it is sold out: %s', (stock, expected) => {
  expect(isVariantOutOfStock({ stock })).toBe(expected);
});

// Only three or six hex digits make a code, so '#abcd' gets the grey for unknown colours, just
// like a name that isn't in the list.
test.each([
  ['Navy', '#1E3A8A'],
  ['#abc', '#abc'],
  ['#abcd', '#9CA3AF'],
  ['teal', '#9CA3AF'],
])('draws %s as %s', (color, expected) => {
  expect(getColorSwatch(color)).toBe(expected);
});

test('lists each text once', () => {
  // 'red ' equals 'Red' once trimmed and lowercased, and the first spelling is kept.
  expect(uniqueValues(['Red', 'red ', '', null, 'Blue'])).toEqual(['Red', 'Blue']);
});
