import { useEffect, useEffectEvent, useState } from 'react';

import { prefetchPicture } from '@/platform/prefetchPicture';

/** The pictures hold the page up for no longer than this, all of them together. */
const LONGEST_WAIT_MS = 2400;

/**
 * Whether a page shows, whole and not picture by picture: once its data is ready and the first
 * pictures are there. What comes later never hides it again. A page that has no pictures yet shows
 * at once, or gives them some time to come.
 */
export function useReveal(ready: boolean, pictures: string[], timeToComeMs = 0) {
  const [revealed, setRevealed] = useState(false);
  const longest = pictures.length ? LONGEST_WAIT_MS : timeToComeMs;
  useEffect(() => {
    if (!ready) return;
    const timer = setTimeout(setRevealed, longest, true);
    return () => clearTimeout(timer);
  }, [ready, longest]);

  const fetchPictures = useEffectEvent(() =>
    Promise.allSettled([...new Set(pictures)].map(prefetchPicture)),
  );
  const wanted = pictures.join(' ');
  const waits = ready && !revealed && !!wanted;
  useEffect(() => {
    if (!waits) return;
    // Rails that arrive meanwhile bring pictures of their own.
    let outdated = false;
    void fetchPictures().then(() => !outdated && setRevealed(true));
    return () => void (outdated = true);
  }, [waits, wanted]);

  return revealed || (ready && !longest);
}
