import type { ServerRecord } from '@/core/records/serverRecord';
import { createTurns } from '@/platform/inTurn';
import { keyValueStore } from '@/platform/keyValueStore';

import { isValidMenuOverview } from './menuOverviewShape';

// Menus that were opened a moment ago wait on the device, so that a new start shows them at once.

/** Copies of another version are not read. */
const VERSION = 2;

const LIFETIME_MS = 30 * 60 * 1000;
const MOST_COPIES = 20;

/** Turning a large menu into text takes a moment, which the opening screen needs itself. */
const WRITE_DELAY_MS = 2000;

interface Copy {
  version: number;
  data: ServerRecord;
  timestamp: number;
}

/** When the copy of each menu was written, by the id of the business. */
type Times = Record<string, number>;

const TIMES_ENTRY = 'menu_copy_times';
const copyEntry = (businessId: string) => `ZIRUZI_MENU_OVERVIEW_V${VERSION}:${businessId}` as const;

/** One write after the other, since each changes the list of all. */
const inTurn = createTurns();

export function keepMenuCopy(businessId: string, data: ServerRecord) {
  const timestamp = Date.now();
  setTimeout(() => {
    inTurn(() => write(businessId, data, timestamp)).catch(() => undefined);
  }, WRITE_DELAY_MS);
}

/** A menu's copy with the time of its answer; null when there is none that can be shown. */
export async function readMenuCopy(businessId: string) {
  const entry = copyEntry(businessId);
  try {
    const copy = JSON.parse((await keyValueStore.get(entry)) ?? 'null');
    if (!copy) return null;
    const isValid = copy.version === VERSION && isValidMenuOverview(copy.data);
    if (isValid && isRecent(copy.timestamp)) return copy as Copy;
    await keyValueStore.remove(entry);
  } catch {
    // The menu comes from the server in any case.
  }
  return null;
}

async function write(businessId: string, data: ServerRecord, timestamp: number) {
  const times = { ...(await readTimes()), [businessId]: timestamp };
  const newest = Object.keys(times).sort((a, b) => times[b]! - times[a]!);
  const kept = newest.filter((id, i) => i < MOST_COPIES && isRecent(times[id]!));
  // The store is small, and the cart needs its place in it.
  for (const id of newest) if (!kept.includes(id)) await keyValueStore.remove(copyEntry(id));
  const keptTimes = Object.fromEntries(kept.map((id) => [id, times[id]]));
  await keyValueStore.set(TIMES_ENTRY, JSON.stringify(keptTimes));
  const copy: Copy = { version: VERSION, data, timestamp };
  await keyValueStore.set(copyEntry(businessId), JSON.stringify(copy));
}

async function readTimes(): Promise<Times> {
  const stored = await keyValueStore.get(TIMES_ENTRY);
  try {
    return JSON.parse(stored ?? '{}');
  } catch {
    return {};
  }
}

/** A time in the future comes from a clock that was wrong. */
function isRecent(timestamp: number) {
  const age = Date.now() - timestamp;
  return age >= 0 && age <= LIFETIME_MS;
}
