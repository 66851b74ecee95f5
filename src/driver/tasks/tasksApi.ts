import { postChange } from '@/core/api/changes';
import { getJson } from '@/core/api/getJson';
import type { LastAnswer } from '@/core/api/http';
import { expectOrders, firstText, valueAt } from '@/core/api/records';

import type { DeliveryStep } from './deliverySteps';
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

/** Reports a step; gives what the server says to it, if anything. */
export const reportStep = async ({ path, body }: DeliveryStep) =>
  firstText(valueAt(await postChange(path, body, { ifLost: SEEN_IN_LISTS }), 'message'));

const SEEN_IN_LISTS = { because: 'The lists, which are polled, tell how far a delivery is.' };
