import { getJson } from '@/core/api/getJson';
import type { LastAnswer } from '@/core/api/http';
import { expectOrders } from '@/core/api/records';

import { getDeliveryTaskEndpoints, mergeDeliveryTasks, type DeliveryTab } from './deliveryTasks';

/** The tasks of a tab. Both of its lists have to come, or the tasks of one would seem to be gone. */
export async function loadDeliveryTasks(tab: DeliveryTab, signal?: AbortSignal) {
  const { single, group } = getDeliveryTaskEndpoints(tab);
  const lists = await Promise.all([
    fetchDeliveryList(single, signal),
    fetchDeliveryList(group, signal),
  ]);
  return mergeDeliveryTasks(...lists);
}

async function fetchDeliveryList(path: string, signal?: AbortSignal) {
  const last = lastAnswers.get(path) ?? {};
  lastAnswers.set(path, last);
  return expectOrders(await getJson(path, undefined, { signal, last }));
}

// The lists are polled, and the past comes whole each time.
const lastAnswers = new Map<string, LastAnswer>();
