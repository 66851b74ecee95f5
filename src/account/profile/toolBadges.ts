import { getData } from '@/core/api/http';
import { extractApiList } from '@/core/api/records';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import { useUserKey } from '@/core/session/userKey';

import { isBusinessAttentionOrder } from './roles';
import type { Roles } from './useRoles';

const POLL_MS = 45000;

/** How much waits for the user as an owner and as a driver. */
export function useToolBadges({ ownsBusiness, isDriver, known }: Roles) {
  const userKey = useUserKey();
  const { data } = usePolledQuery({
    queryKey: ['tool-badges', userKey, ownsBusiness, isDriver],
    queryFn: () => loadToolBadges(ownsBusiness, isDriver),
    interval: POLL_MS,
    // Who returns from the tools has often just dealt with what waited.
    staleTime: 0,
    enabled: !!userKey && known && (ownsBusiness || isDriver),
  });
  return data ?? { businessPending: 0, deliveryAvailable: 0, deliveryActive: 0 };
}

async function loadToolBadges(ownsBusiness: boolean, isDriver: boolean) {
  const [[orders = []], [available = [], active = []]] = await Promise.all([
    ownsBusiness ? loadLists('/panel/business/menu/orders') : [],
    isDriver ? loadLists('/driver/orders/available', '/driver/orders/active') : [],
  ]);
  return {
    businessPending: orders.filter(isBusinessAttentionOrder).length,
    deliveryAvailable: available.length,
    deliveryActive: active.length,
  };
}

/** All of them or none: a badge that counts half of the tasks would mislead. */
async function loadLists(...paths: string[]) {
  try {
    const replies = await Promise.all(paths.map((path) => getData(path)));
    return replies.map(({ data }) => extractApiList(data, ['orders']));
  } catch {
    return [];
  }
}
