import { getJson } from './getJson';
import { extractApiList } from './values';

const LISTS = ['/driver/orders/active', '/driver/order-groups/active'];

/** Whether a driver has accepted something that isn't delivered yet. */
export async function hasDeliveryInHand(signal?: AbortSignal) {
  const replies = await Promise.all(LISTS.map((path) => getJson(path, undefined, { signal })));
  return replies.some((reply) => extractApiList(reply, ['orders']).length > 0);
}
