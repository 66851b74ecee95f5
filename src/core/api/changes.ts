import type { Id } from '@/core/records/serverRecord';
import { readSessionToken } from '@/core/session/sessionToken';
import { watchHolder } from '@/core/session/watchHolder';
import { describeForm } from '@/platform/formFile';
import { within } from '@/platform/within';

import { answerOf } from './answerOf';
import { BackendError } from './BackendError';
import { deleteData, getData, patchData, postData, putData, type SendOptions } from './http';
import { isWebPage } from './isWebPage';

/** Asks whether a change has arrived. Gives what the server has of it; nothing when it isn't there. */
type Question = () => Promise<unknown>;

/**
 * What settles a change whose answer gets lost, since the server may have done it all the same.
 * - `sendAgain`: done twice, it's the same. So it is for a value that is set, and under a key by
 *   which the server knows what is repeated. With a question, which is asked when that settles
 *   nothing: no answer came again, or the server has something of the kind, from whenever.
 * - A question to the server alone, such as `findNew`.
 * - Why nobody has to know.
 */
export type IfLost = 'sendAgain' | { sendAgainThenAsk: Question } | Question | { because: string };

export interface ChangeOptions extends Omit<SendOptions, 'signal' | 'onStall'> {
  ifLost: IfLost;
  /** The status by which the server refuses what it has done before, and what nobody else does. */
  doneStatus?: number;
}

/**
 * Whoever has the phone when they want something changed. All that it takes is sent in their name,
 * and nothing more once they have signed out. `useServerChange` makes one of each tap.
 *
 * Each method gives the server's answer, which may be empty. When none comes, the server is asked
 * what became of the change. Rejects when it refuses, or when nobody knows: then the next try of the
 * same begins with the question, so that nothing is stored twice.
 */
export class Sender {
  readonly session = readSessionToken();
  readonly hasLeft = watchHolder();

  post = (path: string, body: unknown, options: ChangeOptions) =>
    change({ by: this, method: 'POST', path, body, ...options });

  put = (path: string, body?: unknown, options?: Partial<ChangeOptions>) =>
    change({ by: this, method: 'PUT', path, body, ifLost: 'sendAgain', ...options });

  patch = (path: string, body?: unknown, options?: Partial<ChangeOptions>) =>
    change({ by: this, method: 'PATCH', path, body, ifLost: 'sendAgain', ...options });

  /** What is gone already counts as deleted. */
  delete = (path: string, body?: unknown, options?: Partial<ChangeOptions>) =>
    change({ by: this, method: 'DELETE', path, body, ifLost: 'sendAgain', ...options }).catch(
      acceptGone,
    );

  /** A deletion that the server wants posted. */
  postDeletion = (path: string, body: unknown) =>
    this.post(path, body, { ifLost: 'sendAgain' }).catch(acceptGone);
}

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
  by: Sender;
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
  if (typeof ifLost === 'object' && 'because' in ifLost) return (await send(sent))?.data;
  if (typeof ifLost !== 'function') {
    return (await settle(sent, (isBroken) => repeat(sent, isBroken)))?.data;
  }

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
  // Somebody else could neither see it nor do it.
  const lookUpAsSame = async (isBroken: boolean) =>
    (await isStillHere(sent)) ? lookUp(isBroken) : undefined;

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
    throw noAnswer();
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
    const status = answerOf(error)?.status;
    if (status && status === sent.doneStatus) return { data: undefined };
    // A conflict can be with the first try or with something older, and a broken server doesn't know.
    if (isFinal(error) && status !== 409 && !(status && status >= 500)) throw error;
    const found = await askAfterRepeat(sent).catch((silence) => {
      if (status !== 409) throw silence;
    });
    if (found) return found;
    throw status === 409
      ? new RepeatRefused((error as Error).message, undefined, answerOf(error)!)
      : noAnswer();
  }
}

async function askAfterRepeat({ ifLost }: Change) {
  const question = typeof ifLost === 'object' && 'sendAgainThenAsk' in ifLost;
  return question ? ask(ifLost.sendAgainThenAsk) : undefined;
}

/**
 * The server has something of the kind and takes no second one. Whether that is what was sent before
 * or something older, nobody can tell.
 */
export class RepeatRefused extends BackendError {}

/** A public network that wants a sign-in first has answered: the backend has heard nothing. */
class WebPageError extends BackendError {}

const noAnswer = () => new BackendError('Network Error', 'ERR_NETWORK');

/** Whether a change that has failed can have been done all the same. */
export const mayHaveArrived = (error: unknown) => !isFinal(error);

const isFinal = (error: unknown) => !!answerOf(error) || error instanceof WebPageError;

async function send({
  by,
  method,
  path,
  body,
  ...options
}: Change & SendOptions): Promise<Outcome> {
  // Without an account, such as for a sign-in, nobody can have left it.
  const isAnonymous = options.auth === false || options.token;
  if (!isAnonymous && !(await isStillHere({ by }))) {
    throw new BackendError('Somebody else has the phone now', 'ERR_CANCELED');
  }
  const { data } = await SENDERS[method](path, body, { session: by.session, ...options });
  if (isWebPage(data)) {
    throw new WebPageError(`A web page came from ${path}`);
  }
  return { data };
}

const isStillHere = async ({ by }: Pick<Change, 'by'>) =>
  !by.hasLeft() && (await by.session) === (await readSessionToken());

const nameOf = ({ method, path, body }: Change) =>
  `${method} ${path} ${body instanceof FormData ? describeForm(body) : JSON.stringify(body)}`;
