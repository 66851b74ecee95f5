/*
 * Turns the rows as typed into the variants that are sent. normalizerOf picks the way for clothes
 * or for other items and binds the price reader. Either way trims the texts, reads the amounts,
 * drops rows that can't stand as a variant, and lets mergeSame remove doubles. Each result keeps
 * the client_id of its row, so that it can be traced back.
 */
import type { Id } from '@/core/records/serverRecord';

import { isTypedAmount, readTypedAmount, type ReadPrice } from '../records/typedAmount';
import {
  fashionComboKey,
  getCanonicalColorValue,
  normalizeFashionSizeLabel,
} from './fashionValues';
import { fashionLabel, optionOf, type OptionDraft, type VariantDraft } from './variantDraft';

/** A variant as it is sent. */
export interface SavedVariant {
  id?: Id;
  /** Of the row that it was made of. */
  client_id: string;
  label: string;
  label_ar: string;
  label_ku: string;
  label_tr: string;
  price: number;
  stock: number | null;
  /** Only clothes have these three. */
  size?: string;
  color?: string;
  image?: string | null;
  options: VariantOption[];
}

interface VariantOption {
  id?: Id;
  type: string;
  value: string;
  unit: string;
}

type Normalize = (rows: readonly VariantDraft[]) => SavedVariant[];

/** What is saved of the rows: without the blank ones, and each variant once. */
export const normalizerOf =
  (isFashion: boolean, readPrice: ReadPrice): Normalize =>
  (rows) =>
    (isFashion ? normalizeFashionVariantsForSave : normalizeVariantsForSave)(rows, readPrice);

function normalizeVariantsForSave(rows: readonly VariantDraft[], readPrice: ReadPrice) {
  const variants = rows.flatMap((row) => {
    const options = uniqueOptions(row.options);
    const texts = labelsOf(row);
    const terms = termsOf(row, readPrice);
    // Options without a value are already gone, so a row with just a type, a price or a stock
    // counts as blank and is dropped.
    const isNamed = Object.values(texts).some(Boolean) || options.length > 0;
    if (!isNamed || Number.isNaN(terms.price)) return [];
    return { id: row.id, client_id: row.client_id, ...texts, ...terms, options };
  });
  // Stock isn't part of the key: two rows that differ only in stock are one variant. The order of
  // the options does count.
  return mergeSame(variants, ({ options, price, ...row }) =>
    fold([
      price,
      ...Object.values(labelsOf(row)),
      ...options.flatMap(({ type, value, unit }) => [type, value, unit]),
    ]),
  );
}

/** The same for clothes, which are told by their size and colour. */
function normalizeFashionVariantsForSave(rows: readonly VariantDraft[], readPrice: ReadPrice) {
  const variants = rows.flatMap((row) => {
    const size = normalizeFashionSizeLabel(row.size.trim() || optionOf(row, 'size'));
    const color = getCanonicalColorValue(row.color.trim() || optionOf(row, 'color'));
    const texts = labelsOf(row);
    const terms = termsOf(row, readPrice);
    // A price that can't be read drops the row too, even when it has a size.
    if ((!size && !color && !texts.label) || Number.isNaN(terms.price)) return [];
    return {
      id: row.id,
      client_id: row.client_id,
      ...texts,
      label: texts.label || fashionLabel(size, color),
      ...terms,
      size,
      color,
      image: row.image,
      options: [
        ...(size ? [{ type: 'size', value: size, unit: '' }] : []),
        ...(color ? [{ type: 'color', value: color, unit: '' }] : []),
        ...uniqueOptions(row.options).filter(({ type }) => !['size', 'color'].includes(type)),
      ],
    };
  });
  // With a size or a colour, price and label don't count: "M" in "Black" at 10 and "m" in "black"
  // at 12 are the same.
  return mergeSame(variants, ({ size, color, label, price }) =>
    size || color ? fashionComboKey(size, color) : fold([label, price]),
  );
}

/** One that the server knows stays in place of a new one; two that it knows are never the same. */
function mergeSame(variants: SavedVariant[], keyOf: (variant: SavedVariant) => string) {
  const places = new Map<string, number>();
  const staying: SavedVariant[] = [];
  for (const variant of variants) {
    const key = keyOf(variant);
    const place = places.get(key);
    // Takes four rows with one key: new, id 7, new, id 8. The first is kept, 7 takes its place,
    // the third is dropped, and 8 is added after 7, which leaves [7, 8].
    if (place === undefined || (staying[place]!.id && variant.id)) {
      if (place === undefined) places.set(key, staying.length);
      staying.push(variant);
    } else if (variant.id) {
      staying[place] = variant;
    }
  }
  return staying;
}

const labelsOf = ({
  label,
  label_ar,
  label_ku,
  label_tr,
}: Pick<VariantDraft, 'label' | 'label_ar' | 'label_ku' | 'label_tr'>) => ({
  label: label.trim(),
  label_ar: label_ar.trim(),
  label_ku: label_ku.trim(),
  label_tr: label_tr.trim(),
});

/**
 * A missing price becomes 0, but NaN passes through for the callers to drop the row. Stock that
 * isn't an amount becomes null, not 0.
 */
const termsOf = ({ price, stock }: VariantDraft, readPrice: ReadPrice) => ({
  price: readPrice(price) ?? 0,
  stock: isTypedAmount(stock) ? readTypedAmount(stock) : null,
});

function uniqueOptions(options: readonly OptionDraft[]): VariantOption[] {
  const known = new Set<string>();
  return options
    .map(({ id, type, value, unit }) => ({
      id,
      type: type.trim().toLowerCase() || 'custom',
      value: value.trim(),
      unit: unit.trim(),
    }))
    .filter(({ type, value, unit }) => {
      // The first of two equal options stays, with its id. Set.add returns the set, which is
      // truthy, so the filter keeps it.
      const key = fold([type, value, unit]);
      return value && !known.has(key) && known.add(key);
    });
}

/**
 * JSON keeps the borders between parts: ["ab", "c"] and ["a", "bc"] differ, though joined they
 * would both be "abc".
 */
const fold = (parts: readonly unknown[]) => JSON.stringify(parts).toLowerCase();
