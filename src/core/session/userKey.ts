import { useAuth } from './AuthProvider';
import { getUserKey } from './sessionCheck';
import { useUserStore } from './useUserStore';

/** The key of the signed-in user. It belongs into the key of each query about them. */
export const useUserKey = () => getUserKey(useAuth().user);

/** Tells later whether somebody else is signed in, who shall hear nothing of what was asked now. */
export function watchUser() {
  const read = () => getUserKey(useUserStore.getState().user);
  const user = read();
  return () => !!read() && read() !== user;
}
