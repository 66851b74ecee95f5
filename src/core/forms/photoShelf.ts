import { isRecord } from '@/core/api/records';
import { dropPickedBut, findPicked, keepPicked } from '@/platform/pickedFiles';
import type { PickedMedia } from '@/platform/pickedMedia';

/**
 * Keeps the photos that somebody has picked for forms until a later run. Each kind of form has a
 * shelf of its own, for it clears away what its own drafts no longer name.
 */
export function openPhotoShelf(shelf: string) {
  const kept = new Set<string>();
  return {
    keep(drafts: unknown) {
      for (const photo of photosIn(drafts)) {
        if (kept.has(photo.uri)) continue;
        kept.add(photo.uri);
        keepPicked(shelf, photo).catch(report);
      }
    },

    /** Deletes what the drafts no longer name, which can be somebody's papers. */
    async tidy(drafts: unknown) {
      kept.clear();
      await dropPickedBut(shelf, photosIn(drafts)).catch(report);
    },

    /** Drafts as an earlier run left them, with photos that can be sent; null for each lost one. */
    async restore<Drafts>(drafts: Drafts) {
      await this.tidy(drafts);
      return (await revive(shelf, drafts)) as Drafts;
    },
  };
}

const isPhoto = (value: unknown): value is PickedMedia =>
  isRecord(value) && typeof value.uri === 'string' && 'mediaType' in value;

function photosIn(value: unknown): PickedMedia[] {
  if (isPhoto(value)) return [value];
  return value && typeof value === 'object' ? Object.values(value).flatMap(photosIn) : [];
}

async function revive(shelf: string, value: unknown): Promise<unknown> {
  if (isPhoto(value)) return findPicked(shelf, value).catch(() => null);
  if (Array.isArray(value)) return Promise.all(value.map((one) => revive(shelf, one)));
  if (!isRecord(value)) return value;
  const fields = Object.entries(value).map(async ([name, one]) => [name, await revive(shelf, one)]);
  return Object.fromEntries(await Promise.all(fields));
}

const report = (error: unknown) => console.warn('Error keeping a photo:', String(error));
