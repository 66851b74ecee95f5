import { answerOf } from './answerOf';

/**
 * Whether the backend itself takes a session no more. What stands before it, such as a guard against
 * attacks, says the same by a web page, and to everybody.
 */
export const refusesSession = (error: unknown) => [401, 403].includes(answerOf(error)?.status ?? 0);
