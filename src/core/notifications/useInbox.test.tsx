/*
 * Runs the inbox hook on a fake clock against canned server answers, with the session and the
 * notification provider mocked. A test sets its answers first, then mounts the hook through
 * `openInbox` and moves the clock on, so that the queries settle before the result is read.
 */
import { answerRequests } from '../../../testing/answerRequests';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { queryClient } from '@/core/api/queryClient';
import { useAuth } from '@/core/session/AuthProvider';

import { useNotifications } from './NotificationProvider';
import { useInbox } from './useInbox';

jest.mock('./NotificationProvider');
jest.mock('@/core/session/AuthProvider');

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const setInboxUnreadCount = jest.fn();

/**
 * The query client is the shared one, so rows cached by an earlier test would show up here unless
 * it is cleared first.
 */
function openInbox() {
  queryClient.clear();
  return renderHook(useInbox, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    ),
  }).result;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(useAuth).mockReturnValue({ user: { id: 1 } } as never);
  jest.mocked(useNotifications).mockReturnValue({ setInboxUnreadCount });
});

test('a list from before a message was read does not bring its old count back', async () => {
  let unread = 2;
  let delay = 0;
  answerRequests(async () => {
    // Built before the delay, so a slow reply keeps the count from when it was asked for: the
    // reload below still carries 2 after `unread` has become 1.
    const reply = { data: { data: [{ id: 7 }], unread_count: unread } };
    await new Promise((resolve) => setTimeout(resolve, delay));
    return reply;
  });
  const result = openInbox();
  await wait(10);

  delay = 1000;
  result.current.reload();
  await wait(10);
  [delay, unread] = [0, 1];
  result.current.markRead(7);
  await wait(2000);
  // The 2 is from the first load and the 1 from the reload that `markRead` starts after
  // interrupting the slow one. The slow reply arrives after its signal was aborted, so its 2 is
  // not reported again.
  expect(setInboxUnreadCount.mock.calls).toEqual([[2], [1]]);
});

test.each([
  ['an empty list', { data: { data: [] } }, false],
  ['a backend without an inbox', { status: 404 }, false],
  ['an answer without a list', { data: {} }, false],
  ['a page', { data: '<html>' }, true],
])('%s: whether it counts as a failure', async (_case, answer, fails) => {
  answerRequests(() => answer);
  const result = openInbox();
  await wait(10);
  expect([result.current.isLoading, result.current.isError]).toEqual([false, fails]);
});
