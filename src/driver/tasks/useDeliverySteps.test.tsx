/*
 * Runs the hook with the real query client and locale provider while the server's answers are made
 * up and toast and dialog are recorded. A report goes through `act`, so the request, its answer
 * and the messages that follow are over before the first expectation. The tests then look at three
 * things: which requests went out, what the driver was told, and which steps still count as
 * running.
 */
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { answerRequests } from '../../../testing/answerRequests';
import { noteNextHolder } from '@/core/session/holder';
import { LocaleProvider } from '@/i18n/LocaleProvider';

import { buildGroupDeliveryActionRequest } from './deliverySteps';
import { useDeliverySteps } from './useDeliverySteps';

const mockToast = jest.fn();
const mockDialog = jest.fn();
jest.mock('@/core/session/userKey', () => ({ useUserKey: () => '5' }));
// `jest.mock` is lifted above the imports, so the recorder is reached through an arrow function:
// it is read at the call, when the constant exists.
jest.mock('@/platform/toast', () => ({ showToast: (toast: object) => mockToast(toast) }));
jest.mock('@/platform/dialogs', () => ({ showDialog: (dialog: object) => mockDialog(dialog) }));

// An answer shows at once, not a tick later.
notifyManager.setScheduler(queueMicrotask);

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>
    <LocaleProvider>{children}</LocaleProvider>
  </QueryClientProvider>
);
// All tests share one client, so what one has cached must not reach the next.
afterEach(() => client.clear());

const deliver = (groupId: number) => ({
  step: buildGroupDeliveryActionRequest({
    groupId,
    action: 'delivered',
    amountCollected: '15000',
  })!,
});

test('two taps before the next drawing are one report, beside those of other orders', async () => {
  const requests = answerRequests(() => ({ data: '' }));
  const { result } = renderHook(useDeliverySteps, { wrapper });
  await act(async () => {
    // All three calls use the same `result.current`, as taps do before a redraw. The third has the
    // step key of the first, which is still on its way, and is dropped; order 8 has another key
    // and goes out.
    result.current.report(deliver(7));
    result.current.report(deliver(8));
    result.current.report(deliver(7));
  });
  expect(requests.map(({ url }) => url.split('order-groups/')[1])).toEqual([
    '7/delivered',
    '8/delivered',
  ]);
  expect(mockToast).toHaveBeenCalledTimes(2);
  expect(result.current.running).toEqual([]);
  // The key is free again once its answer is in, so the same step makes a third request.
  await act(async () => result.current.report(deliver(7)));
  expect(requests).toHaveLength(3);
});

const MAYBE = 'This may have arrived all the same. Take a look before you try again.';

// A refusal is told in the server's words, or in a fixed text when it has none. A 500 and a page
// of HTML don't count as an answer, so the step may have been taken.
test.each([
  [{ status: 409, data: { message: 'Another driver has it.' } }, 'Another driver has it.'],
  [{ status: 403 }, 'Action failed'],
  [{ status: 500 }, MAYBE],
  [{ data: '<!doctype html>' }, MAYBE],
])('after %j the driver reads "%s"', async (answer, text) => {
  answerRequests(() => answer);
  const { result } = renderHook(useDeliverySteps, { wrapper });
  await act(async () => result.current.report(deliver(7)));
  expect(mockDialog).toHaveBeenLastCalledWith(expect.objectContaining({ text }));
});

test.each([{ data: '' }, { status: 500 }])(
  'the next user of the phone hears nothing of %j',
  async (answer) => {
    jest.clearAllMocks();
    // The holder changes while the request is on its way, before its answer is there.
    answerRequests(() => {
      noteNextHolder();
      return answer;
    });
    const { result } = renderHook(useDeliverySteps, { wrapper });
    await act(async () => result.current.report(deliver(7)));
    expect(result.current.running).toEqual([]);
    expect([mockToast, mockDialog].flatMap(({ mock }) => mock.calls)).toEqual([]);
  },
);
