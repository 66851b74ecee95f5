/*
 * Checks how the probes for the two roles turn server replies into yes, no or a rejection. Answers
 * are queued in the order of the requests, so for businesses the first belongs to the finished
 * ones and the second to those in registration.
 */
import { BackendError, getData, type BackendResponse } from '@/core/api/http';

import { loadBusinessAccess, loadDriverAccess } from './roleProbes';

// The real module stays in place around getData, so BackendError is the same class for the tests
// and the code.
jest.mock('@/core/api/http', () => ({
  ...jest.requireActual('@/core/api/http'),
  getData: jest.fn(),
}));

const reply = (data: unknown, status = 200): BackendResponse => ({ status, data, headers: {} });
const refusal = (status: number) => new BackendError('Refused', undefined, reply({}, status));
const silence = new BackendError('Network Error');

/** Answers the requests one after the other. */
function answer(...answers: (BackendResponse | BackendError)[]) {
  // The reset also drops unused answers and the call count, which lets one test call this twice.
  const mock = jest.mocked(getData).mockReset();
  for (const one of answers) {
    if (one instanceof BackendError) mock.mockRejectedValueOnce(one);
    else mock.mockResolvedValueOnce(one);
  }
}

test('an empty list of businesses settles the question', async () => {
  answer(reply([]));
  expect(await loadBusinessAccess()).toBe(false);
  expect(getData).toHaveBeenCalledTimes(1);
});

test('a business in registration counts when the finished ones are not to be had', async () => {
  answer(refusal(500), reply({ data: { id: 3 } }));
  expect(await loadBusinessAccess()).toBe(true);
});

test.each([
  ['a broken server', refusal(500)],
  ['silence', silence],
  ['the page of a network that wants a login', reply('<html>')],
])('%s about finished businesses is no answer, whatever is in registration', async (_case, one) => {
  // The empty second reply must not turn the first failure into a no.
  answer(one, reply([]));
  await expect(loadBusinessAccess()).rejects.toThrow();
  answer(refusal(403), refusal(404));
  expect(await loadBusinessAccess()).toBe(false);
});

test('a refusal is an answer, silence is none', async () => {
  answer(refusal(404));
  expect(await loadDriverAccess()).toBe(false);
  answer(silence);
  await expect(loadDriverAccess()).rejects.toBe(silence);
});
