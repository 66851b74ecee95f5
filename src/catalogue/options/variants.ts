import { firstText, isSoldOut, readEach, readRecord, readWord, toList } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';

import { FREE_SIZE_VALUE, isFreeSizeValue } from '../sizes/freeSize';
import { fashionFilterSizeKey, normalizeSizeLabel, sizeKey } from '../sizes/sizeLabels';

/** What tells the colour and the size of a variant. */
interface Variant {
  color?: unknown;
  size?: unknown;
  options?: unknown;
}

type VariantLanguage = 'en' | 'ar' | 'ku' | 'tr';

const FREE_SIZE_LABELS: Record<VariantLanguage, string> = {
  en: 'Free size',
  ar: 'مقاس حر',
  ku: 'فری سایز',
  tr: 'Standart beden',
};

const SWATCHES = new Map(
  Object.entries({
    black: '#000000',
    white: '#FFFFFF',
    red: '#EF4444',
    blue: '#3B82F6',
    navy: '#1E3A8A',
    green: '#22C55E',
    yellow: '#EAB308',
    pink: '#EC4899',
    purple: '#A855F7',
    silver: '#C0C0C0',
    beige: '#D6B98C',
    brown: '#92400E',
    gray: '#6B7280',
    grey: '#6B7280',
    orange: '#F97316',
    burgundy: '#800020',
    maroon: '#7F1D1D',
    cream: '#FFFDD0',
    gold: '#D4AF37',
  }),
);
const UNKNOWN_SWATCH = '#9CA3AF';

/** Understands regional codes as well: "ar-IQ" is Arabic. */
export function normalizeVariantLanguage(lang: string | null | undefined = 'en'): VariantLanguage {
  const language = /^(ar|ku|ckb|tr)/i.exec(lang ?? '')?.[1]?.toLowerCase();
  return language === 'ckb' ? 'ku' : ((language as VariantLanguage | undefined) ?? 'en');
}

export const getLocalizedFreeSizeLabel = (lang?: string) =>
  FREE_SIZE_LABELS[normalizeVariantLanguage(lang)];

export const getLocalizedVariantOptionLabel = (value: unknown, lang?: string) =>
  isFreeSizeValue(value) ? getLocalizedFreeSizeLabel(lang) : String(value ?? '').trim();

/** A text such as "Red / free size", with the free size in the reader's language. */
export const getLocalizedVariantDisplayText = (text: unknown, lang?: string) =>
  getLocalizedVariantOptionLabel(text, lang).replace(FREE_SIZE_PHRASES, () =>
    getLocalizedFreeSizeLabel(lang),
  );

const FREE_SIZE_PHRASES = /\b(?:free_size|free size|one size)\b|مقاس حر|فری سایز/gi;

export function getLocalizedVariantLabel(variant: ServerRecord | null | undefined, lang?: string) {
  const language = normalizeVariantLanguage(lang);
  const translations = readRecord(variant?.translations);
  const codes = { en: ['en'], ar: ['ar'], ku: ['ku', 'ckb'], tr: ['tr'] }[language];
  const translated = codes.map((code) => readRecord(translations[code]));
  const suffixes = language === 'en' ? [] : codes.map((code) => `_${code}`);
  const label = firstText(
    ...translated.flatMap((entry) => [entry.label, entry.name, entry.value]),
    ...suffixes.map((suffix) => variant?.[`label${suffix}`]),
    ...suffixes.map((suffix) => variant?.[`name${suffix}`]),
    ...PLAIN_LABELS.map((name) => variant?.[name]),
  );
  return getLocalizedVariantDisplayText(label, lang);
}

const PLAIN_LABELS = ['label_en', 'name_en', 'value_en', 'label_tr', 'label', 'name', 'value'];

/** A variant's options in one text, such as "500 g / Red". So it is called while it has no name. */
export const describeOptions = ({ options }: Variant) =>
  readEach(options, ({ value, unit }) =>
    [readWord(value), readWord(unit)].filter(Boolean).join(' '),
  )
    .filter(Boolean)
    .join(' / ');

export const getVariantOption = (variant: Variant, type: string) =>
  String(
    readEach(variant.options, (option) => option).find((option) => option.type === type)?.value ||
      '',
  ).trim();

export const getVariantColor = (variant: Variant) =>
  String(variant.color || '').trim() || getVariantOption(variant, 'color');

export const getVariantSize = (variant: Variant) =>
  normalizeSizeLabel(String(variant.size || '').trim() || getVariantOption(variant, 'size'));

export const isVariantOutOfStock = (variant: { stock?: unknown } | null | undefined) =>
  isSoldOut(variant?.stock);

export const isVariantAvailable = (variant: { stock?: unknown } | null | undefined) =>
  !isVariantOutOfStock(variant);

/** Whether a variant has the chosen colour and size. Each counts only when it is asked for. */
export const variantMatches = (
  variant: Variant,
  color: string | null | undefined,
  size: string | null | undefined,
  compareColor: boolean,
  compareSize: boolean,
) =>
  (!compareColor || foldText(getVariantColor(variant)) === foldText(color)) &&
  (!compareSize || sizeKey(getVariantSize(variant)) === fashionFilterSizeKey(size));

export const getVariantColors = ({ variants }: { variants: readonly Variant[] }) =>
  uniqueValues(variants.map(getVariantColor));

/** Each text once, whatever its case, as it was written first. */
export function uniqueValues(list: unknown[] | null | undefined) {
  const texts = new Map<string, string>();
  for (const value of toList(list)) {
    const text = String(value || '').trim();
    const key = text.toLowerCase();
    if (text && !texts.has(key)) texts.set(key, text);
  }
  return [...texts.values()];
}

/** The colour in which a colour's name is drawn. */
export const getColorSwatch = (value: unknown) =>
  getHexValue(value) ??
  SWATCHES.get(
    String(value ?? '')
      .trim()
      .toLowerCase(),
  ) ??
  UNKNOWN_SWATCH;

/** A colour's code, such as "#FF0000". */
export function getHexValue(value: unknown) {
  const text = String(value ?? '').trim();
  return /^#([0-9a-f]{3}|[0-9a-f]{6})$/i.test(text) ? text : null;
}

const foldText = (text: string | null | undefined) => (text ?? '').trim().toLowerCase();

// No screen calls what follows yet.

/** As the owner's editor stores a size. */
export const normalizeVariantSizeValue = (value: unknown) =>
  isFreeSizeValue(value) ? FREE_SIZE_VALUE : String(value ?? '').trim();
