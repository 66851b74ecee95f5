import { deleteChange, postChange } from './changes';

/** Deletes the signed-in user's account for good. The session ends with it. */
export const deleteAccount = () => deleteChange('/user/userinfo', undefined, { doneStatus: 401 });

/** Ends a session on the server, whose token opens nothing from then on. */
export const endSession = (token: string) =>
  postChange('/user/logout', {}, { token, ifLost: 'sendAgain', doneStatus: 401 });
