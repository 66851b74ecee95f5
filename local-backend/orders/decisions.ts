import { returnPoints } from '../account/points';
import { isSomebodyOnShift } from '../driver/shiftTimes';
import type { Order } from '../records';
import type { State } from '../state';
import { advance, hasReached, progressOf } from './progress';
import type { Stage } from './stages';

/**
 * Where the clock has to leave new orders alone: an owner who is signed in decides for themselves.
 * The parts of a group go on together, so one that waits holds up all.
 */
export function stagesToWaitAt(state: State, businessIds: number[]): (Stage | undefined)[] {
  const signedIn = new Set(state.sessions.values());
  const waits = businessIds.map((businessId) => {
    const owner = state.businesses.find(({ id }) => id === businessId)?.ownerId;
    return owner !== undefined && signedIn.has(owner);
  });
  const others = waits.includes(true) || isSomebodyOnShift(state) ? 'confirmed' : undefined;
  return waits.map((one) => (one ? 'checked' : others));
}

export function confirmOrder(state: State, order: Order) {
  advance(order, 'confirmed');
  letGoOn(state, order);
}

export function rejectOrder(state: State, order: Order, reason: string) {
  order.rejection = { reason, at: Date.now() };
  returnPoints(state, order);
  letGoOn(state, order);
}

/**
 * Once no business of an order has to decide any more, a driver takes it: the one who is on shift,
 * or else one of those who come by the clock.
 */
export function letGoOn(state: State, order: Order) {
  const parts = state.orders
    .filter((one) => one === order || (order.groupId && one.groupId === order.groupId))
    .filter(({ rejection }) => !rejection);
  if (!parts.every((part) => hasReached(part, 'confirmed'))) return;
  for (const part of parts) {
    part.waitsAt = isSomebodyOnShift(state) ? 'confirmed' : undefined;
    if (progressOf(part).stage === 'confirmed') advance(part, 'confirmed');
  }
}
