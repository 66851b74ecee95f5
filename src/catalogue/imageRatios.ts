import { isRecord } from '@/core/api/records';
import type { ServerRecord } from '@/core/records/serverRecord';
import { windowMetrics } from '@/platform/windowMetrics';

import { firstOf } from './fields';

const RATIOS = ['aspect_ratio', 'aspectRatio', 'ratio', 'image_ratio'];
const WIDTHS = ['width', 'image_width', 'imageWidth', 'original_width', 'originalWidth', 'w'];
const HEIGHTS = ['height', 'image_height', 'imageHeight', 'original_height', 'originalHeight', 'h'];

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

/** The ratios of pictures that were drawn, by their address. They are exact where records err. */
export const measuredImageRatios = new Map<string, number>();

/** Width by height, as a record states it. */
export function getImageAspectFromSource(record: unknown) {
  if (!isRecord(record)) return null;
  return (
    clampRatio(firstOf(record, RATIOS)) ??
    ratioOf(firstOf(record, WIDTHS), firstOf(record, HEIGHTS))
  );
}

/** Width by height of a picture that has just been loaded. */
export function getImageAspectFromLoadEvent(event: LoadEvent | null | undefined) {
  const size = event?.nativeEvent?.source ?? event?.source;
  return ratioOf(size?.width, size?.height);
}

/** The phone's picture tells its size on the event itself, the browser's inside of it. */
interface LoadEvent {
  source?: ServerRecord | null;
  nativeEvent?: { source?: ServerRecord | null } | null;
}

/** How high an item's large picture is drawn, so that little of it is cut off. */
export function getHeroHeightForRatio(value: unknown, width: number) {
  const ratio = clampRatio(value, 3.8) ?? DEFAULT_HERO_RATIO;
  const { least, most } = HERO_HEIGHTS.find((band) => ratio >= band.ratio)!;
  return Math.round(Math.max(least, Math.min(most, width / ratio)));
}

const ratioOf = (width: unknown, height: unknown) =>
  Number(width) > 0 && Number(height) > 0 ? clampRatio(Number(width) / Number(height)) : null;

function clampRatio(value: unknown, most = 3.5) {
  const ratio = Number(value);
  return ratio > 0 && ratio < Infinity ? Math.max(0.35, Math.min(most, ratio)) : null;
}
