import { isRecord } from '@/core/api/records';
import { dropPickedBut, findPicked, keepPicked } from '@/platform/pickedFiles';
import type { PickedMedia } from '@/platform/pickedMedia';

const kept = new Set<string>();

/** Keeps the photos that somebody has picked for forms until a later run. */
export function keepPhotos(drafts: object) {
  for (const photo of photosIn(drafts)) {
    if (kept.has(photo.uri)) continue;
    kept.add(photo.uri);
    keepPicked(photo).catch(report);
  }
}

/** Forms as an earlier run left them, with photos that can be sent. In place of a lost one is null. */
export async function restorePhotos(drafts: Record<string, unknown>) {
  await dropPickedBut(photosIn(drafts)).catch(report);
  return (await revive(drafts)) as Record<string, unknown>;
}

const isPhoto = (value: unknown): value is PickedMedia =>
  isRecord(value) && typeof value.uri === 'string' && 'mediaType' in value;

function photosIn(value: unknown): PickedMedia[] {
  if (isPhoto(value)) return [value];
  return value && typeof value === 'object' ? Object.values(value).flatMap(photosIn) : [];
}

async function revive(value: unknown): Promise<unknown> {
  if (isPhoto(value)) return findPicked(value).catch(() => null);
  if (Array.isArray(value)) return Promise.all(value.map(revive));
  if (!isRecord(value)) return value;
  const fields = Object.entries(value).map(async ([name, one]) => [name, await revive(one)]);
  return Object.fromEntries(await Promise.all(fields));
}

const report = (error: unknown) => console.warn('Error keeping a photo:', String(error));
