/*
 * Starts from the order as it was answered and asks the server again every ten seconds while the
 * screen is focused, until the order reaches a last state.
 */
import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import type { MenuOrder } from '@/core/records/order';
import { findOrderState } from '@/core/records/orderStates';
import { normalizePositiveId } from '@/core/records/positiveId';
import { useUserKey } from '@/core/session/userKey';

import { fetchMenuOrderProgress, type MenuOrderProgress } from './menuOrderApi';

/**
 * Also the stale time, so the initial data counts as fresh at first and isn't fetched again on
 * mount.
 */
const POLL_MS = 10000;

/** How far an order is that was just placed: as the answer to it said, then as the server says. */
export function useMenuOrderProgress(order: MenuOrder): MenuOrderProgress {
  const focused = useIsFocused();
  const userKey = useUserKey();
  const id = normalizePositiveId(order.id);
  const { data } = useQuery({
    queryKey: ['menu-order-progress', userKey, id],
    queryFn: ({ signal }) => fetchMenuOrderProgress(id!, signal),
    initialData: { ...order, status: order.status || 'pending' },
    staleTime: POLL_MS,
    enabled: !!id && !!userKey,
    subscribed: focused,
    // A status that findOrderState doesn't know keeps the polling going; only isLast ends it.
    refetchInterval: ({ state }) => !findOrderState(state.data?.status ?? '')?.isLast && POLL_MS,
  });
  return data;
}
