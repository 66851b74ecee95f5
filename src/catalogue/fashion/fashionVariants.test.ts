/*
 * Checks how loosely shaped server fields become lists of colours and sizes. The first table
 * covers the splitting alone; the others run whole items through readMenuItem and look at the
 * finished summary.
 */
import { readMenuItem } from '../items/readMenuItem';
import { getFashionVariantSummary, splitVariantValues } from './fashionVariants';

// A text is split and its blank end dropped, whereas a list comes back with its texts unsplit.
test.each([
  ['Red, Blue|Black؛', ['Red', 'Blue', 'Black']],
  [['a, b'], ['a, b']],
  [{ name: 'Red' }, [{ name: 'Red' }]],
  [
    { Red: '#FF0000', Navy: { code: '#000080' } },
    [
      { name: 'Red', value: '#FF0000' },
      { name: 'Navy', code: '#000080' },
    ],
  ],
  [0, []],
])('%j holds %j', (value, entries) => {
  expect(splitVariantValues(value)).toEqual(entries);
});

// The same name with another hex stays a colour of its own. An empty colors list still hides
// color_options, and 'colour' is not matched because it doesn't contain "color".
test.each([
  [
    {
      variant_summary: { colors: 'Black, White' },
      variants: [{ color: 'black' }, { color: 'Red' }],
    },
    ['Black #000000', 'White #FFFFFF', 'Red #EF4444'],
  ],
  [
    { variants: [{ color: 'red', color_hex: '#FF0000' }, { color_code: '#abc' }], color: 'Red' },
    ['red #FF0000', '#abc #abc', 'Red #EF4444'],
  ],
  [{ variant_summary: { colors: [], color_options: ['Red'] } }, []],
  [
    {
      options: [
        { type: ' Color', value: 'teal' },
        { type: 'colour', value: 'red' },
      ],
    },
    ['teal #9CA3AF'],
  ],
  [{ colors: { Red: '#FF0000' } }, ['Red #FF0000']],
])('the colours of %j', (item, colors) => {
  const summary = getFashionVariantSummary(readMenuItem({ ...item }));
  expect(summary.colors.map(({ name, hex }) => `${name} ${hex}`)).toEqual(colors);
  expect(summary.has_colors).toBe(colors.length > 0);
});

test('sizes come from everywhere, each once, labelled in the language', () => {
  // 'medium' joins the M from the text. The XS is not expected, as a size record is read by value,
  // label or name only.
  const item = readMenuItem({
    sizes: 'S|M',
    variants: [{ size: 'medium' }, { options: [{ type: 'size', value: 'XL' }] }],
    attributes: [{ type: 'Size', value: 'L' }],
    size: { size: 'XS' },
    free_size: 1,
  });
  const labels = (lang: string) =>
    getFashionVariantSummary(item, lang).sizes.map(({ label }) => label);
  // Asking for a second language on the same item shows that labels are kept apart by language.
  expect(labels('en')).toEqual(['Free size', 'S', 'M', 'L', 'XL']);
  expect(labels('ar')[0]).toBe('مقاس حر');
});
