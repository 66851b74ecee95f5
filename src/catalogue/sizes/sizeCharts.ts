/*
 * Holds the body measures behind the size guide and the fit checks: a chart for each wearer, and a
 * second one for children's garments that carry letter sizes. Rows run from the smallest size to
 * the largest, and children's guides show them in that order. Lookups go by the size label, and
 * some sizes borrow the row of another, so renaming or removing a row also changes what those
 * sizes read. Children's rows are written as tuples and turned into objects while the module
 * loads.
 */
import type { WearerType } from './fitTerms';

/** The lowest and the highest value, both included. */
export type MeasureRange = readonly [number, number];

/** The body that one size is made for, in centimetres and kilograms. */
export interface SizeChartRow {
  /**
   * Lookups compare this label by its key, so it has to be the normalised form: '4Y' is found for
   * a garment marked 4T, while a row called '4T' would not be.
   */
  size: string;
  /** These three only for children. */
  age?: string;
  /**
   * Rows for adults leave this out, so code that reads it for any wearer has to expect undefined.
   */
  height?: MeasureRange;
  weight?: MeasureRange;
  /** The chest, for men and children. */
  bust: MeasureRange;
  /**
   * The fit checks compare a body with the upper value. With a waist of 71 and the women's 'S' of
   * 66 to 72, a margin of 2 puts the limit at 70, so the body counts as near the upper end.
   */
  waist: MeasureRange;
  hips: MeasureRange;
}

/**
 * The five ranges have one type, so the compiler does not notice when two of them are swapped in a
 * row. Their order here must match the order in which they are unpacked below.
 */
type KidsRow = [
  size: string,
  age: string,
  height: MeasureRange,
  weight: MeasureRange,
  bust: MeasureRange,
  waist: MeasureRange,
  hips: MeasureRange,
];

/**
 * Runs while the module loads, so it has to be defined above both charts that call it.
 */
const kidsChart = (rows: KidsRow[]): SizeChartRow[] =>
  rows.map(([size, age, height, weight, bust, waist, hips]) => ({
    size,
    age,
    height,
    weight,
    bust,
    waist,
    hips,
  }));

/**
 * Neighbouring sizes for adults share their border, and both ends are included: a woman's bust of
 * 84 lies in 'XS' and in 'S', so code that looks for a match must decide which one wins.
 * Children's ranges can overlap further, as with the weights of '5Y' and '6Y', or be equal, as
 * with '18-24M' and '2Y'. The rows 'M' and '6Y' also stand in for sizes that no chart knows, and
 * there is no adult row for '0XL' or '1XL', which borrow 'XL' and '2XL'.
 */
