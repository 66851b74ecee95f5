import type { Id } from '@/core/records/serverRecord';
import { describeForm } from '@/platform/formFile';
import { within } from '@/platform/within';

import { answerOf } from './answerOf';
import { BackendError } from './BackendError';
import { deleteData, patchData, postData, putData, type SendOptions } from './http';
import { isWebPage } from './isWebPage';

/** Asks whether something new has arrived. Gives what the server has of it; nothing when it isn't there. */
type Question = () => Promise<unknown>;

/**
 * What settles a change whose answer gets lost, since the server may have done it all the same.
 * - `sendAgain`: for a value that is set whole. Done twice, it's the same.
 * - A question to the server, such as `findNew`: for something new, which goes out once for each press.
 * - Why nobody has to know.
 */
export type IfLost = 'sendAgain' | Question | { because: string };

export interface ChangeOptions extends Omit<SendOptions, 'signal'> {
  ifLost: IfLost;
  /** To a repeat, the server says by this status that it has done the change before. */
  doneStatus?: number;
  /** Whether an answer has in it what a success must have, such as the id of something new. */
  holds?: (data: unknown) => boolean;
}

interface Change extends ChangeOptions {
  by: { hasLeft: () => boolean };
  method: keyof typeof SENDERS;
  path: string;
  body: unknown;
}

const SENDERS = { POST: postData, PUT: putData, PATCH: patchData, DELETE: deleteData };

/** How long a change waits for its answer when there is another way to settle it. */
const ANSWER_MS = 20000;
/** How long that may take. */
const SECOND_MS = 10000;

/** Sends a change, and settles it once more when its answer doesn't. */
export async function change(sent: Change): Promise<unknown> {
  const { ifLost } = sent;
  if (typeof ifLost === 'function') return create(sent, ifLost);
  if (ifLost !== 'sendAgain') return send(sent);
  try {
    return await send({ timeout: ANSWER_MS, ...sent });
  } catch (error) {
    if (answerOf(error)) throw error;
    return repeat(sent, error);
  }
}

/** With these, a server refuses what was sent. Anything else it can say because it has it already. */
const REFUSALS = [400, 413, 422];

async function repeat(sent: Change, error: unknown) {
  const isBroken = error instanceof BackendError && error.code === 'ERR_NETWORK';
  // A line that is too slow for a file would carry it no sooner the second time.
  if (sent.body instanceof FormData && !isBroken) throw error;
  try {
    return await send({ timeout: SECOND_MS, ...sent });
  } catch (second) {
    const status = answerOf(second)?.status;
    if (status && status === sent.doneStatus) return undefined;
    const isRefused = REFUSALS.includes(status!) || (sent.auth === false && status === 401);
    throw isRefused ? second : error;
  }
}

/** Later, the same is meant as something new. */
const DOUBT_MS = 30 * 60000;

/** The new things that nobody knows the outcome of. Their questions know what was there before them. */
const inDoubt = new Map<string, { question: Question; by: Change['by']; at: number }>();

async function create(sent: Change, ifLost: Question) {
  forgetOldDoubts();
  const name = nameOf(sent);
  const doubt = inDoubt.get(name);
  const question = doubt?.question ?? ifLost;
  const found = doubt && (await look(question));
  if (found !== undefined) {
    inDoubt.delete(name);
    return found;
  }
  inDoubt.set(name, { question, by: sent.by, at: Date.now() });
  try {
    const data = await send({ timeout: ANSWER_MS, ...sent });
    inDoubt.delete(name);
    return data;
  } catch (error) {
    const isOpen = !answerOf(error);
    const found = isOpen && isStillHere(sent) ? await look(question, error) : undefined;
    if (!isOpen || found !== undefined) inDoubt.delete(name);
    if (found === undefined) throw error;
    return found;
  }
}

/** Only an answer says something. Without one, the change is as open as before. */
async function look(question: Question, error: unknown = new BackendError('No answer to a look')) {
  try {
    return await within(SECOND_MS, question());
  } catch {
    throw error;
  }
}

/** Their names hold all that was sent, which can be a password. */
function forgetOldDoubts() {
  for (const [name, { by, at }] of inDoubt) {
    if (by.hasLeft() || Date.now() - at >= DOUBT_MS) inDoubt.delete(name);
  }
}

/** Asks for the record that is in a list now, and wasn't there when the change was sent. */
export const findNew =
  <Row extends { id?: Id | null }>(
    load: () => Promise<readonly Row[]>,
    before: readonly { id?: Id | null }[],
    isIt: (row: Row) => boolean = () => true,
  ): Question =>
  async () => {
    const known = new Set(before.map(({ id }) => String(id)));
    return (await load()).find((row) => !known.has(String(row.id)) && isIt(row));
  };

async function send(sent: Change) {
  const { method, path, body, holds, timeout, ...options } = sent;
  if (!isStillHere(sent)) {
    throw new BackendError('Somebody else has the phone now', 'ERR_CANCELED');
  }
  const { data } = await SENDERS[method](path, body, {
    // A file has as long as it moves.
    timeout: body instanceof FormData ? undefined : timeout,
    ...options,
  });
  if (isWebPage(data) || holds?.(data) === false) {
    throw new BackendError(`The answer from ${path} lacks what was asked for`);
  }
  return data;
}

/** Without an account, such as for a sign-in, nobody can have left it. */
const isStillHere = ({ by, auth, token }: Change) => auth === false || !!token || !by.hasLeft();

const nameOf = ({ method, path, body }: Change) =>
  `${method} ${path} ${body instanceof FormData ? describeForm(body) : JSON.stringify(body)}`;
