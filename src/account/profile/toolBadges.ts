import { getData } from '@/core/api/http';
import { incomingOrdersQuery } from '@/core/api/incomingOrders';
import { extractApiList } from '@/core/api/values';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import type { ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';

import { isBusinessAttentionOrder } from './roles';
import type { Roles } from './useRoles';

/** Who returns from the tools has often just dealt with what waited, so nothing counts as new. */
const polling = { interval: 45000, staleTime: 0 };

/** How much waits for the user as an owner and as a driver. What can't be counted shows no number. */
export function useToolBadges({ ownsBusiness, isDriver, known }: Roles) {
  const userKey = useUserKey();
  const isKnown = !!userKey && known;
  const orders = usePolledQuery({
    ...incomingOrdersQuery(userKey),
    ...polling,
    select: countAttention,
    enabled: isKnown && ownsBusiness,
  });
  const deliveries = usePolledQuery({
    queryKey: ['delivery-counts', userKey],
    queryFn: countDeliveries,
    ...polling,
    enabled: isKnown && isDriver,
  });
  const { available = 0, active = 0 } = (!deliveries.isError && deliveries.data) || {};
  return {
    businessPending: (!orders.isError && orders.data) || 0,
    deliveryAvailable: available,
    deliveryActive: active,
  };
}

const countAttention = (orders: ServerRecord[]) => orders.filter(isBusinessAttentionOrder).length;

/** Both or none: a badge that counts half of the tasks would mislead. */
async function countDeliveries() {
  const paths = ['/driver/orders/available', '/driver/orders/active'];
  const replies = await Promise.all(paths.map((path) => getData(path)));
  const [available, active] = replies.map(({ data }) => extractApiList(data, ['orders']).length);
  return { available, active };
}
