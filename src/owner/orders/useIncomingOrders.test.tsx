import { act, renderHook } from '@testing-library/react-native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import { LocaleProvider } from '@/i18n/LocaleProvider';
import { playSound } from '@/platform/sound';
import { showDialog } from '@/platform/dialogs';
import { showToast } from '@/platform/toast';
import { vibrate } from '@/platform/vibration';

import { answerRequests } from '../../../testing/answerRequests';
import { useIncomingOrders } from './useIncomingOrders';

jest.mock('@/core/session/userKey', () => ({ useUserKey: () => '1' }));
jest.mock('@/platform/sound', () => ({ playSound: jest.fn(), stopSound: jest.fn() }));
jest.mock('@/platform/dialogs', () => ({ showDialog: jest.fn() }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/vibration', () => ({ vibrate: jest.fn() }));

const order = (id: number, status: string) => ({ id, status });
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

function watch(first: number) {
  jest.useFakeTimers();
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  return renderHook(
    ({ businessId }: { businessId: number }) => useIncomingOrders({ businessId, aloud: true }),
    {
      initialProps: { businessId: first },
      wrapper: ({ children }: { children: ReactNode }) => (
        <QueryClientProvider client={client}>
          <LocaleProvider>{children}</LocaleProvider>
        </QueryClientProvider>
      ),
    },
  );
}

test('a new order rings, and again after three minutes, until none waits', async () => {
  let answer: object = { data: [order(1, 'admin_confirmed')] };
  answerRequests(() => answer);
  const { result } = watch(101);
  await pass(100);
  expect(vibrate).not.toHaveBeenCalled();

  answer = { data: [order(1, 'admin_confirmed'), order(2, 'pending')] };
  await pass(5000);
  expect(vibrate).toHaveBeenCalledWith(500);
  expect(playSound).toHaveBeenCalledTimes(1);
  expect(showDialog).toHaveBeenCalledWith(
    expect.objectContaining({
      title: 'New order received',
      text: 'Order #2 is waiting for confirmation.',
    }),
  );

  answer = { status: 500, data: { message: 'Busy' } };
  await pass(5000);
  expect(result.current).toMatchObject({ failed: true, orders: [{ id: 1 }, { id: 2 }] });
  answer = { data: [order(1, 'admin_confirmed'), order(2, 'pending')] };
  await pass(180000);
  expect(playSound).toHaveBeenCalledTimes(2);
  expect(showDialog).toHaveBeenCalledTimes(1);

  answer = { data: [order(1, 'delivered'), order(2, 'business_confirmed')] };
  await pass(5000);
  expect(showToast).toHaveBeenCalledWith({ kind: 'info', title: 'Order delivered' });
  await pass(400000);
  expect(playSound).toHaveBeenCalledTimes(2);
});

test('a late answer about one business changes nothing for another', async () => {
  jest.mocked(showDialog).mockClear();
  let answerA = (_: object) => {};
  answerRequests(({ url }) => {
    if (url.includes('business_id=102')) return { data: [order(7, 'admin_confirmed')] };
    return new Promise<object>((resolve) => (answerA = resolve));
  });
  const { result, rerender } = watch(101);
  await pass(100);
  rerender({ businessId: 102 });
  await pass(100);
  answerA({ data: [order(8, 'admin_confirmed')] });
  await pass(5000);
  expect(result.current.orders).toMatchObject([{ id: 7 }]);
  expect(showDialog).not.toHaveBeenCalled();
});

test('what came while another business was looked at is no news', async () => {
  jest.mocked(showDialog).mockClear();
  let ids = [1];
  answerRequests(() => ({ data: ids.map((id) => order(id, 'admin_confirmed')) }));
  const { result, rerender } = watch(101);
  await pass(100);
  rerender({ businessId: 102 });
  await pass(100);
  ids = [1, 2];
  rerender({ businessId: 101 });
  await pass(100);
  expect(result.current.orders).toHaveLength(2);
  expect(showDialog).not.toHaveBeenCalled();
  ids = [1, 2, 3];
  await pass(5000);
  expect(showDialog).toHaveBeenCalledTimes(1);
});
