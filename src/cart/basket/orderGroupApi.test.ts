/*
 * Checks how the answer about grouped orders is asked for, kept and read, and how the company fee
 * follows from it. The answers live in the shared query cache, which is cleared before each test
 * so that none starts with a known answer.
 */
import { queryClient } from '@/core/api/queryClient';

import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import {
  disableMultiBusinessCheckoutCache,
  estimateCompanyFee,
  getMultiBusinessCheckoutAvailability,
} from './orderGroupApi';

const enabled = { enabled: true, company_fee: { rate_iqd: 1000 } };

beforeEach(() => queryClient.clear());
afterAll(() => queryClient.clear());

// An age of 29999 ms is still within the 30000, so nothing is asked. The forced question renews
// the time, which makes the answer 30001 ms old at the last call.
test('asks once in half a minute, and always when it must be sure', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1e12);
  const requests = answerRequests(() => ({ data: enabled }));
  expect(await getMultiBusinessCheckoutAvailability()).toEqual(enabled);
  now.mockReturnValue(1e12 + 29999);
  await getMultiBusinessCheckoutAvailability();
  expect(requests).toHaveLength(1);
  await getMultiBusinessCheckoutAvailability({ force: true });
  expect(requests).toHaveLength(2);
  now.mockReturnValue(1e12 + 60000);
  await getMultiBusinessCheckoutAvailability();
  expect(requests).toHaveLength(3);
  now.mockRestore();
});

// These two statuses become an ordinary answer that is kept, so the second call sends nothing.
// Without a code in the body the default one is used.
test.each([
  [404, '', 'multi_business_checkout_unavailable'],
  [503, { code: 'closed_tonight' }, 'closed_tonight'],
])('status %d means that it is off', async (status, data, code) => {
  const requests = answerRequests(() => ({ status, data }));
  expect(await getMultiBusinessCheckoutAvailability()).toEqual({ enabled: false, code });
  await getMultiBusinessCheckoutAvailability();
  expect(requests).toHaveLength(1);
});

// The failed question leaves the data and its time in the cache, so the last call never reaches
// the refused connection.
test('a failure is told, and leaves the last answer in force', async () => {
  answerRequests(() => ({ data: enabled }));
  await getMultiBusinessCheckoutAvailability();
  answerRequests(() => ({ status: 500 }));
  await expect(getMultiBusinessCheckoutAvailability({ force: true })).rejects.toThrow('500');
  answerRequests(refuseConnection);
  expect(await getMultiBusinessCheckoutAvailability()).toEqual(enabled);
});

test("an empty answer means that it is off, and a network's page says nothing", async () => {
  for (const data of ['', {}]) {
    answerRequests(() => ({ data }));
    expect(await getMultiBusinessCheckoutAvailability()).toMatchObject({ enabled: false });
    // Otherwise the second round would get the first one's answer from the cache.
    queryClient.clear();
  }
  answerRequests(() => ({ data: '<html>' }));
  await expect(getMultiBusinessCheckoutAvailability()).rejects.toThrow();
});

test('what the checkout learned holds for everybody', async () => {
  const requests = answerRequests(() => ({ data: enabled }));
  const disabled = { enabled: false, code: 'multi_business_checkout_disabled' };
  expect(disableMultiBusinessCheckoutCache()).toEqual(disabled);
  expect(await getMultiBusinessCheckoutAvailability()).toEqual(disabled);
  expect(requests).toEqual([]);
});

// The rate counts for every business but the first: 3 at 1000 make 1000 × 2 = 2000, and 0
// businesses are held at 0 instead of -1. Text is read as a number, and a rate of null becomes 0.
// A negative or absent rate gives null, which means unknown rather than free.
test.each([
  [3, enabled, 2000],
  [1, enabled, 0],
  [0, enabled, 0],
  [3, { company_fee: { rate_iqd: '500' } }, 1000],
  [3, { company_fee: { rate_iqd: null } }, 0],
  [3, { company_fee: { rate_iqd: -1 } }, null],
  [3, { company_fee: {} }, null],
  [3, {}, null],
  [3, null, null],
])('the fee of %p businesses with %j is %p', (count, availability, fee) =>
  expect(estimateCompanyFee(count, availability)).toBe(fee),
);
