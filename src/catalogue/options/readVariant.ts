/*
 * Turns a variant as the server sends it into a record with its names, price, stock, size and
 * colour, leaving it to the helpers in variants and variantColors to find them.
 */
import { firstText, readId, readNumber, toAmount } from '@/core/api/values';
import type { MenuVariant } from '@/core/records/menuItem';
import { readLocalized } from '@/core/records/readLocalized';
import type { ServerRecord } from '@/core/records/serverRecord';

import { getLocalizedVariantColor } from './variantColors';
import {
  describeOptions,
  getLocalizedVariantDisplayText,
  getLocalizedVariantLabel,
  getVariantColor,
  getVariantSize,
} from './variants';

/**
 * A price of 0 or none becomes undefined, which tells priceMenuItem to use the item's own prices;
 * a 0 kept here would make the variant free. The name is looked for in the reader's language, then
 * put together from the options, then taken from a label in another language.
 */
export const readVariant = (variant: ServerRecord): MenuVariant => ({
  id: readId(variant.id),
  label: readLocalized((language) => nameVariant(variant, language)),
  price: toAmount(variant.price) || undefined,
  stock: readNumber(variant.stock),
  size: getVariantSize(variant),
  color: getVariantColor(variant),
  color_name: readLocalized((language) => getLocalizedVariantColor(variant, language)),
});

/** Owners can leave out the name, or write it in one language only. */
const nameVariant = (variant: ServerRecord, language: string) =>
  getLocalizedVariantLabel(variant, language) ||
  getLocalizedVariantDisplayText(describeOptions(variant), language) ||
  firstText(variant.label_ar, variant.label_ku, variant.label_ckb);
