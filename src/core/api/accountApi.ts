import { deleteChange } from './changes';

/** Deletes the signed-in user's account for good. The session ends with it. */
export const deleteAccount = () => deleteChange('/user/userinfo', undefined, { doneStatus: 401 });
