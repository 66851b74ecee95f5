/*
 * Turns what a customer typed into one of a product's sizes, with a confidence and the texts that
 * explain it. The inputs become numbers, the product's sizes are reduced to usable ones, and one
 * of four ways finds a target: a child's age, a child's height or weight, body measurements, or a
 * frame estimated from height and weight. The last two share a step that moves the target for
 * shape, fit and stretch. Each way ends by looking for a wearable size near the target, and gives
 * an empty size with a reason when there is none.
 */
import {
  getBodyShapePriorityKeys,
  isComfortablyInsideMeasurement,
  isNearUpperMeasurement,
  type Measurement,
} from './bodyMeasurements';
import { BODY_SHAPE_NOTES, getBodyShapeOptions, STRETCH_NOTES, type WearerType } from './fitTerms';
import { getFrameEstimatedTarget } from './frameEstimate';
import { isFreeSizeValue } from './freeSize';
import { BODY_SIZE_CHARTS } from './sizeCharts';
import { getBodyRanges } from './sizeGuide';
import { sizeKey } from './sizeLabels';
import {
  FASHION_SIZE_ORDER,
  kidsSizeRank,
  nearestSize,
  normalizeUsableSizes,
  sizeCompareIndex,
} from './sizeOrder';
import { toNumber } from './typedNumber';
import { findWearableSize } from './wearableSizes';

/** What the customer entered; measures as they were typed. */
export interface FitInputs {
  wearerType?: WearerType;
  bodyShape?: string;
  /** In years; counts for children only. */
  age?: string;
  height?: string;
  weight?: string;
  /** The chest, for men and children. */
  bust?: string;
  waist?: string;
  hips?: string;
  /** "Slim", "Regular" or "Loose". */
  fit?: string;
  /** "Non", "Slight", "Medium" or "High". */
  stretch?: string;
}

/**
 * From weakest to strongest: `fitSize` uses a grade from 0 to 2 as the index, so the order
 * matters.
 */
const CONFIDENCES = ['Guidance only', 'Close match', 'Best match'] as const;

export interface SizeRecommendation {
  /** One of the product's sizes, or nothing. */
  size: string;
  confidence: (typeof CONFIDENCES)[number];
  /**
   * An empty text when no neighbouring size was found; left out by the results that don't look for
   * one.
   */
  alternative?: string;
  reason: string;
  fitNote?: string;
  stretchNote?: string;
  bodyShapeNote?: string;
  usedInputs?: string;
}

/** Recommends one of the sizes that a product comes in. */
export function recommendFashionSize(
  inputs: FitInputs,
  sizes: readonly string[] = [],
): SizeRecommendation {
  const person = readInputs(inputs);
  const usable = normalizeUsableSizes(sizes, person.wearer);
  if (!usable.length) return noSize('Size recommendation is not available for this product.');
  // For a child, a known age outranks everything else, even measurements. Height or weight alone
  // is enough for the next way, but only when no measurement was entered; adults need both for the
  // frame estimate.
  if (person.wearer === 'Kids') {
    if (person.age > 0) return byAge(person, usable);
    if (!person.measurements.length && (person.height > 0 || person.weight > 0)) {
      return byGrowth(person, usable);
    }
  }
  if (person.measurements.length) return byMeasurements(person, usable);
  if (person.height > 0 && person.weight > 0) return byFrame(person, usable);
  return noSize('Enter height and weight, or body measurements, to get a recommendation.');
}

type Person = ReturnType<typeof readInputs>;

/**
 * Fields that are empty or can't be read become 0, which the callers take as "not entered". Shape,
 * fit and stretch also get their defaults for an empty text, whereas the wearer gets one only when
 * undefined. Measurements of 0 are dropped, so the length of the list tells how many were given.
 */
function readInputs({ wearerType: wearer = 'Women', ...inputs }: FitInputs) {
  const measure = (key: Measurement[0]): Measurement => [key, toNumber(inputs[key])];
  return {
    wearer,
    shape: inputs.bodyShape || getBodyShapeOptions(wearer)[0]!,
    age: toNumber(inputs.age),
    height: toNumber(inputs.height),
    weight: toNumber(inputs.weight),
    measurements: [measure('bust'), measure('waist'), measure('hips')].filter(([, cm]) => cm > 0),
    fit: inputs.fit || 'Regular',
    stretch: inputs.stretch || 'Medium',
  };
}

const noSize = (reason: string): SizeRecommendation => ({
  size: '',
  confidence: 'Guidance only',
  reason,
});

const nothingFits = (size: string) =>
  noSize(`Nothing fits: your size is ${size}, and this product has none near it.`);

