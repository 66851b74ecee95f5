import { firstOf, isRecord } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';

const RATIOS = ['aspect_ratio', 'aspectRatio', 'ratio', 'image_ratio'];
const WIDTHS = ['width', 'image_width', 'imageWidth', 'original_width', 'originalWidth', 'w'];
const HEIGHTS = ['height', 'image_height', 'imageHeight', 'original_height', 'originalHeight', 'h'];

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

const ratioOf = (width: unknown, height: unknown) =>
  Number(width) > 0 && Number(height) > 0 ? clampRatio(Number(width) / Number(height)) : null;

export function clampRatio(value: unknown, most = 3.5) {
  const ratio = Number(value);
  return ratio > 0 && ratio < Infinity ? Math.max(0.35, Math.min(most, ratio)) : null;
}
