import { answerOf } from '@/core/api/answerOf';
import { isRecord, valueAt } from '@/core/api/records';
import { loadOrdersAnew } from '@/core/api/myOrders';
import { queryClient } from '@/core/api/queryClient';
import type { ServerRecord } from '@/core/records/serverRecord';
import { getUserKey } from '@/core/session/sessionCheck';
import { useUserStore } from '@/core/session/useUserStore';
import { keyValueStore } from '@/platform/keyValueStore';

/** One try to order. */
interface Attempt {
  /** The same text exactly for the same order. */
  order: string;
  /** By this the server knows a repeated order. */
  key: string;
  at: number;
  /** Without an answer, there may be an order. */
  answered: boolean;
  /** The customer was asked about it, so whatever they order next is meant. */
  noticed?: boolean;
}

/** Later, the same cart is meant as another order. */
const REPEAT_MS = 30 * 60000;

/**
 * Remembers the last try of each user. One without an answer outlives the app, which may be closed
 * in it, and a sign-out.
 */
export function rememberAttempts(entry: string, createKey: () => string) {
  const last = new Map<string, Attempt | null>();
  const nameOfUser = () => `${entry}:${getUserKey(useUserStore.getState().user) ?? ''}`;

  // In a browser, another tab can have ordered since.
  const recall = async (name: string) => (await read(name)) ?? last.get(name) ?? null;

  async function remember(name: string, attempt: Attempt | null) {
    last.set(name, attempt);
    const kept =
      attempt && !attempt.answered
        ? keyValueStore.set(name, JSON.stringify(attempt))
        : keyValueStore.remove(name);
    await kept.catch(() => undefined);
  }

  return {
    /** Whether the last order may have arrived without the customer knowing it. */
    async isInDoubt() {
      const before = await recall(nameOfUser());
      return !!before && !before.answered && !before.noticed;
    },

    async noteDoubt() {
      const name = nameOfUser();
      const before = await recall(name);
      if (before) await remember(name, { ...before, noticed: true });
    },

    /** The same order is sent under the same key until its outcome is known. */
    async send<Reply>(order: string, request: (key: string) => Promise<Reply>) {
      const name = nameOfUser();
      const before = await recall(name);
      const repeated = before?.order === order && Date.now() - before.at < REPEAT_MS;
      const key = repeated ? before.key : createKey();
      const attempt: Attempt = { order, key, at: Date.now(), answered: false };
      await remember(name, attempt);
      try {
        const reply = await request(key);
        await remember(name, null);
        loadOrdersAnew(queryClient);
        return reply;
      } catch (error) {
        // Under this key the server has an order, but another one.
        if (isKeyUsed(error)) await remember(name, { ...attempt, order: '' });
        else if (answerOf(error)) await remember(name, { ...attempt, answered: true });
        throw error;
      }
    },
  };
}

export const isKeyUsed = (error: unknown) =>
  valueAt(answerOf(error)?.data, 'code') === 'idempotency_key_reused';

async function read(name: string): Promise<Attempt | null> {
  try {
    const kept: unknown = JSON.parse((await keyValueStore.get(name)) ?? 'null');
    return isRecord(kept) ? readAttempt(kept) : null;
  } catch {
    return null;
  }
}

const readAttempt = ({ order, key, at, answered, noticed }: ServerRecord): Attempt => ({
  order: String(order),
  key: String(key),
  at: Number(at),
  answered: !!answered,
  noticed: !!noticed,
});
