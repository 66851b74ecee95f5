import type { ReceivedReply } from './transport';

interface LastAnswer {
  /** By which the server knows it again. */
  etag?: string;
  /** Kept where the server has no such mark, and sends everything each time. */
  text?: string;
  data: unknown;
}

/** For so long; whatever is polled comes by sooner. */
const KEPT_MS = 5 * 60000;
/** The most that are kept, since each can be a long list. */
const KEPT = 30;

/** The oldest first. A question holds all that its answer depends on. */
const answers = new Map<string, LastAnswer & { at: number }>();

export const findLastAnswer = (question: string): LastAnswer | undefined => answers.get(question);

/** Reads the data of a reply. As long as nothing has changed it is the same as last time, unread. */
export function readAnswer(question: string, reply: ReceivedReply, last?: LastAnswer) {
  const { status, headers, text } = reply;
  const isSame = !!last && (status === 304 || text === last.text);
  const answer = isSame
    ? last
    : { data: parse(text), ...(headers.etag ? { etag: headers.etag } : { text }) };
  if (isSame || status === 200) keep(question, answer);
  return answer.data;
}

function keep(question: string, answer: LastAnswer) {
  const now = Date.now();
  answers.delete(question);
  answers.set(question, { ...answer, at: now });
  for (const [oldest, { at }] of answers) {
    if (answers.size <= KEPT && now - at < KEPT_MS) return;
    answers.delete(oldest);
  }
}

/** What isn't JSON stays text. */
export function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
