import { openEntry } from '@/platform/deviceEntry';
import { keyValueStore } from '@/platform/keyValueStore';
import { within } from '@/platform/within';

/** Holds something as long as messages for somebody who has signed out can reach this phone. */
export const formerMessages = openEntry(keyValueStore, 'former_messages');

/**
 * Gets the token that is being signed out, which may be gone from the store by the time it runs;
 * null when the store can't be read.
 */
type Cleanup = (sessionToken: string | null) => Promise<unknown>;

const cleanups = new Set<Cleanup>();
const LONGEST_WAIT_MS = 5000;

/** Features clear up after the user here: reminders, push tokens, positions. */
export function registerSignOutCleanup(cleanup: Cleanup) {
  cleanups.add(cleanup);
  return () => void cleanups.delete(cleanup);
}

/** Runs all clean-ups side by side, and ends with the last, or when one takes too long. */
export const runSignOutCleanups = (sessionToken: string | null) =>
  within(
    LONGEST_WAIT_MS,
    Promise.allSettled([...cleanups].map(async (cleanup) => cleanup(sessionToken))),
  ).catch(() => undefined);
