import { returnPoints } from '../account/points';
import { isSomebodyOnShift } from '../driver/shiftTimes';
import type { Order } from '../records';
import type { State } from '../state';
import { advance, CONFIRMED_BY_BUSINESS, progressOf, WAITS_FOR_BUSINESS } from './progress';

/**
 * Where the clock has to leave new orders alone: an owner who is signed in decides for themselves.
 * The parts of a group go on together, so one that waits holds up all.
 */
export function stagesToWaitAt(state: State, businessIds: number[]): (number | undefined)[] {
  const signedIn = new Set(state.sessions.values());
  const waits = businessIds.map((businessId) => {
    const owner = state.businesses.find(({ id }) => id === businessId)?.ownerId;
    return owner !== undefined && signedIn.has(owner);
  });
  const others =
    waits.includes(true) || isSomebodyOnShift(state) ? CONFIRMED_BY_BUSINESS : undefined;
  return waits.map((one) => (one ? WAITS_FOR_BUSINESS : others));
}

export function confirmOrder(state: State, order: Order) {
  advance(order, CONFIRMED_BY_BUSINESS);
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
  if (parts.some((part) => progressOf(part).stage < CONFIRMED_BY_BUSINESS)) return;
  for (const part of parts) {
    part.waitsAt = isSomebodyOnShift(state) ? CONFIRMED_BY_BUSINESS : undefined;
    if (progressOf(part).stage === CONFIRMED_BY_BUSINESS) advance(part, CONFIRMED_BY_BUSINESS);
  }
}
