import type { Id } from '@/core/records/serverRecord';
import { createTurns } from '@/platform/inTurn';

const turns = new Map<string, ReturnType<typeof createTurns>>();

/**
 * Waits for whatever changes the same item already. Each change begins with a look at what is stored,
 * and sends that along: two at once would take each other back.
 */
export function inTurnOf<Result>(itemId: Id, change: () => Promise<Result>) {
  const name = String(itemId);
  const inTurn = turns.get(name) ?? createTurns();
  turns.set(name, inTurn);
  return inTurn(change);
}
