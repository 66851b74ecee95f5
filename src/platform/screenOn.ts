import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useState } from 'react';

import { onForeground } from './appState';

const letGo = () => deactivateKeepAwake().catch(() => undefined);

/**
 * Keeps the screen on while its component is there, and tells whether the device does. On a phone
 * whose screen goes dark, nothing of the app goes on.
 */
export function useScreenOn() {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    let isWanted = true;
    async function keepOn() {
      await letGo();
      const isKept = await activateKeepAwakeAsync().then(
        () => true,
        () => false,
      );
      if (isWanted) setOn(isKept);
      else await letGo();
    }
    void keepOn();
    // A browser lets the screen go dark again after another tab was in front.
    const stopListening = onForeground(() => void keepOn());
    return () => {
      isWanted = false;
      stopListening();
      void letGo();
    };
  }, []);
  return isOn;
}
