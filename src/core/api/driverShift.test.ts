/*
 * Lets the POST of a shift change fail, then has the GET for the current shift report `on_shift`,
 * so that each row's outcome hangs on what the server says afterwards.
 */
import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { endShift, startShift } from './driverShift';
import { Sender } from './sender';

const start = (by: Sender) => startShift(by, {});
const refuse = () => ({ status: 422, data: { message: 'No' } });

test.each([
  ['started', start, refuseConnection, true, true],
  ['started while one runs', start, refuse, true, true],
  ['refused', start, refuse, false, false],
  ['ended', endShift, refuseConnection, false, true],
  ['not ended', endShift, refuseConnection, true, false],
])('without a yes, the server tells that a shift was %s', async (_, change, answer, on, isDone) => {
  const requests = answerRequests(({ method }) =>
    method === 'POST' ? answer() : { data: { on_shift: on } },
  );
  const outcome = change(new Sender()).then(
    () => true,
    () => false,
  );
  expect(await outcome).toBe(isDone);
  // A lost answer is settled by asking for the shift, not by sending again.
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
});
