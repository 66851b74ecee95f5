/*
 * Checks what happens to a step whose answer is lost: the driver's lists are asked whether it was
 * taken. Each case reports the same step three times, while the task in the list changes from
 * untaken to taken after the first.
 */
import { Sender } from '@/core/api/sender';

import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { buildDeliveryStep, buildGroupDeliveryActionRequest } from './deliverySteps';
import { reportStep } from './reportStep';

/**
 * The second stop is never collected, and the group's own status stays the same, so only the
 * status of the stop with the step's id can decide.
 */
const collected = (status: string) => ({
  id: 7,
  delivery_status: 'driver_heading_to_business',
  pickups: [
    { id: 1, status },
    { id: 2, status: 'pending_driver' },
  ],
});
const group = (step: object) => buildGroupDeliveryActionRequest({ groupId: 7, ...step } as never)!;

// Each row has the step, the end of the path of the list that should show it, the task once the
// step is taken, and the task before that.
test.each([
  [buildDeliveryStep('5', 'accept'), 'orders/active', { id: 5 }, { id: 6 }],
  [
    buildDeliveryStep('5', 'picked-up'),
    'orders/active',
    { id: 5, delivery_status: 'driver_heading_to_customer' },
    { id: 5, delivery_status: 'driver_heading_to_business' },
  ],
  [
    buildDeliveryStep('5', 'delivered'),
    'orders/history',
    { id: 5, delivery_status: 'delivered' },
    { id: 5, delivery_status: 'delivery_rejected' },
  ],
  [
    buildDeliveryStep('5', 'not-delivered', 'no_answer'),
    'orders/history',
    { id: 5, delivery_status: 'delivery_rejected' },
    { id: 4, delivery_status: 'delivery_rejected' },
  ],
  [
    buildDeliveryStep('5', 'not-delivered', 'refused'),
    'orders/history',
    { id: 5, delivery_status: 'returned' },
    { id: 5, delivery_status: 'delivered' },
  ],
  [group({ action: 'accept' }), 'order-groups/active', { id: 7 }, { id: 5 }],
  [
    group({ action: 'picked-up', pickupId: 1 }),
    'order-groups/active',
    collected('delivery_picked'),
    collected('pending_driver'),
  ],
  [
    group({ action: 'delivered', amountCollected: '0' }),
    'order-groups/history',
    { id: 7, delivery_status: 'delivered' },
    { id: 8, delivery_status: 'delivered' },
  ],
])('of $path without an answer, the lists tell what became', async (step, list, taken, before) => {
  let task: object = before;
  // Lists other than the expected one are empty, so a look into the wrong tab would find nothing.
  // `task` is read at each request, which lets the later assignment change the answers.
  const sent = answerRequests(({ method, url }) =>
    method === 'POST' ? refuseConnection() : { data: url.endsWith(list) ? [task] : [] },
  );
  const tries = () => sent.filter(({ method }) => method === 'POST').length;
  // The list doesn't confirm the step yet, so the failure of the connection reaches the caller.
  await expect(reportStep(new Sender(), step)).rejects.toMatchObject({ code: 'ERR_NETWORK' });
  task = taken;
  await expect(reportStep(new Sender(), step)).resolves.toBe('');
  // It had arrived after all, so it isn't sent again.
  expect(tries()).toBe(1);
  // The outcome of the first try is settled by now, so this press is sent as a new one. Its answer
  // is lost too, but the list confirms it at once.
  await expect(reportStep(new Sender(), step)).resolves.toBe('');
  expect(tries()).toBe(2);
});
