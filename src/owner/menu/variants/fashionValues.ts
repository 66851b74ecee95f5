import { getColorSwatch, getLocalizedVariantOptionLabel } from '@/catalogue/options/variants';
import { FREE_SIZE_VALUE, isFreeSizeValue } from '@/catalogue/sizes/freeSize';

export { FREE_SIZE_VALUE };

const numbers = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, i) => String(from + i));

export const ADULT_CLOTHING_SIZES = [
  FREE_SIZE_VALUE,
  ...['XS', 'S', 'M', 'L', 'XL', '2XL', '3XL', '4XL', '5XL'],
];
export const KIDS_SIZES = [
  ...['NB', '0-3M', '3-6M', '6-9M', '9-12M', '12-18M', '18-24M'],
  ...numbers(2, 15).map((years) => `${years}Y`),
];
export const KIDS_SHOE_SIZES = numbers(16, 35);
export const ADULT_SHOE_SIZES = numbers(36, 60);
export const PANTS_SIZES = [...KIDS_SIZES, ...numbers(20, 60)];

/** Their names go with the variants, so they stay English. */
export const FASHION_COLORS = [
  ...['Black', 'White', 'Red', 'Blue', 'Navy', 'Green', 'Yellow', 'Pink', 'Purple', 'Beige'],
  ...['Brown', 'Gray', 'Orange', 'Burgundy', 'Maroon', 'Cream', 'Gold', 'Silver'],
];

/** As the size is stored: "x-large" is "XL"; what no table knows stays as it was written. */
export function normalizeFashionSizeLabel(size: unknown) {
  const text = String(size ?? '').trim();
  if (isFreeSizeValue(text)) return FREE_SIZE_VALUE;
  return SIZES.get(text.toLowerCase().replace(/[-_\s]/g, '')) ?? text;
}

export function getFashionSizeDisplayLabel(size: unknown, language = 'en') {
  const label = normalizeFashionSizeLabel(size);
  if (label !== FREE_SIZE_VALUE) return label;
  return /^en/i.test(language) ? 'Free Size' : getLocalizedVariantOptionLabel(label, language);
}

/** Sizes with one key are the same. */
export const getFashionSizeKey = (size: unknown) => normalizeFashionSizeLabel(size).toLowerCase();

export const normalizeColorKey = (color: unknown) =>
  String(color ?? '')
    .trim()
    .toLowerCase();

/** As the colour is stored: "navy" is "Navy". */
export const getCanonicalColorValue = (color: unknown) =>
  FASHION_COLORS.find((name) => name.toLowerCase() === normalizeColorKey(color)) ??
  String(color ?? '').trim();

/** The colour in which a colour's name is drawn. */
export const getFashionColorSwatch = (color: string) =>
  MORE_SWATCHES.get(normalizeColorKey(color)) ?? getColorSwatch(color);

/** Tells a variant of clothes from the others. */
export const fashionComboKey = (size: unknown, color: unknown) =>
  `${getFashionSizeKey(size)}::${normalizeColorKey(color)}`;

const MORE_SWATCHES = new Map([
  ['light blue', '#93C5FD'],
  ['olive', '#808000'],
]);

const SIZES = new Map(
  Object.entries({
    XS: ['xsmall', 'xs'],
    S: ['small', 's'],
    M: ['medium', 'med', 'm'],
    L: ['large', 'l'],
    XL: ['extralarge', 'xlarge', 'xl'],
    '2XL': ['xxlarge', 'xxl', '2x', '2xl'],
    '3XL': ['xxxlarge', 'xxxl', '3x', '3xl'],
    '4XL': ['xxxxlarge', 'xxxxl', '4x', '4xl'],
    '5XL': ['xxxxxlarge', 'xxxxxl', '5x', '5xl'],
  }).flatMap(([label, forms]) => forms.map((form) => [form, label] as const)),
);
