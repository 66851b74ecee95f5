import type { WearerType } from './fitTerms';
import { getGuideBaseRow } from './sizeGuide';

type MeasurementKey = 'bust' | 'waist' | 'hips';

/** A measure that was entered, in centimetres. */
export type Measurement = readonly [MeasurementKey, number];

/** The measures that decide how a garment fits a body of this shape. */
export const getBodyShapePriorityKeys = (wearer: WearerType = 'Women', bodyShape = '') =>
  PRIORITIES[wearer]?.[bodyShape] ?? ['bust', 'waist', 'hips'];

const PRIORITIES: Record<WearerType, Record<string, string[]>> = {
  Women: {
    Pear: ['hips'],
    Apple: ['waist'],
    Hourglass: ['bust', 'hips'],
    'Inverted Triangle': ['bust'],
  },
  Men: { Athletic: ['bust'], Broad: ['bust', 'waist'], Slim: ['waist'] },
  Kids: { Tall: ['height'], Chubby: ['weight', 'bust', 'waist'] },
};

/** Whether the body nearly fills a size somewhere. */
export function isNearUpperMeasurement(
  size: string,
  wearer: WearerType,
  measurements: readonly Measurement[],
  margin = 2,
) {
  const row = getGuideBaseRow(size, wearer);
  return measurements.some(([key, value]) => value >= row[key][1] - margin);
}

/** Whether a size leaves room everywhere. */
export function isComfortablyInsideMeasurement(
  size: string,
  wearer: WearerType,
  measurements: readonly Measurement[],
  margin = 4,
) {
  const row = getGuideBaseRow(size, wearer);
  return (
    measurements.length > 0 && measurements.every(([key, value]) => value <= row[key][1] - margin)
  );
}
