import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAuth } from './AuthProvider';
import { useUserKey } from './userKey';

/**
 * Opens sign-in when it turns out that nobody is signed in, as long as the user looks at this
 * screen: it stays mounted behind others, and must not pull anybody away from them. Gives whether
 * the user is a guest, for those who come back from sign-in as one.
 */
export function useSignInForGuests() {
  const { loading } = useAuth();
  const isGuest = !useUserKey() && !loading;
  const navigation = useNavigation();
  const openSignIn = useEffectEvent(() => {
    if (navigation.isFocused()) navigation.navigate('Auth');
  });
  useEffect(() => {
    if (isGuest) openSignIn();
  }, [isGuest]);
  return isGuest;
}
