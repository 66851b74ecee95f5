import { toList } from '@/core/api/values';
import type { MenuItem } from '@/core/records/menuItem';
import { prefetchPicture } from '@/platform/prefetchPicture';

import { getItemPictures } from './galleries';
import { isRemoteImageUri } from './imageAddresses';

const ITEMS_AHEAD = 9;
const MOST_AT_ONCE = 24;
const MOST_REMEMBERED = 320;

interface Viewport {
  items: readonly MenuItem[];
  /** The items in view, by their places in the list. */
  viewableItems: readonly { index: number }[];
  /** What was fetched already. It belongs to the screen, so that its lists share it. */
  prefetchedUris: Set<string>;
}

/** Fetches the pictures of the cards that are in view, and of those that come next. */
export function prefetchMenuImagesNearViewport({ items, viewableItems, prefetchedUris }: Viewport) {
  const places = viewableItems.map(({ index }) => index);
  if (!places.length) return;
  const nearby = items.slice(Math.min(...places), Math.max(...places) + ITEMS_AHEAD + 1);
  const uris = nearby
    .map((item) => getItemPictures(item).card)
    .filter((uri) => isRemoteImageUri(uri) && !prefetchedUris.has(uri!));
  const next = [...new Set(uris as string[])].slice(0, MOST_AT_ONCE);
  for (const uri of next) rememberMenuImagePrefetchUri(prefetchedUris, uri);
  prefetchRemoteImageUris(next, MOST_AT_ONCE);
}

/** Forgets the oldest address when there are too many. */
export function rememberMenuImagePrefetchUri(memory: Set<string>, uri: string | null | undefined) {
  if (!(memory instanceof Set) || !uri || memory.has(uri)) return false;
  for (const oldest of memory) {
    if (memory.size < MOST_REMEMBERED) break;
    memory.delete(oldest);
  }
  memory.add(uri);
  return true;
}

/** Fetches pictures in the background, a few at a time. Nobody waits, and failures don't matter. */
export function prefetchRemoteImageUris(uris: unknown, limit = 6, atOnce = 3) {
  const remote = [...new Set(toList(uris).filter(isRemoteImageUri))].slice(0, limit);
  void fetchInGroups(remote, atOnce);
}

async function fetchInGroups(uris: string[], size: number) {
  for (let i = 0; i < uris.length; i += size) {
    await Promise.allSettled(uris.slice(i, i + size).map(prefetchPicture));
  }
}
