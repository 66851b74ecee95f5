import type { WearerType } from './fitTerms';
import {
  isAdultAlphaSize,
  isKidsAgeSize,
  isNumericOnlySize,
  normalizeSizeLabel,
  sizeKey,
} from './sizeLabels';

/** Sizes are listed in this order, and a recommendation steps along it. */
export const FASHION_SIZE_ORDER = 'FREE_SIZE XXS XS S M L XL 0XL 1XL 2XL 3XL 4XL 5XL'.split(' ');

/** How near two sizes are is counted in these. */
export const FASHION_SIZE_STEPS = 'XXS XS S M L XL 2XL 3XL 4XL 5XL'.split(' ');

export const sizeOrderIndex = (size: unknown) => FASHION_SIZE_ORDER.indexOf(sizeKey(size));

export const sizeCompareIndex = (size: unknown) =>
  FASHION_SIZE_STEPS.indexOf(sizeKey(size).replace(/^[01]XL$/, '2XL'));

export const getSizeByIndex = (index: number) =>
  FASHION_SIZE_ORDER[Math.min(Math.max(index, 0), FASHION_SIZE_ORDER.length - 1)]!;

/** The age in years that a size is for, as far as it is one for children. */
export function kidsSizeRank(size: unknown) {
  const label = normalizeSizeLabel(size);
  const months = /^\d+-(\d+)M$/.exec(label);
  if (months) return Number(months[1]) / 12;
  const years = /^(\d+)Y$/.exec(label);
  if (years) return Number(years[1]);
  return KIDS_AGES.get(label) ?? null;
}

const KIDS_AGES = new Map(
  Object.entries({
    NB: 0,
    'YOUTH XS': 6,
    'YOUTH S': 8,
    'YOUTH M': 10,
    'YOUTH L': 12,
    XXS: 4.5,
    XS: 5.5,
    S: 7.5,
    M: 9.5,
    L: 11.5,
    XL: 13,
    '0XL': 13,
    '1XL': 14,
    '2XL': 14,
  }),
);

/** Children's sizes by age, then the free size and letters, then numbers, then anything else. */
export function sortFashionSizes(sizes: readonly string[] = []) {
  return sizes
    .map((size) => ({ size, ...sortPlace(size) }))
    .sort((a, b) => a.place - b.place || (a.text < b.text ? -1 : Number(a.text > b.text)))
    .map(({ size }) => size);
}

/** One number for each size, so that any three of them agree on their order. */
function sortPlace(size: string) {
  const age = isKidsAgeSize(size) ? kidsSizeRank(size) : null;
  if (age !== null) return { place: age, text: '' };
  const index = sizeOrderIndex(size);
  if (index >= 0) return { place: 1000 + index, text: '' };
  const text = sizeKey(size);
  const number = Number.parseFloat(text);
  return { place: number >= 0 ? 2000 + number : Number.MAX_VALUE, text };
}

/** The sizes that a size guide and a recommendation can speak about. Numbers are none of them. */
export function normalizeUsableSizes(sizes: readonly string[] = [], wearer: WearerType = 'Women') {
  const labels = [...new Set(sizes.map(normalizeSizeLabel))].filter(
    (label) => label && !isNumericOnlySize(label),
  );
  const letters = labels.filter(isAdultAlphaSize);
  const ages = wearer === 'Kids' ? labels.filter(isKidsAgeSize) : [];
  const free = ages.length ? letters.filter((label) => sizeKey(label) === 'FREE_SIZE') : letters;
  return sortFashionSizes([...free, ...ages]);
}

/** The available size that is the wanted one, or else is nearest to it. */
export function getClosestAvailableSize(target: string, sizes: readonly string[] = []) {
  if (!target) return '';
  const available = sortFashionSizes(sizes);
  return (
    available.find((size) => sizeKey(size) === sizeKey(target)) ??
    nearestSize(kidsSizeRank(target), available, kidsSizeRank) ??
    nearestSize(adultStep(target), available, adultStep) ??
    available[0] ??
    ''
  );
}

function adultStep(size: string) {
  const index = sizeCompareIndex(size);
  return index < 0 ? null : index;
}

/** The size whose measure is nearest to the wanted one; of two equally near, the first. */
export function nearestSize(
  wanted: number | null,
  sizes: readonly string[],
  measure: (size: string) => number | null,
) {
  if (wanted === null) return undefined;
  let best: string | undefined;
  let bestDistance = Infinity;
  for (const size of sizes) {
    const value = measure(size);
    if (value === null || Math.abs(value - wanted) >= bestDistance) continue;
    best = size;
    bestDistance = Math.abs(value - wanted);
  }
  return best;
}
