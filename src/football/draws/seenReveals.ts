import { create } from 'zustand';

import type { KeptName } from '@/platform/kept';
import { keyValueStore } from '@/platform/keyValueStore';

/**
 * The draws that somebody has seen in this run, whatever becomes of the device's own note: a full
 * store would open their window again and again.
 */
export const useSeenReveals = create<{ keys: ReadonlySet<KeptName> }>(() => ({ keys: new Set() }));

export function markRevealSeen(...seen: KeptName[]) {
  useSeenReveals.setState(({ keys }) => ({ keys: new Set([...keys, ...seen]) }));
  for (const key of seen) {
    keyValueStore
      .set(key, '1')
      .catch((error) => console.warn('Error noting a draw as seen:', error));
  }
}

/** A note that can't be read counts as none: better a draw that is shown twice than never. */
export async function wasRevealSeen(key: KeptName) {
  if (useSeenReveals.getState().keys.has(key)) return true;
  const note = await keyValueStore.get(key).catch(() => null);
  if (note) useSeenReveals.setState(({ keys }) => ({ keys: new Set([...keys, key]) }));
  return !!note;
}
