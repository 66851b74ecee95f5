import { isRecord } from '@/core/api/values';
import { dropPickedBut, findPicked, keepPicked } from '@/platform/pickedFiles';
import type { PickedMedia } from '@/platform/pickedMedia';

// Photos that somebody has picked for a form are there in a later run too, until they are sent.

const kept = new Set<string>();

export function keepPhotos(drafts: unknown) {
  for (const photo of photosIn(drafts)) {
    if (kept.has(photo.uri)) continue;
    kept.add(photo.uri);
    keepPicked(photo).catch(report);
  }
}

/** Deletes what the drafts no longer name, which can be somebody's papers. */
export async function tidyPhotos(drafts: unknown) {
  kept.clear();
  await dropPickedBut(photosIn(drafts)).catch(report);
}

/**
 * Drafts as an earlier run left them, with photos that can be sent; a lost one is left out. A photo
 * can have another address now, also where the drafts name that alone.
 */
export async function restorePhotos<Drafts>(drafts: Drafts) {
  await tidyPhotos(drafts);
  const found = new Map<string, PickedMedia | null>();
  for (const photo of photosIn(drafts)) {
    found.set(photo.uri, await findPicked(photo).catch(() => null));
  }
  const revive = (value: unknown): unknown => {
    if (isPhoto(value)) return found.get(value.uri) ?? undefined;
    if (typeof value === 'string') return found.has(value) ? found.get(value)?.uri : value;
    if (Array.isArray(value)) return value.map(revive).filter((one) => one !== undefined);
    if (!isRecord(value)) return value;
    const fields = Object.entries(value).map(([name, one]) => [name, revive(one)] as const);
    return Object.fromEntries(fields.filter(([, one]) => one !== undefined));
  };
  return revive(drafts) as Drafts;
}

const isPhoto = (value: unknown): value is PickedMedia =>
  isRecord(value) && typeof value.uri === 'string' && 'mediaType' in value;

function photosIn(value: unknown): PickedMedia[] {
  if (isPhoto(value)) return [value];
  return value && typeof value === 'object' ? Object.values(value).flatMap(photosIn) : [];
}

const report = (error: unknown) => console.warn('Error keeping a photo:', String(error));
