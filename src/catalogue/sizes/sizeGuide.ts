/*
 * Builds the two charts of a size guide: the body that a size is made for, and the estimated
 * measures of a garment in that size. The sizes to show are chosen first, by wearer. Body rows
 * then come straight from the charts, while garment rows add an ease to the chart's bust and
 * derive the other measures from the size's step. Both kinds of row pass through the adjustment
 * for body shape, and a separate table says which fields are shown and under what heading.
 */
import type { WearerType } from './fitTerms';
import {
  BODY_SIZE_CHARTS,
  KIDS_ALPHA_SIZE_CHART,
  type MeasureRange,
  type SizeChartRow,
} from './sizeCharts';
import { isAdultAlphaSize, normalizeSizeLabel, sizeKey } from './sizeLabels';
import { kidsSizeRank, normalizeUsableSizes, sizeCompareIndex } from './sizeOrder';

export type GuideChart = 'Body Chart' | 'Product Chart';

/** One column of a size guide: the field that it shows, and its heading. */
export interface GuideColumn {
  /**
   * Fields of both kinds of row are allowed, so the compiler does not notice a garment field such
   * as 'shoulder' in a body chart, whose rows have none.
   */
  key: keyof SizeChartRow | keyof ProductGuideRow;
  label: string;
}

/** What a garment of one size measures, estimated. */
export interface ProductGuideRow {
  size: string;
  bust: MeasureRange;
  shoulder: MeasureRange;
  length: MeasureRange;
  sleeve: MeasureRange;
}

export type BodyGuideRow = SizeChartRow;

export const getBodyRanges = (wearer: WearerType = 'Women') =>
  BODY_SIZE_CHARTS[wearer] ?? BODY_SIZE_CHARTS.Women;

/** The body that a size is made for. A size that no chart knows counts as a medium one. */
export function getGuideBaseRow(size: unknown, wearer: WearerType = 'Women') {
  const label = normalizeSizeLabel(size);
  // Letters on children's garments have a chart of their own, which must be tried before the one
  // by age. There '0XL' has its own row, while for adults it borrows 'XL'.
  if (wearer === 'Kids' && isAdultAlphaSize(label)) {
    const row = findRow(KIDS_ALPHA_SIZE_CHART, label);
    // A letter missing from that chart, such as '3XL', goes on to the age chart and ends at '6Y'.
    if (row) return row;
  }
  const chart = getBodyRanges(wearer);
  return (
    findRow(chart, CHART_SIZES[label] ?? label) ??
    findRow(chart, wearer === 'Kids' ? '6Y' : 'M') ??
    chart[0]!
  );
}

/** The sizes without a row of their own, with the row that stands for them. */
const CHART_SIZES: Record<string, string> = {
  'YOUTH XS': '6Y',
  'YOUTH S': '8Y',
  'YOUTH M': '10Y',
  'YOUTH L': '12Y',
  '0XL': 'XL',
  '1XL': '2XL',
};

/**
 * Both sides are compared by key, so case does not matter and 'XXL' finds '2XL'.
 */
const findRow = (chart: SizeChartRow[], label: string) =>
  chart.find(({ size }) => sizeKey(size) === sizeKey(label));

/** How much wider than the body a garment is, in centimetres. */
export function getEase(fitType = 'Regular', stretch = 'Medium') {
  // 'Regular' is not in the table and takes this default, as does a fit that nobody listed.
  const ease = FIT_EASE[fitType] ?? 6;
  // An unlisted stretch, 'Non' included, gives -1, and subtracting that makes the garment 1 cm
  // wider. Regular with medium stretch comes to 6 - 1 = 5.
  return Math.max(2, ease - (STRETCH_GIVE[stretch] ?? -1));
}

const FIT_EASE: Record<string, number> = { Skinny: 3, Oversized: 12 };
const STRETCH_GIVE: Record<string, number> = { Slight: 0, Medium: 1, High: 3 };

/**
 * Neither end goes below zero. An undefined delta counts as 0, so a range without an entry among
 * the adjustments keeps its figures.
 */
export const adjustRange = ([low, high]: MeasureRange = [0, 0], delta = 0): MeasureRange => [
  Math.max(0, low + delta),
  Math.max(0, high + delta),
];

/** A body's shape chooses the note beside the charts; so far it changes no figure in them. */
export const getBodyShapeChartAdjustments = (
  _wearer?: WearerType,
  _bodyShape?: string,
): Record<string, number> => ({
  bust: 0,
  waist: 0,
  hips: 0,
  height: 0,
  weight: 0,
  shoulder: 0,
  length: 0,
  sleeve: 0,
});

export function getGuideColumns(
  chart: GuideChart = 'Body Chart',
  wearer: WearerType = 'Women',
): GuideColumn[] {
  const columns = GUIDE_COLUMNS[chart] ?? GUIDE_COLUMNS['Body Chart'];
  return columns[wearer] ?? columns.Women;
}

