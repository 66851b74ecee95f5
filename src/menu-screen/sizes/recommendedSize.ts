import { isVariantAvailable, variantMatches } from '@/catalogue/options/variants';
import type { MenuVariant } from '@/core/records/menuItem';

type Garment = Pick<MenuVariant, 'size' | 'color' | 'stock'>;

/** The colour to show with a size: the chosen one, unless only others are in stock. */
export function colorForSize(
  variants: readonly Garment[],
  colors: readonly string[],
  chosen: string,
  size: string,
) {
  if (!chosen || isInStock(variants, size, chosen)) return chosen;
  return colors.find((color) => isInStock(variants, size, color)) ?? chosen;
}

/** Whether there is one of a size and of a colour, as far as they are named. */
export const isInStock = (variants: readonly Garment[], size: string, color = '') =>
  variants.some(
    (variant) =>
      isVariantAvailable(variant) && variantMatches(variant, color, size, !!color, !!size),
  );
