import { watchHolder } from '@/core/session/holder';

import { answerOf } from './answerOf';
import { change, type ChangeOptions } from './changes';

/**
 * Whoever has the phone when they want something changed. All that it takes is sent in their name,
 * and nothing more once they have signed out. `useServerChange` makes one of each tap.
 *
 * Each method gives the server's answer, which may be empty. It rejects when the server refuses, or
 * when nobody knows what became of the change; `answerOf` tells which.
 */
export class Sender {
  readonly hasLeft = watchHolder();

  post = (path: string, body: unknown, options: ChangeOptions) =>
    change({ by: this, method: 'POST', path, body, ...options });

  put = (path: string, body?: unknown, options?: Partial<ChangeOptions>) =>
    change({ by: this, method: 'PUT', path, body, ifLost: 'sendAgain', ...options });

  patch = (path: string, body?: unknown, options?: Partial<ChangeOptions>) =>
    change({ by: this, method: 'PATCH', path, body, ifLost: 'sendAgain', ...options });

  /** What is gone already counts as deleted. */
  delete = (path: string, body?: unknown, options?: Partial<ChangeOptions>) =>
    change({ by: this, method: 'DELETE', path, body, ...DELETION, ...options }).catch(acceptGone);

  /** A deletion that the server wants posted. */
  postDeletion = (path: string, body: unknown) => this.post(path, body, DELETION).catch(acceptGone);
}

const DELETION = { ifLost: 'sendAgain', doneStatus: 404 } as const;

function acceptGone(error: unknown) {
  if (answerOf(error)?.status !== 404) throw error;
}
