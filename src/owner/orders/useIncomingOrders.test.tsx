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

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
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

  answer = { data: [order(2, 'pending'), order(1, 'admin_confirmed')] };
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
  expect(result.current).toMatchObject({ failed: true, orders: [{ id: 2 }, { id: 1 }] });
  answer = { data: [order(2, 'pending'), order(1, 'admin_confirmed')] };
  await pass(180000);
  expect(playSound).toHaveBeenCalledTimes(2);
  expect(showDialog).toHaveBeenCalledTimes(1);

  answer = { data: [order(1, 'delivered'), order(2, 'business_confirmed')] };
  await pass(5000);
  expect(showToast).toHaveBeenCalledWith({ kind: 'info', title: 'Order delivered' });
  await pass(400000);
  expect(playSound).toHaveBeenCalledTimes(2);
});

test('only what comes to the business in view, while it is in view, is news', async () => {
  jest.mocked(showDialog).mockClear();
  let orders = [{ ...order(1, 'admin_confirmed'), business_id: 101 }];
  answerRequests(() => ({ data: orders }));
  const { result, rerender } = watch(101);
  await pass(100);
  const bringOrder = async (id: number, business_id: number) => {
    orders = [{ ...order(id, 'admin_confirmed'), business_id }, ...orders];
    await pass(5000);
  };
  await bringOrder(7, 102);
  expect(result.current.orders).toMatchObject([{ id: 1 }]);
  rerender({ businessId: 102 });
  await bringOrder(2, 101);
  expect(result.current.orders).toMatchObject([{ id: 7 }]);
  rerender({ businessId: 101 });
  await pass(5000);
  expect(result.current.orders).toMatchObject([{ id: 2 }, { id: 1 }]);
  expect(showDialog).not.toHaveBeenCalled();
  await bringOrder(3, 101);
  expect(showDialog).toHaveBeenCalledTimes(1);
});
