import type { Sender } from '@/core/api/sender';
import type { Versions } from '@/core/forms/joinChanges';
import { joinOrAsk, type JoinOptions } from '@/core/forms/joinOrAsk';
import type { Id } from '@/core/records/serverRecord';

import type { Registration } from '../registration';
import { fetchBusiness } from '../registrationApi';

interface WholeForm<Values> extends JoinOptions<Values> {
  /** What the form holds, beside what the business is now. */
  versions: (now: Registration) => Versions<Values>;
  send: (by: Sender, values: Values) => Promise<unknown>;
}

/**
 * For `useChange`: a form that is sent whole, though others may have saved it since it was opened.
 * False when the user would rather go back to it.
 */
export const sendJoined =
  <Values extends object>(business: Id, { versions, send, ...options }: WholeForm<Values>) =>
  async (by: Sender) => {
    const values = await joinOrAsk(versions(await fetchBusiness(business)), options);
    return values ? send(by, values) : false;
  };

/**
 * What was opened, as it is now. Where it should be there and isn't, nothing may be sent: taken as it
 * was, it would bring back what others have changed.
 */
export function findStored<Row extends { id?: Id | null }>(rows: readonly Row[], id?: Id | null) {
  const found = rows.find((row) => row.id === id);
  if (!found) throw new Error('The business came without what is edited');
  return found;
}
