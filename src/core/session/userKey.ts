import { useState } from 'react';

import { useAuth } from './AuthProvider';
import { getUserKey } from './sessionCheck';

/** The key of the signed-in user. It belongs into the key of each query about them. */
export const useUserKey = () => getUserKey(useAuth().user);

/**
 * The key for what somebody has filled in. It goes with their session, but stays when it turns out
 * whose session that is: on a bad line, they can have written a lot by then.
 */
export function useHolderKey() {
  const userKey = useUserKey();
  const [holder, setHolder] = useState({ userKey, count: 0 });
  if (holder.userKey === userKey) return holder.count;
  const count = holder.count + (holder.userKey ? 1 : 0);
  setHolder({ userKey, count });
  return count;
}
