import { answerRequests } from '../../../testing/answerRequests';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { queryClient } from '@/core/api/queryClient';
import { useAuth } from '@/core/session/AuthProvider';

import { useNotifications } from './NotificationProvider';
import { useInbox } from './useInbox';

jest.mock('./NotificationProvider');
jest.mock('@/core/session/AuthProvider');

test('a list from before a message was read does not bring its old count back', async () => {
  jest.useFakeTimers();
  const setInboxUnreadCount = jest.fn();
  jest.mocked(useAuth).mockReturnValue({ user: { id: 1 } } as never);
  jest.mocked(useNotifications).mockReturnValue({ setInboxUnreadCount });
  let unread = 2;
  let delay = 0;
  answerRequests(async () => {
    const reply = { data: { data: [{ id: 7 }], unread_count: unread } };
    await new Promise((resolve) => setTimeout(resolve, delay));
    return reply;
  });
  const { result } = renderHook(useInbox, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    ),
  });
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await wait(10);

  delay = 1000;
  result.current.reload();
  await wait(10);
  [delay, unread] = [0, 1];
  result.current.markRead(7);
  await wait(2000);
  expect(setInboxUnreadCount.mock.calls).toEqual([[2], [1]]);
});
