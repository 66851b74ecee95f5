import type { Id } from '@/core/records/serverRecord';
import { readSessionToken } from '@/core/session/sessionToken';
import { describeForm } from '@/platform/formFile';
import { within } from '@/platform/within';

import { answerOf } from './answerOf';
import { BackendError } from './BackendError';
import { deleteData, getData, patchData, postData, putData, type SendOptions } from './http';

/** Asks whether a change has arrived. Gives what the server has of it; nothing when it isn't there. */
type Question = () => Promise<unknown>;

/**
 * What settles a change whose answer gets lost, since the server may have done it all the same.
 * - `sendAgain`: done twice, it's the same. So it is for a value that is set, and under a key by
 *   which the server knows what is repeated.
 * - A question to the server, such as `findNew`.
 * - Why nobody has to know.
 */
export type IfLost = 'sendAgain' | Question | { because: string };

export interface ChangeOptions extends Omit<SendOptions, 'signal' | 'onStall'> {
  ifLost: IfLost;
  /** The status by which the server refuses what it has done before. */
  doneStatus?: number;
}

/**
 * Changes something, and gives the server's answer, which may be empty. When none comes, the server
 * is asked what became of it. Rejects when it refuses, or when nobody knows: then the next try of
 * the same begins with the question, so that nothing is stored twice.
 */
export const postChange = (path: string, body: unknown, options: ChangeOptions) =>
  change({ method: 'POST', path, body, ...options });

export const putChange = (path: string, body?: unknown, options?: Partial<ChangeOptions>) =>
  change({ method: 'PUT', path, body, ifLost: 'sendAgain', ...options });

export const patchChange = (path: string, body?: unknown, options?: Partial<ChangeOptions>) =>
  change({ method: 'PATCH', path, body, ifLost: 'sendAgain', ...options });

/** What is gone already counts as deleted. */
export const deleteChange = (path: string, body?: unknown, options?: Partial<ChangeOptions>) =>
  change({ method: 'DELETE', path, body, ifLost: 'sendAgain', ...options }).catch(acceptGone);

/** A deletion that the server wants posted. */
export const postDeletion = (path: string, body: unknown) =>
  postChange(path, body, { ifLost: 'sendAgain' }).catch(acceptGone);

function acceptGone(error: unknown) {
  if (answerOf(error)?.status !== 404) throw error;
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

const SENDERS = { POST: postData, PUT: putData, PATCH: patchData, DELETE: deleteData };

interface Change extends ChangeOptions {
  method: keyof typeof SENDERS;
  path: string;
  body: unknown;
}

/** What became of a change. There is none as long as the server doesn't have it. */
type Outcome = { data: unknown } | undefined;

/** The longest wait for what settles a change. */
const QUESTION_MS = 10000;

/** Later, the same is meant as something new. */
const DOUBT_MS = 30 * 60000;

/** The changes that nobody knows the outcome of. Their questions know what was there before them. */
const inDoubt = new Map<string, { question: Question; at: number }>();

async function change(sent: Change): Promise<unknown> {
  const { ifLost } = sent;
  if (ifLost === 'sendAgain')
    return (await settle(sent, (isBroken) => repeat(sent, isBroken)))?.data;
  if (typeof ifLost === 'object') return (await send(sent))?.data;

  const name = nameOf(sent);
  forgetOldDoubts();
  const doubt = inDoubt.get(name);
  const question = doubt?.question ?? ifLost;
  try {
    const found = doubt && (await ask(question));
    inDoubt.set(name, { question, at: Date.now() });
    const outcome = found ?? (await settle(sent, () => ask(question)));
    inDoubt.delete(name);
    return outcome?.data;
  } catch (error) {
    if (isFinal(error)) inDoubt.delete(name);
    throw error;
  }
}

/** Their names hold all that was sent, which can be a password. */
function forgetOldDoubts() {
  for (const [name, { at }] of inDoubt) if (Date.now() - at >= DOUBT_MS) inDoubt.delete(name);
}

/** Sends a change, and looks for its outcome elsewhere when no answer comes. */
async function settle(sent: Change, lookUp: (isBroken: boolean) => Promise<Outcome>) {
  const session = await readSessionToken();
  // Somebody else could neither see it nor do it.
  const lookUpAsSame = async (isBroken: boolean) =>
    (await readSessionToken()) === session ? lookUp(isBroken) : undefined;

  const cancellation = new AbortController();
  let onStall = () => {};
  const stalled = new Promise<undefined>((resolve) => (onStall = () => resolve(undefined)));
  const answer = send({ ...sent, onStall, signal: cancellation.signal });
  async function lookAfterBreak(error: unknown) {
    const found = isFinal(error) ? undefined : await lookUpAsSame(true);
    if (!found) throw error;
    return found;
  }
  const early = await Promise.race([answer, stalled]).catch(lookAfterBreak);
  if (early) return early;

  // The answer may still come. Until it does or its connection breaks, one look is enough.
  const elsewhere = lookUpAsSame(false).then((found) => found ?? answer.catch(lookAfterBreak));
  const patient = answer.catch((error) => {
    if (isFinal(error)) throw error;
    return elsewhere;
  });
  return Promise.race([patient, elsewhere]).finally(() => cancellation.abort());
}

async function ask(question: Question): Promise<Outcome> {
  try {
    const data = await within(QUESTION_MS, question());
    return data === undefined ? undefined : { data };
  } catch (error) {
    // Whoever may not see it, or is told that there is nothing, hasn't stored it.
    if (error instanceof BackendError && error.refusal) return undefined;
    throw new BackendError('Network Error', 'ERR_NETWORK');
  }
}

async function repeat(sent: Change, isBroken: boolean): Promise<Outcome> {
  const isForm = sent.body instanceof FormData;
  if (!isBroken && (isForm || sent.headers?.['Idempotency-Key'])) {
    // A second upload would slow down the first, and two orders of one key could meet. As long as the
    // line is alive, the first may arrive.
    await getData('/settings', undefined, { auth: false, timeout: QUESTION_MS });
    return undefined;
  }
  try {
    const { timeout = isForm ? undefined : QUESTION_MS } = sent;
    return await send({ ...sent, timeout });
  } catch (error) {
    if (!sent.doneStatus || answerOf(error)?.status !== sent.doneStatus) throw error;
    return { data: undefined };
  }
}

/** A public network that wants a sign-in first has answered: the backend has heard nothing. */
class WebPageError extends BackendError {}

const isFinal = (error: unknown) => !!answerOf(error) || error instanceof WebPageError;

async function send({ method, path, body, ...options }: Change & SendOptions): Promise<Outcome> {
  const { data } = await SENDERS[method](path, body, options);
  if (typeof data === 'string' && data.trimStart().startsWith('<')) {
    throw new WebPageError(`A web page came from ${path}`);
  }
  return { data };
}

const nameOf = ({ method, path, body }: Change) =>
  `${method} ${path} ${body instanceof FormData ? describeForm(body) : JSON.stringify(body)}`;
