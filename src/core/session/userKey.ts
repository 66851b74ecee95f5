import { useAuth } from './AuthProvider';
import type { SessionUser } from './sessionCheck';

/** What tells one user from another; null for nobody. Records of older accounts lack an `id`. */
export function getUserKey(user: SessionUser | null) {
  const key =
    user &&
    (user.id || user.user_id || user.userinfo?.id || user.data?.id || user.phone || user.mobile);
  return key ? String(key) : null;
}

/** The key of the signed-in user. It belongs into the key of each query about them. */
export const useUserKey = () => getUserKey(useAuth().user);
