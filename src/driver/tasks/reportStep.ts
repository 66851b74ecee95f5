import type { Sender } from '@/core/api/sender';
import { firstText, valueAt } from '@/core/api/values';
import { isOrderDelivered } from '@/core/records/orderFacts';

import type { DeliveryStep, StepName } from './deliverySteps';
import { getDeliveryTaskKey, type DeliveryTab, type DeliveryTask } from './deliveryTasks';
import { loadDeliveryTasks } from './tasksApi';

/** Reports a step; gives what the server says to it, if anything. */
export async function reportStep(by: Sender, step: DeliveryStep) {
  const reply = await by.post(step.path, step.body, { ifLost: () => findOutcome(step) });
  return firstText(valueAt(reply, 'message'));
}

/** After each step: the list that has the task, and how the task stands there, or its stop. */
const OUTCOMES: Record<
  StepName,
  { tab: DeliveryTab; stop?: string; isTaken?: (task: DeliveryTask) => boolean }
> = {
  accept: { tab: 'active' },
  arrived: { tab: 'active', stop: 'driver_arrived_at_business' },
  'picked-up': {
    tab: 'active',
    stop: 'delivery_picked',
    isTaken: ({ delivery_status }) => delivery_status === 'driver_heading_to_customer',
  },
  delivered: { tab: 'history', isTaken: isDelivered },
  // The past has several words for it.
  'not-delivered': { tab: 'history', isTaken: (task) => !isDelivered(task) },
};

/** Looks whether a step was taken whose answer got lost. */
async function findOutcome({ taskKey, name, pickupId }: DeliveryStep) {
  const { tab, stop, isTaken = () => true } = OUTCOMES[name];
  const tasks = await loadDeliveryTasks(tab);
  const task = tasks.find((one) => getDeliveryTaskKey(one) === taskKey);
  if (!task) return undefined;
  const stops = task.type === 'group' ? task.pickups : [];
  const isFound = pickupId
    ? stops.some(({ id, status }) => id === pickupId && status === stop)
    : isTaken(task);
  return isFound ? {} : undefined;
}

function isDelivered({ delivery_status }: DeliveryTask) {
  return isOrderDelivered({ status: '', delivery_status });
}
