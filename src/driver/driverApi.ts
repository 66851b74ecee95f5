import { isExplicitTrue } from '@/catalogue/items/explicitFlags';
import { toAmount } from '@/catalogue/items/fields';
import { getJson } from '@/core/api/getJson';
import type { LastAnswer } from '@/core/api/http';
import { postAction } from '@/core/api/postAction';
import { firstListAt, firstText, valueAt } from '@/core/api/records';
import { toInstant } from '@/core/records/instant';

import type { DeliveryStep } from './deliverySteps';
import { getDeliveryTaskEndpoints, mergeDeliveryTasks, type DeliveryTab } from './deliveryTasks';
import type { DriverLocationPoint } from './locationPoint';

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
  return firstListAt(await getJson(path, undefined, { signal, last }), ['', 'data']);
}

// The lists are polled, and the past comes whole each time.
const lastAnswers = new Map<string, LastAnswer>();

/** Reports a step; gives what the server says to it, if anything. */
export const reportStep = async ({ path, body }: DeliveryStep) =>
  firstText(valueAt(await postAction(path, body), 'message'));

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

export const startShift = (place: Partial<Pick<DriverLocationPoint, 'lat' | 'lng'>>) =>
  postAction('/driver/shift/start', place);

export const endShift = () => postAction('/driver/shift/end', {});
