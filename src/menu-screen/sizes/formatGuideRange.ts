import type { MeasureRange } from '@/catalogue/sizes/sizeCharts';

export type GuideUnit = 'cm' | 'in';

/** A cell of the size guide. Weights are in kilograms beside inches too. */
export function formatGuideRange(
  value: MeasureRange | string | undefined,
  key: string,
  unit: GuideUnit = 'cm',
) {
  if (!value) return '-';
  if (typeof value === 'string') return value;
  if (key === 'weight') return `${value.join('-')}kg`;
  if (unit === 'cm') return `${value.join('-')} cm`;
  return `${value.map((cm) => (cm / 2.54).toFixed(1)).join('-')} in`;
}
