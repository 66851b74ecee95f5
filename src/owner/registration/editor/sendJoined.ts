import type { Versions } from '@/core/forms/joinChanges';
import { joinOrAsk, type JoinOptions } from '@/core/forms/joinOrAsk';
import type { Id } from '@/core/records/serverRecord';

import type { Registration } from '../registration';
import { fetchBusiness } from '../registrationApi';

interface WholeForm<Values> extends JoinOptions<Values> {
  /** What the form holds, beside what the business is now. */
  versions: (now: Registration) => Versions<Values>;
  send: (values: Values) => Promise<unknown>;
}

/**
 * For `useChange`: a form that is sent whole, though others may have saved it since it was opened.
 * False when the user would rather go back to it.
 */
export const sendJoined =
  <Values extends object>(business: Id, { versions, send, ...options }: WholeForm<Values>) =>
  async () => {
    const values = await joinOrAsk(versions(await fetchBusiness(business)), options);
    return values ? send(values) : false;
  };
