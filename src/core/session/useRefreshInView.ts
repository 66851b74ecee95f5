import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { onForeground } from '@/platform/appState';

import { useUserKey } from './userKey';

/** Asks again for what belongs to the signed-in user, each time that their screen comes into view. */
export function useRefreshInView(callback: () => void) {
  const userKey = useUserKey();
  const focused = useIsFocused();
  const refresh = useEffectEvent(callback);
  useEffect(() => {
    if (!userKey || !focused) return;
    refresh();
    return onForeground(() => refresh());
  }, [userKey, focused]);
}
