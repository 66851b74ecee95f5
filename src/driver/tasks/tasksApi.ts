import { getJson } from '@/core/api/getJson';
import { extractApiList } from '@/core/api/values';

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

const fetchDeliveryList = async (path: string, signal?: AbortSignal) =>
  extractApiList(await getJson(path, undefined, { signal }));
