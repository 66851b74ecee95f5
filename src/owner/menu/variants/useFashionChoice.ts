/*
 * Keeps the sizes, colours and price from which new variants are to be made. The variants passed
 * in supply the starting lists, brought to canonical values with repeats removed. Toggling and
 * adding then work on that kept state, comparing entries by a normalised key rather than by their
 * text, so that two spellings of one size or colour don't stand side by side.
 */
import { useKeptState } from '@/kit/keptState';

import { getUniquePreviewValues } from '../preview/previewTexts';
import {
  getCanonicalColorValue,
  getFashionSizeKey,
  normalizeColorKey,
  normalizeFashionSizeLabel,
} from './fashionValues';
import type { VariantDraft } from './variantDraft';

export interface FashionChoice {
  /** In the order in which they were chosen. */
  sizes: string[];
  colors: string[];
  /** Of new ones, as it was typed; nothing before. */
  price?: string;
  setPrice: (price: string) => void;
  toggleSize: (size: string) => void;
  toggleColor: (color: string) => void;
  addColor: (color: string) => void;
}

/** Of which sizes and colours variants are made. At first, those of the variants that are there. */
export function useFashionChoice(variants: readonly VariantDraft[]): FashionChoice {
  const [sizes, setSizes] = useKeptState('chosen sizes', () =>
    getUniquePreviewValues(variants.map(({ size }) => normalizeFashionSizeLabel(size))),
  );
  const [colors, setColors] = useKeptState('chosen colors', () =>
    getUniquePreviewValues(variants.map(({ color }) => getCanonicalColorValue(color))),
  );
  const [price, setPrice] = useKeptState<string | undefined>('price of new variants', undefined);
  // Drops an entry with the same key before appending. The updater sees the latest list, so two
  // adds before the next render still leave one entry.
  const add = (color: string) =>
    setColors((before) => [...without(before, color, normalizeColorKey), color]);

  return {
    sizes,
    colors,
    price,
    setPrice,
    toggleSize: (size) =>
      setSizes((before) => toggle(before, normalizeFashionSizeLabel(size), getFashionSizeKey)),
    toggleColor: (color) =>
      setColors((before) => toggle(before, getCanonicalColorValue(color), normalizeColorKey)),
    addColor: (typed) => {
      const color = getCanonicalColorValue(typed);
      // Unlike a toggle, typing a colour that is already chosen leaves it chosen and in its place.
      // A text whose canonical value is empty adds nothing.
      if (color && !has(colors, color, normalizeColorKey)) add(color);
    },
  };
}

type KeyOf = (value: string) => string;

const has = (list: readonly string[], value: string, keyOf: KeyOf) =>
  list.some((one) => keyOf(one) === keyOf(value));

const without = (list: readonly string[], value: string, keyOf: KeyOf) =>
  list.filter((one) => keyOf(one) !== keyOf(value));

/**
 * A value that comes back goes to the end: S, M without S is M, and S again gives M, S.
 */
const toggle = (list: readonly string[], value: string, keyOf: KeyOf) =>
  has(list, value, keyOf) ? without(list, value, keyOf) : [...list, value];
