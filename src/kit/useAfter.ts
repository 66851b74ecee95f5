import { useEffect, useState } from 'react';

/** Becomes true after a while. What is heavy waits, so that what opens with it moves smoothly. */
export function useAfter(ms: number) {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), ms);
    return () => clearTimeout(timer);
  }, [ms]);
  return isOver;
}
