/*
 * Defines the row that the variant editor works on and the ways to get one: empty, or hydrated
 * from a server record. Numbers and missing values become texts on the way in, so that a field can
 * hold whatever is typed. For clothes, hydrated rows are also reduced to one for each size and
 * colour, and their size and colour options are built again from the row's own fields. Small
 * readers at the end tell what a row contains.
 */
import { describeOptions, getVariantOption } from '@/catalogue/options/variants';
import { readEach, readId, readWord } from '@/core/api/values';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import { amountText } from '../records/typedAmount';
import {
  fashionComboKey,
  getCanonicalColorValue,
  getFashionSizeDisplayLabel,
  normalizeFashionSizeLabel,
} from './fashionValues';

/** A variant in the editor, with its texts as they were typed. */
export interface VariantDraft {
  /** Of the server; a new one has none yet. */
  id?: Id;
  /**
   * Identifies the row in the editor. With a server id it is derived from that id, so hydrating
   * the same variant again gives the same key.
   */
  client_id: string;
  label: string;
  label_ar: string;
  label_ku: string;
  label_tr: string;
  price: string;
  /** Empty when nobody counts it. */
  stock: string;
  size: string;
  color: string;
  /**
   * Null when there is none; an empty text from the server becomes null too.
   */
  image: string | null;
  options: OptionDraft[];
}

export interface OptionDraft {
  id?: Id;
  client_id: string;
  type: string;
  value: string;
  unit: string;
}

/**
 * What an option's type can be set to. The value is what a draft stores, the label is the key of a
 * translated text, and the example is shown as it stands here.
 */
export const VARIANT_OPTION_TYPES = [
  { value: 'size', label: 'menuManagement.optionTypeSize', example: 'Small / Medium / Large' },
  { value: 'weight', label: 'menuManagement.optionTypeWeight', example: '250g / 500g / 1kg' },
  { value: 'color', label: 'menuManagement.optionTypeColor', example: 'Red / Black / White' },
  { value: 'volume', label: 'menuManagement.optionTypeVolume', example: '200ml / 750ml / 1.75L' },
  { value: 'flavor', label: 'menuManagement.optionTypeFlavor', example: 'Regular / Spicy / Lemon' },
  {
    value: 'material',
    label: 'menuManagement.optionTypeMaterial',
    example: 'Cotton / Leather / Metal',
  },
  {
    value: 'custom',
    label: 'menuManagement.optionTypeCustom',
    example: 'Regular / Spicy / Family Size',
  },
] as const;

/**
 * Shared by all prefixes. Two things made in the same millisecond have the same time in their ids
 * and differ by this count alone.
 */
let made = 0;

/** Tells new things from each other until the server gives them ids. */
export const makeClientId = (prefix: string) => `${prefix}-${Date.now()}-${++made}`;

export const emptyOption = (type = 'size', value = ''): OptionDraft => ({
  client_id: makeClientId('option'),
  type,
  value,
  unit: '',
});

/**
 * The default is evaluated on each call, so two empty variants never share an option or its
 * client_id.
 */
export const emptyVariant = (options = [emptyOption()]): VariantDraft => ({
  client_id: makeClientId('variant'),
  label: '',
  label_ar: '',
  label_ku: '',
  label_tr: '',
  price: '',
  stock: '',
  size: '',
  color: '',
  image: null,
  options,
});

/**
 * The place is needed just for a record without an id: the first such record gets variant-at-0.
 * That key depends on the order of the list, whereas variant-9 stays with its variant.
 */
export const hydrateVariant = (variant: ServerRecord, place: number): VariantDraft => {
  const options = readEach(variant.options, hydrateOption);
  const id = readId(variant.id);
  // A name that says the same as the options follows them when they change.
  const nameOf = (label: unknown) =>
    readWord(label) === describeOptions(variant) ? '' : readWord(label);
  // A stock of null or undefined becomes an empty text while 0 becomes "0", so sold out and
  // uncounted stay apart. Size and colour come from the variant's own field first and from its
  // option of that type when the field is empty. The list of options is never left empty, so there
  // is an option to fill in.
  return {
    id,
    client_id: id ? `variant-${id}` : `variant-at-${place}`,
    label: nameOf(variant.label),
    label_ar: nameOf(variant.label_ar),
    label_ku: nameOf(variant.label_ku),
    label_tr: nameOf(variant.label_tr),
    price: amountText(variant.price ?? 0),
    stock: variant.stock == null ? '' : String(variant.stock),
    size: normalizeFashionSizeLabel(readWord(variant.size) || getVariantOption(variant, 'size')),
    color: getCanonicalColorValue(readWord(variant.color) || getVariantOption(variant, 'color')),
    image: readWord(variant.image) || null,
    options: options.length ? options : [emptyOption()],
  };
};

/**
 * Follows the same scheme as the variant: a key from the id, or from the place among its options.
 * An option without a type counts as a size.
 */
function hydrateOption(option: ServerRecord, place: number): OptionDraft {
  const id = readId(option.id);
  return {
    id,
    client_id: id ? `option-${id}` : `option-at-${place}`,
    type: readWord(option.type) || 'size',
    value: readWord(option.value),
    unit: readWord(option.unit),
  };
}

/** The variants of clothes: each size and colour once, told by options of their own. */
export function dedupeFashionVariants(variants: readonly ServerRecord[]): VariantDraft[] {
  // The first row of a size and colour is kept and later ones are dropped. A row that lacks either
  // can't be compared and stays. Set.add returns the set, which is truthy, so a new key is
  // recorded and let through in one expression.
  const seen = new Set<string>();
  const rows = variants.map(hydrateVariant).filter(({ size, color }) => {
    if (!size || !color) return true;
    const key = fashionComboKey(size, color);
    return !seen.has(key) && seen.add(key);
  });
  // Size and colour options are replaced by fresh ones without ids, made from the normalised
  // fields, and come first. Options of other types, such as material, keep their ids and order. A
  // label is filled in just where the row has none.
  return rows.map((row) => ({
    ...row,
    label: row.label || fashionLabel(row.size, row.color),
    options: [
      ...fashionOptions(row.size, row.color),
      ...row.options.filter(({ type }) => !['size', 'color'].includes(type)),
    ],
  }));
}

/**
 * Light Blue and XL give "Light Blue - XL". An empty part is left out along with its dash.
 */
export const fashionLabel = (size: string, color: string, language = 'en') =>
  [color, getFashionSizeDisplayLabel(size, language)].filter(Boolean).join(' - ');

export const fashionOptions = (size: string, color: string) => [
  ...(size ? [emptyOption('size', size)] : []),
  ...(color ? [emptyOption('color', color)] : []),
];

/**
 * With several options of one type the first counts; with none the result is an empty text.
 */
export const optionOf = ({ options }: VariantDraft, wanted: string) =>
  options.find(({ type }) => type === wanted)?.value ?? '';

/**
 * One name in one language is enough, but a name of spaces is none.
 */
export const isNamed = ({ label, label_ar, label_ku, label_tr }: VariantDraft) =>
  [label, label_ar, label_ku, label_tr].some((name) => name.trim());

/** Nothing was filled in yet. */
export const isBlank = (row: VariantDraft) =>
  !row.id &&
  !isNamed(row) &&
  ![row.size, row.color, row.price].some((text) => text.trim()) &&
  !row.options.some(({ value }) => value.trim());
