import { createTurns } from '@/platform/inTurn';
import { keyValueStore } from '@/platform/keyValueStore';

import type { DriverLocationPoint } from './locationPoint';

/** Positions that the server doesn't have yet, oldest first. They outlive the run of the app. */
export const DRIVER_LOCATION_QUEUE_KEY = 'driver_bg_location_queue';
/** About three hours without a network. After that the oldest positions go. */
export const DRIVER_LOCATION_QUEUE_LIMIT = 2000;

/**
 * How many points have left the queue in this run. They leave at its front only, so this tells how
 * much of a batch still stands there when its answer comes.
 */
let gone = 0;

/** Nobody may write back what somebody else has changed meanwhile. */
const inTurn = createTurns();

export const addToQueue = (points: DriverLocationPoint[]) =>
  inTurn(async () => {
    const queue = [...(await readQueue()), ...points];
    await writeQueue(queue, queue.length - DRIVER_LOCATION_QUEUE_LIMIT);
  });

/** The oldest points, and how to drop them once somebody has them. */
export const readBatch = (size: number) =>
  inTurn(async () => {
    const points = (await readQueue()).slice(0, size);
    const end = gone + points.length;
    const drop = () => inTurn(async () => writeQueue(await readQueue(), end - gone));
    return { points, drop };
  });

/** Empties the queue, and gives what was in it. */
export const takeQueue = () =>
  inTurn(async () => {
    const queue = await readQueue();
    if (queue.length) await writeQueue(queue, queue.length);
    return queue;
  });

async function readQueue(): Promise<DriverLocationPoint[]> {
  try {
    const stored: unknown = JSON.parse((await keyValueStore.get(DRIVER_LOCATION_QUEUE_KEY)) ?? '');
    return Array.isArray(stored) ? stored : [];
  } catch {
    return [];
  }
}

/** Stores the queue without so many of its first points. Rejects when the device can't. */
async function writeQueue(queue: DriverLocationPoint[], without: number) {
  const rest = without > 0 ? queue.slice(without) : queue;
  await keyValueStore.set(DRIVER_LOCATION_QUEUE_KEY, JSON.stringify(rest));
  gone += queue.length - rest.length;
}
