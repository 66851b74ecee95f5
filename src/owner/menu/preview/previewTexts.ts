/*
 * Gathers the labels, colours and sizes of a product's variants as short lists for the preview.
 * Repeats are removed before each list is cut, so the limits count different values and not
 * variants.
 */
import { getItemChoices } from '@/catalogue/items/itemChoices';
import type { AppLanguage } from '@/i18n/languages';

import type { OwnItem } from '../records/ownMenu';
import { getCanonicalColorValue, getFashionSizeDisplayLabel } from '../variants/fashionValues';

/** Each text once, whatever its case: in the place of its first, written as its last. */
export function getUniquePreviewValues(values: readonly string[]) {
  const texts = values.map((value) => value.trim()).filter(Boolean);
  // A Map keeps a key's first place but its last value: "Red", "Blue", "RED" gives "RED", "Blue".
  return [...new Map(texts.map((text) => [text.toLowerCase(), text])).values()];
}

export const getPreviewVariantLabels = (item: OwnItem, language: AppLanguage) =>
  getUniquePreviewValues(variantsOf(item).map(({ label }) => label[language])).slice(0, 8);

/**
 * Colours are brought to their canonical value first, so two spellings of one value count once.
 */
export const getPreviewVariantColors = (item: OwnItem) =>
  getUniquePreviewValues(variantsOf(item).map(({ color }) => getCanonicalColorValue(color))).slice(
    0,
    8,
  );

export const getPreviewVariantSizes = (item: OwnItem, language: AppLanguage) =>
  getUniquePreviewValues(
    variantsOf(item).map(({ size }) => getFashionSizeDisplayLabel(size, language)),
  ).slice(0, 12);

export const variantsOf = (item: OwnItem) => getItemChoices(item).variants;