export const BODY_SIZE_CHARTS: Record<WearerType, SizeChartRow[]> = {
  Women: [
    { size: 'XXS', bust: [72, 78], waist: [54, 60], hips: [78, 84] },
    { size: 'XS', bust: [78, 84], waist: [60, 66], hips: [84, 90] },
    { size: 'S', bust: [84, 90], waist: [66, 72], hips: [90, 96] },
    { size: 'M', bust: [90, 98], waist: [72, 80], hips: [96, 104] },
    { size: 'L', bust: [98, 106], waist: [80, 88], hips: [104, 112] },
    { size: 'XL', bust: [106, 114], waist: [88, 96], hips: [112, 120] },
    { size: '2XL', bust: [114, 122], waist: [96, 104], hips: [120, 128] },
    { size: '3XL', bust: [122, 130], waist: [104, 112], hips: [128, 136] },
    { size: '4XL', bust: [130, 138], waist: [112, 120], hips: [136, 144] },
    { size: '5XL', bust: [138, 146], waist: [120, 128], hips: [144, 152] },
  ],
  Men: [
    { size: 'XXS', bust: [74, 82], waist: [62, 70], hips: [74, 82] },
    { size: 'XS', bust: [82, 90], waist: [70, 78], hips: [82, 90] },
    { size: 'S', bust: [90, 98], waist: [78, 86], hips: [90, 98] },
    { size: 'M', bust: [98, 106], waist: [86, 94], hips: [98, 106] },
    { size: 'L', bust: [106, 114], waist: [94, 102], hips: [106, 114] },
    { size: 'XL', bust: [114, 122], waist: [102, 110], hips: [114, 122] },
    { size: '2XL', bust: [122, 130], waist: [110, 118], hips: [122, 130] },
    { size: '3XL', bust: [130, 138], waist: [118, 126], hips: [130, 138] },
    { size: '4XL', bust: [138, 146], waist: [126, 134], hips: [138, 146] },
    { size: '5XL', bust: [146, 154], waist: [134, 142], hips: [146, 154] },
  ],
  Kids: kidsChart([
    ['NB', 'Newborn', [50, 56], [3, 4.5], [38, 41], [38, 40], [38, 41]],
    ['0-3M', '0-3 months', [56, 62], [4, 6], [41, 43], [40, 43], [41, 44]],
    ['3-6M', '3-6 months', [62, 68], [6, 8], [43, 45], [42, 45], [44, 47]],
    ['6-9M', '6-9 months', [68, 74], [8, 9], [45, 47], [44, 46], [47, 49]],
    ['9-12M', '9-12 months', [74, 80], [9, 10], [47, 49], [45, 48], [49, 51]],
    ['12-18M', '12-18 months', [80, 86], [10, 12], [49, 51], [47, 49], [51, 53]],
    ['18-24M', '18-24 months', [86, 92], [12, 14], [51, 53], [48, 50], [53, 55]],
    ['2Y', '2 years', [92, 98], [12, 14], [52, 54], [49, 51], [54, 57]],
    ['3Y', '3 years', [98, 104], [14, 16], [54, 56], [50, 52], [56, 59]],
    ['4Y', '4 years', [104, 110], [16, 18], [56, 58], [51, 54], [58, 61]],
    ['5Y', '5 years', [110, 116], [18, 21], [58, 60], [53, 55], [60, 64]],
    ['6Y', '6 years', [116, 122], [20, 24], [60, 63], [54, 56], [63, 67]],
    ['7Y', '7 years', [122, 128], [23, 27], [63, 66], [55, 58], [66, 70]],
    ['8Y', '8 years', [128, 134], [26, 31], [66, 69], [57, 60], [69, 74]],
    ['9Y', '9 years', [134, 140], [30, 35], [69, 72], [59, 62], [72, 78]],
    ['10Y', '10 years', [140, 146], [34, 40], [72, 75], [61, 64], [76, 82]],
    ['11Y', '11 years', [146, 152], [38, 44], [75, 78], [63, 67], [80, 86]],
    ['12Y', '12 years', [152, 158], [42, 49], [78, 82], [66, 70], [84, 90]],
    ['13Y', '13 years', [158, 164], [46, 55], [82, 86], [69, 73], [88, 94]],
    ['14Y', '14 years', [164, 170], [52, 62], [86, 90], [72, 76], [92, 98]],
    ['15Y', '15 years', [170, 176], [58, 68], [90, 94], [75, 79], [96, 102]],
  ]),
};

/** The children that a letter size is made for. */
export const KIDS_ALPHA_SIZE_CHART: SizeChartRow[] = kidsChart([
  ['XXS', '4-5Y', [104, 116], [16, 21], [56, 60], [51, 55], [58, 64]],
  ['XS', '5-6Y', [110, 122], [18, 24], [58, 63], [53, 56], [60, 67]],
  ['S', '7-8Y', [122, 134], [23, 31], [63, 69], [55, 60], [66, 74]],
  ['M', '9-10Y', [134, 146], [30, 40], [69, 75], [59, 64], [72, 82]],
  ['L', '11-12Y', [146, 158], [38, 49], [75, 82], [63, 70], [80, 90]],
  ['XL', '13Y', [158, 164], [46, 55], [82, 86], [69, 73], [88, 94]],
  ['0XL', '13Y', [158, 164], [46, 55], [82, 86], [69, 73], [88, 94]],
  ['1XL', '13Y+', [164, 170], [52, 62], [86, 92], [73, 79], [94, 100]],
  ['2XL', '13Y+', [164, 170], [52, 62], [86, 92], [73, 79], [94, 100]],
]);
