import { readWord, valueAt } from './records';

/** What the backend told the user when it refused a request; "" for any other failure. */
export const refusalMessage = (error: unknown) => readWord(valueAt(error, 'refusal.message'));
