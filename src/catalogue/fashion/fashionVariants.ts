/*
 * Collects the colours and sizes of a garment from its summary, variants, options and own fields
 * into one summary. Each source is first split into entries, then the entries are normalized,
 * freed of duplicates and, for sizes, sorted and labelled. The result is kept for each source
 * record and language, so later calls get the same object and must not change it.
 */
import { firstOf, firstText, firstTextOf, isRecord, readRecord, sourceOf } from '@/core/api/values';
import type { MenuItem } from '@/core/records/menuItem';
import { perRecord } from '@/core/records/perRecord';
import type { ServerRecord } from '@/core/records/serverRecord';

import {
  getColorSwatch,
  getHexValue,
  getLocalizedVariantOptionLabel,
  getVariantColor,
  getVariantSize,
} from '../options/variants';
import { FREE_SIZE_VALUE } from '../sizes/freeSize';
import { normalizeSizeLabel, sizeKey } from '../sizes/sizeLabels';
import { sortFashionSizes } from '../sizes/sizeOrder';

export interface VariantColorEntry {
  /** Its code, when it has no name. */
  name: string;
  hex: string;
}

export interface VariantSizeEntry {
  value: string;
  /** In the reader's language. */
  label: string;
}

/** The colours and sizes in which a garment comes. */
export interface VariantSummary {
  colors: VariantColorEntry[];
  sizes: VariantSizeEntry[];
  has_colors: boolean;
  has_sizes: boolean;
}

/** Gathers them from wherever the server puts them: once for each item, however often it is drawn. */
export function getFashionVariantSummary(menuItem: MenuItem, lang = 'en') {
  const item = sourceOf(menuItem);
  return (summariesOf(item)[lang] ??= summarize(item, lang));
}

/**
 * Starts as an empty object for a record and gains one summary for each language asked for.
 */
const summariesOf = perRecord((_item: ServerRecord): Record<string, VariantSummary> => ({}));

function summarize(item: ServerRecord, lang: string): VariantSummary {
  const summary = readRecord(item.variant_summary, item.variantSummary);
  // Each field may be a list or a single record. Plain texts are dropped, since a variant is read
  // by its fields.
  const variants = ['variants', 'available_variants', 'variant_items']
    .flatMap((name) => splitVariantValues(item[name]))
    .filter(isRecord);
  // The order matters: of two equal colours the earlier one stays, so the summary's spelling wins.
  // A variant without a colour still counts as one entry, because it has the key "name", and is
  // dropped later when neither name nor hex is found.
  const colors = normalizeVariantColorList([
    ...splitVariantValues(firstOf(summary, SUMMARY_COLORS, Boolean)),
    ...variants.map((variant) => ({
      name: getVariantColor(variant),
      hex: variant.color_hex || variant.hex || variant.color_code,
    })),
    ...readVariantOptionValues(item, 'color'),
    ...splitVariantValues(item.colors),
    item.color,
  ]);
  // The order of sources doesn't set the order shown, as sizes are sorted later. When free_size is
  // unset, the falsy value left in the list splits into nothing.
  const sizes = normalizeVariantSizeList(
    [
      ...splitVariantValues(firstOf(summary, SUMMARY_SIZES, Boolean)),
      ...variants.map(getVariantSize),
      ...readVariantOptionValues(item, 'size'),
      ...splitVariantValues(item.sizes),
      item.size,
      item.free_size && FREE_SIZE_VALUE,
    ],
    lang,
  );
  return { colors, sizes, has_colors: colors.length > 0, has_sizes: sizes.length > 0 };
}

/**
 * Only the first of these with a truthy value is read. An empty list is truthy and ends the
 * search, while an empty text or null lets it go on.
 */
const SUMMARY_COLORS = ['colors', 'color_options', 'available_colors'];
const SUMMARY_SIZES = ['sizes', 'size_options', 'available_sizes'];

