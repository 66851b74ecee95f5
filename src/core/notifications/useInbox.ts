import { useQuery, useQueryClient } from '@tanstack/react-query';

import type { Id } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';

import { readInbox, type InboxNotification } from './inbox';
import { useNotifications } from './NotificationProvider';
import * as api from './notificationsApi';

/** The signed-in user's inbox, which asks the server anew each time it is opened. */
export function useInbox() {
  const userKey = useUserKey();
  const client = useQueryClient();
  const { setInboxUnreadCount, refreshInboxUnreadCount } = useNotifications();
  const queryKey = ['inbox', userKey];
  const { data, isLoading, isError, isRefetching } = useQuery({
    queryKey,
    queryFn: async ({ signal }) => {
      const reply = await api.getNotifications();
      const { unread_count: unread } = reply;
      // Messages may have been read since an interrupted list was asked for.
      if (typeof unread === 'number' && !signal.aborted) setInboxUnreadCount?.(unread);
      return readInbox(reply);
    },
    enabled: !!userKey,
    staleTime: 0,
  });

  const reload = () => client.invalidateQueries({ queryKey });

  /** Shows rows as read before the server knows. Gives what to do once it does. */
  const showAsRead = async (isMeant: (row: InboxNotification) => boolean) => {
    // A list that is on its way would show them unread again.
    const interrupted = client.isFetching({ queryKey }) > 0;
    await client.cancelQueries({ queryKey });
    client.setQueryData<InboxNotification[]>(queryKey, (rows) =>
      rows?.map((row) => (isMeant(row) ? { ...row, read: true } : row)),
    );
    return () => interrupted && reload();
  };

  const markRead = async (id: Id) => {
    const settle = await showAsRead((row) => row.id === id);
    await api.markNotificationRead(id).catch(() => undefined);
    settle();
    refreshInboxUnreadCount?.();
  };

  const markAllRead = async () => {
    const settle = await showAsRead(() => true);
    const succeeded = await api.markAllRead().then(
      () => true,
      () => false,
    );
    if (succeeded) {
      setInboxUnreadCount?.(0);
      settle();
    } else {
      reload();
      refreshInboxUnreadCount?.();
    }
  };

  /** After an error, the rows are those of the last load that succeeded. */
  return { rows: data ?? [], isLoading, isError, isRefetching, reload, markRead, markAllRead };
}
