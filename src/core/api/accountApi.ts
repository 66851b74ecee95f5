import { Sender } from './sender';

/** Deletes the signed-in user's account for good. The session ends with it. */
export const deleteAccount = (by: Sender) =>
  by.delete('/user/userinfo', undefined, { doneStatus: 401 });

/** Ends a session on the server, whose token opens nothing from then on. */
export const endSession = (token: string) =>
  new Sender().post('/user/logout', {}, { token, ifLost: 'sendAgain', doneStatus: 401 });