/** The entries of a field, which can be a list, a text such as "Red, Blue", or a record. */
export function splitVariantValues(value: unknown): unknown[] {
  // This is the caller's own array, not a copy. Its texts stay whole here, but the normalizers
  // split each entry once more, so ['a, b'] still ends as two values there.
  if (Array.isArray(value)) return value;
  if (!isRecord(value)) {
    // Any falsy value, such as 0 or null, becomes an empty text and so gives no entries. Blank
    // pieces, as after a trailing comma, vanish too.
    return String(value || '')
      .split(/[,|;؛]/)
      .flatMap((text) => text.trim() || []);
  }
  if (VARIANT_ENTRY_KEYS.some((key) => key in value)) return [value];
  // { Navy: { code: '#000080' } } becomes { name: 'Navy', code: '#000080' }. A name inside the
  // entry would replace the outer one, since it is spread last.
  return Object.entries(value).map(([name, entry]) =>
    isRecord(entry) ? { name, ...entry } : { name, value: entry },
  );
}

/** A record with one of these is itself an entry; any other holds entries by name. */
const VARIANT_ENTRY_KEYS = [
  'name',
  'label',
  'value',
  'color',
  'size',
  'hex',
  'color_hex',
  'color_code',
];

/**
 * "value" can serve as name or as code: with { name: 'Red', value: '#FF0000' } the name is found
 * first and the value supplies the hex. Without a code the swatch for the name is used; with
 * neither, the entry is null.
 */
export function normalizeVariantColorEntry(entry: unknown): VariantColorEntry | null {
  const record = isRecord(entry) ? entry : { name: entry };
  const name = firstTextOf(record, COLOR_NAMES);
  const hex = COLOR_CODES.map((key) => getHexValue(record[key])).find(Boolean);
  return name || hex ? { name: name || hex!, hex: hex || getColorSwatch(name) } : null;
}

const COLOR_NAMES = ['name', 'label', 'value', 'color', 'title', 'name_en', 'label_en', 'value_en'];
const COLOR_CODES = ['hex', 'color_hex', 'hex_code', 'color_code', 'code', 'value'];

export function normalizeVariantColorList(values: readonly unknown[] = []) {
  const colors = new Map<string, VariantColorEntry>();
  for (const entry of values.flatMap(splitVariantValues)) {
    const color = normalizeVariantColorEntry(entry);
    // 'Black' and 'black' with the same hex share a key, while the same name with two hex codes
    // gives two colours. A null colour has a null key and is skipped.
    const key = color && `${color.hex}|${color.name.toLowerCase()}`;
    if (key && !colors.has(key)) colors.set(key, color);
  }
  return [...colors.values()];
}

export function normalizeVariantSizeList(
  values: readonly unknown[] = [],
  lang = 'en',
): VariantSizeEntry[] {
  const labels = values
    .flatMap(splitVariantValues)
    .map((entry) => (isRecord(entry) ? entry.value || entry.label || entry.name : entry))
    .flatMap((size) => normalizeSizeLabel(size) || []);
  const byKey = new Map<string, string>();
  // Sorting comes before the duplicates are removed because the map keeps the order of insertion,
  // which becomes the order of the result.
  for (const size of sortFashionSizes(labels)) {
    if (!byKey.has(sizeKey(size))) byKey.set(sizeKey(size), size);
  }
  return [...byKey.values()].map((value) => ({
    value,
    label: getLocalizedVariantOptionLabel(value, lang),
  }));
}

/** What an item's options say about its colours or sizes. */
export const readVariantOptionValues = (item: ServerRecord, kind: 'color' | 'size') =>
  ['options', 'attributes', 'variant_options', 'selected_options']
    .flatMap((name) => splitVariantValues(item[name]))
    .filter(isRecord)
    .filter((option) =>
      firstText(firstOf(option, ['type', 'key', 'name', 'attribute', 'label'], Boolean))
        .toLowerCase()
        .includes(kind),
    )
    .flatMap((option) =>
      splitVariantValues(firstOf(option, ['value', 'values', 'options', 'label'], Boolean)),
    );
