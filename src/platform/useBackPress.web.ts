import { useEffect, useEffectEvent } from 'react';

/** While active, the Escape key does this: a browser has no back button of a phone. */
export function useBackPress(active: boolean, callback: () => void) {
  const handle = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape') callback();
  });
  useEffect(() => {
    if (!active) return;
    document.addEventListener('keydown', handle);
    return () => document.removeEventListener('keydown', handle);
  }, [active]);
}
