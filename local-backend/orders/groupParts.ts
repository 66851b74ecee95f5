import type { Order } from '../records';
import type { State } from '../state';
import { PICKED_UP, progressOf, stageAt } from './progress';

/** The parts that come: no business has refused them. */
export const partsOf = ({ orders }: State, { id }: { id?: number }) =>
  orders.filter(({ groupId, rejection }) => groupId === id && !rejection);

/** Whether the driver has a part already. They visit its businesses one after the other. */
export function isCollected(part: Order, parts: Order[]): boolean {
  const { stage, share } = progressOf(part);
  if (part.isCollected || stage >= PICKED_UP) return true;
  // At the last business, the others have been visited.
  const visited = [Math.floor(share * parts.length), parts.length - 1][stage - (PICKED_UP - 2)];
  return parts.indexOf(part) < (visited ?? 0);
}

/** How far an order is for its business: a part of a group that was collected has left it. */
export function stateOf(order: Order, state: State) {
  const { status, delivery } = progressOf(order);
  const hasLeft =
    !!order.groupId &&
    !order.rejection &&
    isCollected(order, partsOf(state, { id: order.groupId }));
  return hasLeft && delivery !== 'delivered' ? stageAt(PICKED_UP) : { status, delivery };
}
