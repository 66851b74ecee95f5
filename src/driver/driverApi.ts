import { getJson } from '@/core/api/getJson';
import { postAction } from '@/core/api/postAction';
import { firstListAt, valueAt } from '@/core/api/records';
import type { PositionFix } from '@/platform/position';

import { toPoint, type DriverLocationPoint } from './locationPoint';
import { getDeliveryTaskEndpoints, mergeDeliveryTasks, type DeliveryTab } from './deliveryTasks';

/** The tasks of a tab. Both of its lists have to come, or a group could seem to be gone. */
export async function loadDeliveryTasks(tab: DeliveryTab, signal?: AbortSignal) {
  const { single, group } = getDeliveryTaskEndpoints(tab);
  const lists = await Promise.all([
    fetchDeliveryList(single, signal),
    fetchDeliveryList(group, signal),
  ]);
  return mergeDeliveryTasks(...lists);
}

const fetchDeliveryList = async (path: string, signal?: AbortSignal) =>
  firstListAt(await getJson(path, undefined, { signal }), ['', 'data']);

export interface DriverShift {
  onShift: boolean;
  /** In milliseconds; null off shift. */
  startedAt: number | null;
  /** Of today's shifts that are over. */
  todaySeconds: number;
}

export async function fetchDriverShift(signal?: AbortSignal): Promise<DriverShift> {
  const reply = await getJson('/driver/shift/current', undefined, { signal });
  const onShift = isExplicitTrue(valueAt(reply, 'on_shift'));
  return {
    onShift,
    startedAt: onShift ? toInstant(valueAt(reply, 'shift.started_at')) : null,
    todaySeconds: toAmount(valueAt(reply, 'today_total_seconds')),
  };
}
