/*
 * Pairs the chosen colours with the chosen sizes, colour by colour, and returns only the new rows;
 * the given ones are left unchanged. A row with empty size or colour fields is compared by its
 * options instead.
 */
import {
  fashionComboKey,
  getCanonicalColorValue,
  normalizeFashionSizeLabel,
} from './fashionValues';
import {
  emptyVariant,
  fashionLabel,
  fashionOptions,
  optionOf,
  type VariantDraft,
} from './variantDraft';

interface Wish {
  sizes: readonly string[];
  colors: readonly string[];
  /** As it was typed. */
  price: string;
  language: string;
}

/** Makes a variant for each colour in each size that isn't there yet. */
export function generateVariants(
  rows: readonly VariantDraft[],
  { sizes, colors, price, language }: Wish,
): VariantDraft[] {
  const present = new Set(
    rows.map((row) =>
      fashionComboKey(row.size || optionOf(row, 'size'), row.color || optionOf(row, 'color')),
    ),
  );
  return colors.flatMap((chosenColor) =>
    sizes.flatMap((chosenSize) => {
      const [size, color] = [
        normalizeFashionSizeLabel(chosenSize),
        getCanonicalColorValue(chosenColor),
      ];
      const key = fashionComboKey(size, color);
      if (present.has(key)) return [];
      // Also catches doubles within the choice itself: "xl" and "x-large" both become "XL", so the
      // second finds the key present.
      present.add(key);
      const label = fashionLabel(size, color, language);
      return { ...emptyVariant(fashionOptions(size, color)), label, price, size, color };
    }),
  );
}
