import type { QueryFunctionContext } from '@tanstack/react-query';

import { readOrderStage } from '@/core/records/readOrderStage';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import { getJson } from './getJson';
import { extractApiList, isRecord } from './values';

/** How often an owner's orders are asked for. */
export const INCOMING_ORDERS_POLL_MS = 5000;

interface Wanted {
  /** One of the owner's businesses; nothing for all of them. */
  businessId?: Id;
  /** Nothing for orders in any state. */
  status?: string;
}

/** What the keys of all these lists begin with. */
export const incomingOrdersKey = (userKey: string | null) => ['owner', 'orders', userKey];

/** The orders that the signed-in owner's businesses get. Whoever shows the same shares the answer. */
export const incomingOrdersQuery = (
  userKey: string | null,
  { businessId, status }: Wanted = {},
) => ({
  queryKey: [...incomingOrdersKey(userKey), String(businessId ?? ''), status ?? ''],
  async queryFn({ signal }: QueryFunctionContext): Promise<ServerRecord[]> {
    const params = { business_id: businessId, status };
    const reply = await getJson('/panel/business/menu/orders', params, { signal });
    return extractApiList(reply, ['orders', 'items'])
      .filter(isRecord)
      .filter((order) => readOrderStage(order).id);
  },
});
