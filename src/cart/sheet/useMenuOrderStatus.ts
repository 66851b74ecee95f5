import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import { fetchMenuOrderStatus } from '@/core/api/orderApi';
import type { MenuOrder } from '@/core/records/order';
import { findOrderState } from '@/core/records/orderStates';
import { normalizePositiveId } from '@/core/records/positiveId';
import { useUserKey } from '@/core/session/userKey';

const POLL_MS = 10000;

/** How far an order is that was just placed: as the answer to it said, then as the server says. */
export function useMenuOrderStatus(order: MenuOrder) {
  const focused = useIsFocused();
  const userKey = useUserKey();
  const id = normalizePositiveId(order.id);
  const { data } = useQuery({
    queryKey: ['menu-order-status', userKey, id],
    queryFn: ({ signal }) => fetchMenuOrderStatus(id!, signal),
    initialData: order.status || 'pending',
    staleTime: POLL_MS,
    enabled: !!id && !!userKey,
    subscribed: focused,
    refetchInterval: ({ state }) => !findOrderState(state.data ?? '')?.isLast && POLL_MS,
  });
  return data;
}
