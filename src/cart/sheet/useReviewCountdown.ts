import { useEffect, useEffectEvent, useState } from 'react';

export const REVIEW_SECONDS = 10;

/**
 * The seconds until a reviewed order is sent by itself. For a component of its own, since it is
 * drawn again at each of them. Each review mounts it anew.
 */
export function useReviewCountdown(running: boolean, onEnd: () => void) {
  const [seconds, setSeconds] = useState(REVIEW_SECONDS);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!running) return;
    let left = REVIEW_SECONDS;
    const timer = setInterval(() => {
      left -= 1;
      setSeconds(left);
      if (left > 0) return;
      clearInterval(timer);
      end();
    }, 1000);
    return () => clearInterval(timer);
  }, [running]);
  return seconds;
}
