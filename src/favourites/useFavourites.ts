import { useEffect } from 'react';

import { useUserKey } from '@/core/session/userKey';

import { useFollowingStore } from './useFollowingStore';

/** For screens with hearts, or with their number: asks what the user has saved when they open. */
export function useFavourites() {
  const userKey = useUserKey();
  const loadFollowing = useFollowingStore((store) => store.loadFollowing);
  useEffect(() => {
    if (userKey) void loadFollowing();
  }, [userKey, loadFollowing]);
}
