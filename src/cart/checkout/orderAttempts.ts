import { answerOf } from '@/core/api/answerOf';
import { readEach, valueAt } from '@/core/api/values';
import { loadOrdersAnew } from '@/core/api/myOrders';
import { queryClient } from '@/core/api/queryClient';
import type { ServerRecord } from '@/core/records/serverRecord';
import { readUserKey } from '@/core/session/useUserStore';
import { onForget } from '@/platform/forgetting';
import type { KeptName } from '@/platform/kept';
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

/** Their user's key follows it. */
type AttemptsName = '@menu_order_attempt' | '@multi_business_order_attempt';

/** Later, the same cart is meant as another order. */
const REPEAT_MS = 30 * 60000;

/**
 * Sends orders, and remembers each try of each user until its outcome is known. One without an
 * answer outlives the app, which may be closed in it, and a sign-out.
 */
export function rememberAttempts<Reply>(entry: AttemptsName, createKey: () => string) {
  /** Those that the device doesn't keep: they have an answer, or it can't. */
  const unkept = new Map<string, Attempt[]>();
  const onTheWay = new Map<string, Promise<Reply>>();
  onForget((userKey) => unkept.delete(`${entry}:${userKey}`));
  const nameOfUser = () => `${entry}:${readUserKey() ?? ''}` as const;

  /** In a browser, another tab can have ordered since, or heard of an order. */
  async function recall(name: KeptName) {
    const attempts = unkept.get(name) ?? [];
    const isKnown = ({ key }: Attempt) => attempts.some((one) => one.key === key);
    return [...attempts, ...(await read(name)).filter((kept) => !isKnown(kept))];
  }

  let changed: Promise<unknown> = Promise.resolve();

  /** One change waits for the other, since two orders can be on their way. */
  function change(name: KeptName, update: (attempts: Attempt[]) => Attempt[]) {
    const changing = changed.then(async () => {
      const attempts = update(await recall(name));
      const open = attempts.filter(({ answered }) => !answered);
      const keeping = open.length
        ? keyValueStore.set(name, JSON.stringify(open))
        : keyValueStore.remove(name);
      const left = await keeping.then(
        () => attempts.filter(({ answered }) => answered),
        () => attempts,
      );
      unkept.set(name, left);
    });
    changed = changing;
    return changing;
  }

  const remember = (name: KeptName, attempt: Attempt) =>
    change(name, (attempts) => [...without(attempts, attempt.key), attempt]);

  async function send(name: KeptName, order: string, request: (key: string) => Promise<Reply>) {
    let attempt: Attempt = { order, key: createKey(), at: Date.now(), answered: false };
    await change(name, (attempts) => {
      const before = attempts.find((one) => one.order === order && attempt.at - one.at < REPEAT_MS);
      if (before) attempt = { ...attempt, key: before.key };
      // Whoever was asked about an order and sends another one has done with it, if it has ended.
      const open = attempts.filter((one) => isInDoubt(one) || onTheWay.has(wayOf(name, one.order)));
      return [...without(open, attempt.key), attempt];
    });
    try {
      const reply = await request(attempt.key);
      await change(name, (attempts) => without(attempts, attempt.key));
      void loadOrdersAnew(queryClient);
      return reply;
    } catch (error) {
      // Under this key the server has an order, but another one.
      if (isKeyUsed(error)) await remember(name, { ...attempt, order: '' });
      else await remember(name, { ...attempt, answered: !!answerOf(error) });
      // The customer will look there whether it has arrived.
      if (!answerOf(error)) void loadOrdersAnew(queryClient);
      throw error;
    }
  }

  return {
    /** Whether an order may have arrived without the customer knowing it. */
    async isInDoubt() {
      await changed;
      return (await recall(nameOfUser())).some(isInDoubt);
    },

    noteDoubt: () =>
      change(nameOfUser(), (attempts) => attempts.map((one) => ({ ...one, noticed: true }))),

    /**
     * The same order is sent under the same key until its outcome is known. While it is on its way,
     * whoever sends it again gets that outcome; any other order goes its own way.
     */
    send(order: string, request: (key: string) => Promise<Reply>) {
      const name = nameOfUser();
      const way = wayOf(name, order);
      const sending =
        onTheWay.get(way) ?? send(name, order, request).finally(() => onTheWay.delete(way));
      onTheWay.set(way, sending);
      return sending;
    },
  };
}

const wayOf = (name: KeptName, order: string) => `${name}:${order}`;

const isInDoubt = ({ answered, noticed }: Attempt) => !answered && !noticed;

const without = (attempts: Attempt[], key: string) => attempts.filter((one) => one.key !== key);

export const isKeyUsed = (error: unknown) =>
  valueAt(answerOf(error)?.data, 'code') === 'idempotency_key_reused';

async function read(name: KeptName) {
  try {
    const kept: unknown = JSON.parse((await keyValueStore.get(name)) ?? 'null');
    return readEach([kept].flat(), readAttempt);
  } catch {
    return [];
  }
}

const readAttempt = ({ order, key, at, answered, noticed }: ServerRecord): Attempt => ({
  order: String(order),
  key: String(key),
  at: Number(at),
  answered: !!answered,
  noticed: !!noticed,
});
