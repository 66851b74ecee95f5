/*
 * Checks what becomes of a decision whose PUT gets no answer: `decideOnOrder` then reads the order
 * and succeeds only if its state fits the decision.
 */
import { Sender } from '@/core/api/sender';

import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { decideOnOrder, type OrderDecision } from './incomingOrdersApi';

const CONFIRM: OrderDecision = { status: 'business_confirmed' };
const REJECT: OrderDecision = { status: 'rejected', rejection_reason: 'No bread' };

/**
 * Raised before each call, so every case decides on an order of its own.
 */
let id = 0;

test.each([
  [CONFIRM, 'business_confirmed', true],
  [CONFIRM, 'delivery_accepted', true],
  [CONFIRM, 'admin_confirmed', false],
  [CONFIRM, 'rejected', false],
  [REJECT, 'rejected', true],
  [REJECT, 'business_confirmed', false],
])('%j, without an answer, while the order is %s', async (decision, status, isDone) => {
  // The PUT fails as a lost connection, while the GET after it reports the state under test.
  const requests = answerRequests(({ method }) =>
    method === 'PUT' ? refuseConnection() : { data: { id, status } },
  );
  const answer = decideOnOrder(new Sender(), (id += 1), decision).then(
    () => true,
    () => false,
  );
  expect(await answer).toBe(isDone);
  // The server refuses what it has decided already.
  expect(requests.map(({ method }) => method)).toEqual(['PUT', 'GET']);
});
