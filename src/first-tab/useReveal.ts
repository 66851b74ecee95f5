import { useEffect, useEffectEvent, useState } from 'react';

import { prefetchPicture } from '@/platform/prefetchPicture';

/** The pictures hold the page up for no longer than this, all of them together. */
const LONGEST_WAIT_MS = 2400;

/**
 * Whether a page shows, whole and not picture by picture: once its data is ready and the first
 * pictures are there. What comes later never hides it again.
 */
export function useReveal(ready: boolean, pictures: string[]) {
  const [revealed, setRevealed] = useState(false);
  useEffect(() => {
    if (!ready) return;
    const timer = setTimeout(setRevealed, LONGEST_WAIT_MS, true);
    return () => clearTimeout(timer);
  }, [ready]);

  const fetchPictures = useEffectEvent(() =>
    Promise.allSettled([...new Set(pictures)].map(prefetchPicture)),
  );
  const wanted = pictures.join(' ');
  const waits = ready && !revealed;
  useEffect(() => {
    if (!waits) return;
    // Rails that arrive meanwhile bring pictures of their own.
    let outdated = false;
    void fetchPictures().then(() => !outdated && setRevealed(true));
    return () => void (outdated = true);
  }, [waits, wanted]);

  return revealed || (ready && !pictures.length);
}
