import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/** Whether the screen that something stands on is in front. What stands on none always is. */
export function useOwnScreenInFront() {
  const navigation = useContext(NavigationContext);

  function subscribe(onChange: () => void) {
    const stops = [
      navigation?.addListener('focus', onChange),
      navigation?.addListener('blur', onChange),
    ];
    return () => stops.forEach((stop) => stop?.());
  }
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