function byAge(person: Person, usable: string[]): SizeRecommendation {
  const chartSizes = BODY_SIZE_CHARTS.Kids.map(({ size }) => size);
  // Ages above 15 count as 15, so 40 leads to 15Y. Of two rows equally near, the earlier is taken.
  const target = nearestSize(Math.min(person.age, 15), chartSizes, kidsSizeRank)!;
  const size = findWearableSize(target, usable);
  if (!size) return nothingFits(`about ${target}`);
  return {
    size,
    confidence: 'Guidance only',
    reason:
      'Based on age and actual available kids size labels. Please compare with height when possible.',
    bodyShapeNote: BODY_SHAPE_NOTES.Kids[person.shape],
    usedInputs: listInputs(person, [`Age ${person.age}`]),
  };
}

function byGrowth(person: Person, usable: string[]): SizeRecommendation {
  const { height, weight, shape } = person;
  const chart = BODY_SIZE_CHARTS.Kids;
  // For a tall child, height alone picks the row, and the last 2 cm of a row already lead to the
  // next. If a row ended at 134 cm, 132 would stay in it and 133 would move on. When no row is
  // tall enough, the ordinary search below decides.
  const growing = shape === 'Tall' && height > 0;
  // What isn't known is 0 and fits everywhere.
  const row =
    (growing && chart.find((each) => each.height![1] - 2 >= height)) ||
    chart.find((each) => each.height![1] >= height && each.weight![1] >= weight) ||
    chart.at(-1)!;
  const size = findWearableSize(row.size, usable);
  if (!size) return nothingFits(`about ${row.size}`);
  return {
    size,
    confidence: 'Guidance only',
    alternative: findAlternative(size, usable),
    reason: 'Based on kids height/weight guidance and available product sizes.',
    ...notes(person),
    fitNote: 'Kids fit uses age or height first, then comfort adjustments.',
    usedInputs: listInputs(person, frameInputs(person)),
  };
}

/**
 * Finds for each measurement the first row whose upper limit holds it, and takes the furthest of
 * these rows, so that the garment is not too small at any of them. This relies on the chart
 * running from small to large.
 */
function byMeasurements(person: Person, usable: string[]): SizeRecommendation {
  const { wearer, shape, measurements } = person;
  const chart = getBodyRanges(wearer);
  const priorities = getBodyShapePriorityKeys(wearer, shape);
  const largest = chart.at(-1)!;
  // The size after the largest would be its neighbour; beyond that nobody makes any.
  const isAbove = ([key, cm]: Measurement) => cm > 2 * largest[key][1] - largest[key][0];
  // If the largest row ran from 120 to 126, the limit would be 2 × 126 - 120 = 132. A measure of
  // 130 would still get the largest size, and 133 none. With a free size among the usable ones the
  // search goes on.
  if (measurements.some(isAbove) && !usable.some(isFreeSizeValue)) {
    return nothingFits(`above ${largest.size}`);
  }
  const rows = measurements.map(([key, cm]) => {
    // The measures that matter most for the shape get 2 cm of room: a bust of 62 needs a row that
    // reaches 64.
    const wanted = priorities.includes(key) ? cm + 2 : cm;
    const index = chart.findIndex((row) => row[key][1] >= wanted);
    // Beyond the last row nothing is found, and the last row is used instead.
    return index < 0 ? chart.length - 1 : index;
  });
  const base = chart[Math.max(...rows)]!.size;
  return fitSize(person, base, measurements.length === 3 ? 2 : 1, usable, {
    reason:
      'Based primarily on your entered body measurements, then adjusted for fit, stretch, body shape, and available sizes.',
    usedInputs: listInputs(person, [...frameInputs(person), 'Body measurements']),
  });
}

/**
 * Starts from grade 0, so the result stays "Guidance only" even when the product has exactly the
 * estimated size.
 */
function byFrame(person: Person, usable: string[]): SizeRecommendation {
  const { wearer: wearerType, shape: bodyShape, height, weight } = person;
  const { target, bmi } = getFrameEstimatedTarget({ wearerType, bodyShape, height, weight });
  const basis = [`BMI frame ${bmi.toFixed(1)}`, 'Height/weight estimate'];
  return fitSize(person, target, 0, usable, {
    reason:
      'Based on a conservative height and weight frame estimate because exact body measurements were not entered.',
    usedInputs: listInputs(person, [...frameInputs(person), ...basis]),
  });
}

