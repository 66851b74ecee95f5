import type { Sender } from '@/core/api/sender';
import { firstText, valueAt } from '@/core/api/values';

import type { DeliveryStep, StepName } from './deliverySteps';
import { getDeliveryTaskKey, type DeliveryTab } from './deliveryTasks';
import { loadDeliveryTasks } from './tasksApi';

/** Reports a step; gives what the server says to it, if anything. */
export async function reportStep(by: Sender, step: DeliveryStep) {
  const reply = await by.post(step.path, step.body, { ifLost: () => findOutcome(step) });
  return firstText(valueAt(reply, 'message'));
}

/** After each step: the list that has the task, and how the task stands there, or its stop. */
const OUTCOMES: Record<StepName, { tab: DeliveryTab; task?: string; stop?: string }> = {
  accept: { tab: 'active' },
  arrived: { tab: 'active', stop: 'driver_arrived_at_business' },
  'picked-up': { tab: 'active', task: 'driver_heading_to_customer', stop: 'delivery_picked' },
  delivered: { tab: 'history', task: 'delivered' },
  'not-delivered': { tab: 'history', task: 'delivery_rejected' },
};

/** Looks whether a step was taken whose answer got lost. */
async function findOutcome({ taskKey, name, pickupId }: DeliveryStep) {
  const outcome = OUTCOMES[name];
  const tasks = await loadDeliveryTasks(outcome.tab);
  const task = tasks.find((one) => getDeliveryTaskKey(one) === taskKey);
  if (!task) return undefined;
  const stops = task.type === 'group' ? task.pickups : [];
  const isTaken = pickupId
    ? stops.some(({ id, status }) => id === pickupId && status === outcome.stop)
    : !outcome.task || task.delivery_status === outcome.task;
  return isTaken ? {} : undefined;
}
