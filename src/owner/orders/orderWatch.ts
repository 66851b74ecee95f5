import type { MenuOrder } from '@/core/records/order';
import { isAttentionOrder } from '@/core/records/orderFacts';
import { findDeliveryWords } from '@/core/records/orderWords';
import type { MessageKey } from '@/i18n/i18n';

type WatchedOrder = Pick<MenuOrder, 'id' | 'status' | 'delivery_status'>;

export interface OrderNews {
  /** Orders that wait for the business and weren't there at the last look. */
  arrived: WatchedOrder[];
  /** What drivers have done since. */
  deliveries: MessageKey[];
  /** Whether any order waits. */
  someWait: boolean;
}

/** Compares each list of a business's orders with the one before. The first one is no news. */
export function createOrderWatch() {
  let former: Map<string, string> | undefined;

  return (orders: readonly WatchedOrder[]): OrderNews => {
    const known = former;
    const stateOf = (order: WatchedOrder) => order.delivery_status || order.status;
    former = new Map(
      orders.flatMap((order) => (order.id ? [[String(order.id), stateOf(order)]] : [])),
    );
    const waiting = orders.filter(isAttentionOrder);
    return {
      arrived: known ? waiting.filter(({ id }) => id && !known.has(String(id))) : [],
      deliveries: orders.flatMap((order) => {
        const before = known?.get(String(order.id));
        const changed = before !== undefined && before !== stateOf(order);
        return (changed && findDeliveryWords(stateOf(order))?.business.news) || [];
      }),
      someWait: waiting.length > 0,
    };
  };
}