const SIZE: GuideColumn = { key: 'size', label: 'Size' };
const SHOULDER: GuideColumn = { key: 'shoulder', label: 'Shoulder' };
const LENGTHS: GuideColumn[] = [
  { key: 'length', label: 'Length' },
  { key: 'sleeve', label: 'Sleeve' },
];
const WAIST_AND_HIPS: GuideColumn[] = [
  { key: 'waist', label: 'Waist' },
  { key: 'hips', label: 'Hips' },
];

/**
 * Columns decide what is seen, not what is computed: children's body rows also carry waist and
 * hips, and their garment rows a shoulder, without a heading for them here. Some column objects
 * are shared between the lists, so changing one in place would change the others.
 */
const GUIDE_COLUMNS: Record<GuideChart, Record<WearerType, GuideColumn[]>> = {
  'Body Chart': {
    Women: [SIZE, { key: 'bust', label: 'Bust' }, ...WAIST_AND_HIPS],
    Men: [SIZE, { key: 'bust', label: 'Chest' }, ...WAIST_AND_HIPS],
    Kids: [
      SIZE,
      { key: 'age', label: 'Approx Age' },
      { key: 'height', label: 'Height' },
      { key: 'weight', label: 'Weight' },
      { key: 'bust', label: 'Chest' },
    ],
  },
  'Product Chart': {
    Women: [SIZE, { key: 'bust', label: 'Garment Bust' }, SHOULDER, ...LENGTHS],
    Men: [SIZE, { key: 'bust', label: 'Garment Chest' }, SHOULDER, ...LENGTHS],
    Kids: [SIZE, { key: 'bust', label: 'Garment Chest' }, ...LENGTHS],
  },
};

/** Children see their whole chart, others the sizes that the product comes in. */
export const getGuideSizes = (sizes: readonly string[] = [], wearer: WearerType = 'Women') =>
  wearer === 'Kids'
    ? BODY_SIZE_CHARTS.Kids.map(({ size }) => size)
    : normalizeUsableSizes(sizes, wearer);

/** How many steps a garment of this size has grown. */
export function getGuideRowIndex(size: string, wearer: WearerType = 'Women') {
  // A size without a rank counts as step 6, the step of '6Y', which is also the row it reads by
  // default.
  if (wearer === 'Kids') return Math.max(1, kidsSizeRank(size) ?? 6);
  const index = sizeCompareIndex(size);
  // A negative index marks a size outside the order. It gets step 3, the same as 'M', in line with
  // the row that stands for unknown sizes.
  return index < 0 ? 3 : Math.max(1, index);
}

export function getProductGuideRows(
  sizes: readonly string[] = [],
  wearer: WearerType = 'Women',
  fitType = 'Regular',
  stretch = 'Medium',
  bodyShape = '',
): ProductGuideRow[] {
  const ease = getEase(fitType, stretch);
  return getGuideSizes(sizes, wearer).map((size) => {
    // The step comes from the size itself and the bust from its chart row, so a change to the
    // charts leaves length, shoulder and sleeve as they are.
    const step = getGuideRowIndex(size, wearer);
    const kids = wearer === 'Kids';
    // Children's garments grow by 3 cm a step and others by 2: '6Y' gives 38 + 18 = 56, and a
    // woman's 'M' gives 56 + 6 = 62.
    const length = kids ? 38 + 3 * step : 56 + 2 * step;
    const sleeve = kids ? 32 + 2 * step : 55 + step;
    const row: ProductGuideRow = {
      size,
      bust: adjustRange(getGuideBaseRow(size, wearer).bust, ease),
      shoulder: [36 + step, 37 + step],
      length: [length, length + 2],
      sleeve: [sleeve, sleeve + (kids ? 2 : 1)],
    };
    return forBodyShape(row, wearer, bodyShape);
  });
}

/**
 * The size is set after the spread so that it replaces the name of a borrowed row. In the other
 * order '0XL' would appear as 'XL'.
 */
export const getBodyGuideRows = (
  sizes: readonly string[] = [],
  wearer: WearerType = 'Women',
  bodyShape = '',
): BodyGuideRow[] =>
  getGuideSizes(sizes, wearer).map((size) =>
    forBodyShape({ ...getGuideBaseRow(size, wearer), size }, wearer, bodyShape),
  );

/**
 * Builds a new object, so the shared chart rows stay untouched. Arrays are taken to be ranges and
 * are shifted by the change for their field, while texts such as size and age pass through. A
 * longer array would be cut to its first two values.
 */
function forBodyShape<Row extends object>(row: Row, wearer: WearerType, bodyShape: string) {
  const changes = getBodyShapeChartAdjustments(wearer, bodyShape);
  const adjusted = Object.entries(row).map(([key, value]) => [
    key,
    Array.isArray(value) ? adjustRange(value as unknown as MeasureRange, changes[key]) : value,
  ]);
  // Object.fromEntries forgets which fields there were, so the type is restored by hand; it holds
  // because no key is added or dropped.
  return Object.fromEntries(adjusted) as Row;
}
