import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** The time, told anew at each interval while the screen is in front. */
export function useNow(interval: number) {
  const [now, setNow] = useState(Date.now);
  const focused = useIsFocused();
  useEffect(() => {
    if (!focused) return;
    const tick = () => setNow(Date.now());
    tick();
    const timer = setInterval(tick, interval);
    return () => clearInterval(timer);
  }, [focused, interval]);
  return now;
}
