import { deleteData } from './http';

/** Deletes the signed-in user's account for good. */
export const deleteAccount = () => deleteData('/user/userinfo');
