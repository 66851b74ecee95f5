import { readRecord, readWord, valueAt } from './values';

/** What the backend told the user when it refused a request; "" for any other failure. */
export const refusalMessage = (error: unknown) => readWord(valueAt(error, 'refusal.message'));

/** What it found wrong with a form, by the names of its fields. */
export const refusedFields = (error: unknown): Record<string, string> =>
  Object.fromEntries(
    Object.entries(readRecord(valueAt(error, 'refusal.errors'))).map(([field, reasons]) => [
      field,
      readWord(...[reasons].flat()),
    ]),
  );
