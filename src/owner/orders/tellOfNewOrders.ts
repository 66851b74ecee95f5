import type { MenuOrder } from '@/core/records/order';
import type { TextLookup } from '@/i18n/i18n';
import { showDialog } from '@/platform/dialogs';

/** Those that the owner has been told of, and hasn't pressed "OK" since. */
const told = new Set<MenuOrder['id']>();

/** One alert counts all that have come since the owner last looked. */
export function tellOfNewOrders(text: TextLookup, orders: Pick<MenuOrder, 'id'>[]) {
  for (const { id } of orders) told.add(id);
  const [id = ''] = told;
  const one = told.size === 1;
  showDialog({
    kind: 'new-orders',
    title: text(one ? 'menuOrders.newOrderReceived' : 'menuOrders.newOrdersReceived'),
    text: one
      ? text('menuOrders.orderWaits', undefined, { id })
      : text('menuOrders.ordersWait', undefined, { count: told.size }),
    buttons: [{ text: text('common.ok'), onPress: () => told.clear() }],
  });
}
