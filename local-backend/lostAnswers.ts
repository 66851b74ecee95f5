import { keep, type State } from './state';

interface Sent {
  method: string;
  path: string;
  body: object;
}

/** What was done without an answer. */
const unanswered = keep(() => new Set<string>());

export const rememberLost = (sent: Sent, state: State) => void unanswered(state).add(nameOf(sent));

/** Whether something is sent again, since its answer got lost. */
export const isSentAgain = (sent: Sent, state: State) => unanswered(state).delete(nameOf(sent));

const nameOf = ({ method, path, body }: Sent) => JSON.stringify([method, path, body]);
