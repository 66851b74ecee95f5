/*
 * Checks how drafts become what is saved, for plain variants and for clothes, and how colours and
 * sizes are multiplied into new variants. Rows are built with the real draft makers and run
 * through the real normalisers, so the tests also pin the way these modules fit together. The last
 * table covers the spelling of sizes.
 */
import { readTypedPrice } from '../records/typedAmount';
import { normalizeFashionSizeLabel } from './fashionValues';
import { generateVariants } from './generateVariants';
import { normalizerOf } from './savedVariants';
import { emptyOption, emptyVariant, hydrateVariant, type VariantDraft } from './variantDraft';

const readPrice = (typed: string) => readTypedPrice(typed, 'IQD');
/**
 * The flag chooses the rules: false for plain variants, true for clothes. Both read prices in the
 * same way.
 */
const normalizeVariantsForSave = normalizerOf(false, readPrice);
const normalizeFashionVariantsForSave = normalizerOf(true, readPrice);

/**
 * Size and colour go into options here, and the fields of those names stay empty. Tests for
 * clothes therefore set the fields themselves, after spreading the row.
 */
const row = ({ size, color, ...fields }: Partial<VariantDraft>): VariantDraft => ({
  ...emptyVariant([
    ...(size ? [emptyOption('size', size)] : []),
    ...(color ? [emptyOption('color', color)] : []),
  ]),
  ...fields,
});

// Six rows give four. " M " and "m" are the same size, and the row with id 9 wins although it
// comes second. Red and Blue differ from each other and from plain M, so both stay. "Big" has a
// name but no price and is saved at 0, while the blank row vanishes.
test('each variant is saved once: a known one before a new one, and none for its second option', () => {
  const saved = normalizeVariantsForSave([
    row({ price: '5000', size: ' M ' }),
    row({ id: 9, price: '5000', size: 'm' }),
    row({ price: '5000', size: 'M', color: 'Red' }),
    row({ price: '5000', size: 'M', color: 'Blue' }),
    row({ price: '', label: 'Big' }),
    row({}),
  ]);
  expect(
    saved.map(({ id, price, label, options }) => [
      id,
      price,
      label,
      ...options.map(({ value }) => value),
    ]),
  ).toEqual([
    [9, 5000, '', 'm'],
    [undefined, 5000, '', 'M', 'Red'],
    [undefined, 5000, '', 'M', 'Blue'],
    [undefined, 0, 'Big'],
  ]);
});

// Merging twins would lose one of two stored variants, so likeness counts for nothing once both
// have an id. Both sets of rules are checked.
test('two variants that the server knows both stay, however alike', () => {
  const twins = [1, 2].map((id) => row({ id, price: '5000', label: 'Big' }));
  expect(normalizeVariantsForSave(twins).map(({ id }) => id)).toEqual([1, 2]);
  const clothes = [1, 2].map((id) => ({ ...row({ id, price: '5000' }), size: 'M', color: 'Red' }));
  expect(normalizeFashionVariantsForSave(clothes).map(({ id }) => id)).toEqual([1, 2]);
});

// The label equals the text of the options and is emptied on hydration. The Arabic name differs
// from that text, so it counts as a name of its own and is kept.
test('a name that only repeats the options follows them', () => {
  const options = [{ id: 1, type: 'size', value: 'One person', unit: '' }];
  const stored = { id: 9, price: 5000, label: 'One person', label_ar: 'شخص واحد', options };
  const [saved] = normalizeVariantsForSave([hydrateVariant(stored, 0)]);
  expect(saved).toMatchObject({ label: '', label_ar: 'شخص واحد' });
});

// The second and third rows are one variant in two spellings, x-large and XL, so three rows give
// two. The first also shows that a price in Arabic digits with a separator is read as 15000.
test('clothes are told by size and colour, and named after them', () => {
  const [free, ...others] = normalizeFashionVariantsForSave([
    { ...row({ price: '١٥٬٠٠٠', stock: '3' }), size: 'one size', color: 'navy' },
    { ...row({ price: '15000' }), size: 'x-large', color: 'Light Blue' },
    { ...row({ price: '15000' }), size: 'XL', color: 'light blue' },
  ]);
  expect(free).toMatchObject({
    label: 'Navy - Free Size',
    price: 15000,
    stock: 3,
    size: 'free_size',
    options: [{ value: 'free_size' }, { value: 'Navy' }],
  });
  // Matching against an array checks its length too, so this fails if the third row is kept.
  expect(others).toMatchObject([{ label: 'Light Blue - XL', size: 'XL', color: 'Light Blue' }]);
});

// Three colours times four sizes make 12. Sizes run fastest, so index 4 is the first size of the
// second colour. A fifth size makes 15 combinations, of which 12 exist, and just the 3 missing
// ones are returned. With all 15 there, nothing is left to make.
test('colours times sizes make variants, once', () => {
  const wish = {
    colors: ['Black', 'Red', 'Navy'],
    sizes: ['S', 'M', 'L', 'XL'],
    price: '15000',
    language: 'en',
  };
  const twelve = generateVariants([], wish);
  expect([twelve.length, twelve[0]!.label, twelve[4]!.label]).toEqual([12, 'Black - S', 'Red - S']);
  const wider = { ...wish, sizes: [...wish.sizes, '2XL'] };
  const more = generateVariants(twelve, wider);
  expect(more.map(({ label }) => label)).toEqual(['Black - 2XL', 'Red - 2XL', 'Navy - 2XL']);
  expect(generateVariants([...twelve, ...more], wider)).toEqual([]);
});

// A size that isn't recognised, such as Tall, passes through unchanged, and one of spaces becomes
// empty.
test.each([
  ['Extra Large', 'XL'],
  ['2 xl', '2XL'],
  ['Medium', 'M'],
  ['one size', 'free_size'],
  ['Tall', 'Tall'],
  [' ', ''],
])('the size %j is %j', (written, label) => {
  expect(normalizeFashionSizeLabel(written)).toBe(label);
});
