import { readId, readNumber, toAmount } from '@/core/api/records';
import type { MenuVariant } from '@/core/records/menuItem';
import { readLocalized } from '@/core/records/readLocalized';
import type { ServerRecord } from '@/core/records/serverRecord';

import { getLocalizedVariantColor } from './variantColors';
import { getLocalizedVariantLabel, getVariantColor, getVariantSize } from './variants';

export const readVariant = (variant: ServerRecord): MenuVariant => ({
  id: readId(variant.id),
  label: readLocalized((language) => getLocalizedVariantLabel(variant, language)),
  price: toAmount(variant.price) || undefined,
  stock: readNumber(variant.stock),
  size: getVariantSize(variant),
  color: getVariantColor(variant),
  color_name: readLocalized((language) => getLocalizedVariantColor(variant, language)),
});