/** Moves a size for the person's shape and taste, to one that there is. */
function fitSize(
  person: Person,
  base: string,
  grade: number,
  usable: string[],
  basis: Pick<SizeRecommendation, 'reason' | 'usedInputs'>,
): SizeRecommendation {
  // A step means one entry of this list: a row of the chart for children, a letter size for
  // adults. For adults one step up from XL is 0XL, not 2XL.
  const ladder =
    person.wearer === 'Kids' ? BODY_SIZE_CHARTS.Kids.map((row) => row.size) : FASHION_SIZE_ORDER;
  // The base has to be spelled as in the ladder; an unknown one would be -1 and count from before
  // the first entry.
  const index = ladder.indexOf(base) + countSteps(person, base);
  const wanted = ladder[Math.min(Math.max(index, 0), ladder.length - 1)]!;
  const size = findWearableSize(wanted, usable);
  // FREE_SIZE is the first entry of the adult ladder, so arriving there by steps means smaller
  // than XXS. The message says that instead of naming a free size.
  if (!size) return nothingFits(wanted === 'FREE_SIZE' ? 'below XXS' : `about ${wanted}`);
  // Any size other than the wanted one lowers the confidence by one grade, but not below "Guidance
  // only".
  const isWanted = sizeKey(size) === sizeKey(wanted);
  return {
    size,
    confidence: CONFIDENCES[isWanted ? grade : Math.max(0, grade - 1)]!,
    alternative: findAlternative(size, usable),
    ...notes(person),
    ...basis,
  };
}

/**
 * Counts the reasons to go up and subtracts those to go down; all are judged against the base
 * size, before it moves. Pear with full hips and a loose fit gives +2. A slim fit goes down only
 * when the measurements leave room in the size, and twice when the fabric also has high stretch.
 */
function countSteps(person: Person, size: string) {
  const { wearer, shape, fit, stretch, height, weight, measurements } = person;
  // Passes on one kind of measurement, so that a full waist can't count as full hips.
  const fills = (measure: Measurement[0]) =>
    isNearUpperMeasurement(
      size,
      wearer,
      measurements.filter(([key]) => key === measure),
    );
  const isRoomy = isComfortablyInsideMeasurement(size, wearer, measurements);
  const ups = [
    shape === 'Pear' && fills('hips'),
    shape === 'Apple' && fills('waist'),
    ['Athletic', 'Broad', 'Inverted Triangle'].includes(shape) && fills('bust'),
    shape === 'Broad' && fills('waist'),
    shape === 'Tall' && wearer === 'Kids' && height > 0,
    shape === 'Chubby' && wearer === 'Kids' && weight > 0,
    fit === 'Loose',
    stretch === 'Non' && isNearUpperMeasurement(size, wearer, measurements, 1),
  ];
  const downs = [
    shape === 'Slim' && wearer !== 'Women' && measurements.length > 0,
    fit === 'Slim' && isRoomy,
    fit === 'Slim' && isRoomy && stretch === 'High',
  ];
  return ups.filter(Boolean).length - downs.filter(Boolean).length;
}

/** A neighbour of the size among those that there are. */
function findAlternative(size: string, usable: string[]) {
  // The free size and children's ages have no letter step (-1), so they get no alternative. Others
  // need the same check: -1 is within one step of XXS at 0, and a free size would pass for its
  // neighbour. The usable sizes run from small to large, so the smaller neighbour is found first:
  // S for M.
  const index = sizeCompareIndex(size);
  const isNeighbour = (other: string) =>
    sizeKey(other) !== sizeKey(size) &&
    sizeCompareIndex(other) >= 0 &&
    Math.abs(sizeCompareIndex(other) - index) <= 1;
  return (index >= 0 && usable.find(isNeighbour)) || '';
}

/**
 * A fit or stretch that isn't in the tables gets the text for Regular or Medium; a shape without a
 * note leaves its field undefined.
 */
const notes = ({ wearer, shape, fit, stretch }: Person) => ({
  fitNote: FIT_NOTES[fit] ?? 'Regular fit uses the base recommendation.',
  stretchNote: STRETCH_NOTES[stretch] ?? STRETCH_NOTES.Medium,
  bodyShapeNote: BODY_SHAPE_NOTES[wearer]?.[shape],
});

const FIT_NOTES: Record<string, string> = {
  Slim: 'Slim fit keeps the closest fitted size only when the frame estimate is not already high.',
  Loose: 'Loose fit can move the recommendation up one available size for comfort.',
};

/**
 * A measure of 0 was not entered and is not listed.
 */
const frameInputs = ({ height, weight }: Person) => [
  ...(height > 0 ? [`Height ${height} cm`] : []),
  ...(weight > 0 ? [`Weight ${weight} kg`] : []),
];

const listInputs = ({ wearer, shape, fit, stretch }: Person, basis: string[]) =>
  [...basis, `${wearer} / ${shape}`, `${fit} fit`, `${stretch} stretch`].join(' · ');
