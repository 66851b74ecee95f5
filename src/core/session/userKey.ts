import { useAuth } from './AuthProvider';
import { getUserKey } from './sessionCheck';

/** The key of the signed-in user. It belongs into the key of each query about them. */
export const useUserKey = () => getUserKey(useAuth().user);
