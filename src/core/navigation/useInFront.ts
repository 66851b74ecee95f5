import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { onAppState } from '@/platform/appState';

/** Whether the user can see this screen. What moves by itself rests while they can't. */
export function useInFront() {
  const [foreground, setForeground] = useState(true);
  useEffect(() => onAppState(setForeground), []);
  return useIsFocused() && foreground;
}
