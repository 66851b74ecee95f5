import type { Order } from '../records';
import type { State } from '../state';
import { hasReached, progressOf } from './progress';
import { STAGES } from './stages';

/** The parts that come: no business has refused them. */
export const partsOf = ({ orders }: State, { id }: { id?: number }) =>
  orders.filter(({ groupId, rejection }) => groupId === id && !rejection);

/** Whether the driver has a part already. They visit its businesses one after the other. */
export function isCollected(part: Order, parts: Order[]): boolean {
  const { stage, share } = progressOf(part);
  if (part.isCollected || hasReached(part, 'collected')) return true;
  if (stage === 'taken') return parts.indexOf(part) < Math.floor(share * parts.length);
  // At the last business, the others have been visited.
  return hasReached(part, 'atShop') && parts.indexOf(part) < parts.length - 1;
}

/** How far an order is for its business: a part of a group that was collected has left it. */
export function stateOf(order: Order, state: State) {
  const { status, delivery } = progressOf(order);
  const hasLeft =
    !!order.groupId &&
    !order.rejection &&
    isCollected(order, partsOf(state, { id: order.groupId }));
  return hasLeft && delivery !== 'delivered' ? COLLECTED : { status, delivery };
}

const COLLECTED = STAGES.find(({ name }) => name === 'collected')!;
