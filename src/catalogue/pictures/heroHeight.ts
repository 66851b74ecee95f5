import { windowMetrics } from '@/platform/windowMetrics';

import { clampRatio } from './imageRatios';

const DEFAULT_HERO_RATIO = 1.8;
const TALLEST_HERO = Math.min(580, (windowMetrics?.frame.height ?? 812) * 0.64);

/** From which ratio on a hero stands between which heights. */
const HERO_HEIGHTS = [
  { ratio: 2, least: 150, most: 270 },
  { ratio: 1.55, least: 170, most: 320 },
  { ratio: 1.25, least: 210, most: 380 },
  { ratio: 0.9, least: 250, most: 480 },
  { ratio: 0, least: 300, most: TALLEST_HERO },
];

/** How high an item's large picture is drawn, so that little of it is cut off. */
export function getHeroHeightForRatio(value: unknown, width: number) {
  const ratio = clampRatio(value, 3.8) ?? DEFAULT_HERO_RATIO;
  const { least, most } = HERO_HEIGHTS.find((band) => ratio >= band.ratio)!;
  return Math.round(Math.max(least, Math.min(most, width / ratio)));
}
