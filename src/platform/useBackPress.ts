import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While active, the phone's back button does this instead of leaving the screen. */
export function useBackPress(active: boolean, callback: () => void) {
  const handle = useEffectEvent(callback);
  useEffect(() => {
    if (!active) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      handle();
      return true;
    });
    return () => subscription.remove();
  }, [active]);
}
