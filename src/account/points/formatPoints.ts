import { formatNumber } from '@/i18n/numbers';

export const formatPoints = (points: number) => formatNumber(points, 0);

/** A change of the balance, with its sign: +150 or -500. */
export const formatPointsChange = (points: number) =>
  (points > 0 ? '+' : '') + formatPoints(points);
