import { useQuery, useQueryClient } from '@tanstack/react-query';

import { valueAt } from '@/core/api/values';
import { useUserKey } from '@/core/session/userKey';

import { getUnreadCount } from './notificationsApi';

/** How many messages in the signed-in user's inbox are unread, as the server counts them. */
export function useInboxUnreadCount() {
  const userKey = useUserKey();
  const client = useQueryClient();
  const queryKey = ['inbox-unread-count', userKey];
  const { data = 0 } = useQuery({
    queryKey,
    queryFn: loadUnreadCount,
    enabled: !!userKey,
    staleTime: 0,
  });

  const setInboxUnreadCount = async (count: number) => {
    // A count that was asked for earlier would replace this one.
    await client.cancelQueries({ queryKey });
    client.setQueryData(queryKey, count);
  };

  /** Gives the new count, or the old one when the server doesn't answer. */
  const refreshInboxUnreadCount = async () => {
    await client.invalidateQueries({ queryKey });
    return client.getQueryData<number>(queryKey) ?? 0;
  };

  return {
    inboxUnreadCount: userKey ? data : 0,
    setInboxUnreadCount,
    refreshInboxUnreadCount,
  };
}

async function loadUnreadCount() {
  const reply = await getUnreadCount();
  return Number(reply.unread_count ?? valueAt(reply, 'data.unread_count')) || 0;
}
