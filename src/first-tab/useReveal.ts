import { useEffect, useEffectEvent, useState } from 'react';

import { prefetchPicture } from '@/platform/prefetchPicture';

/** No picture holds the page up for longer than this. */
const LONGEST_WAIT_MS = 2400;

/**
 * Whether a page shows, whole and not picture by picture: once its data is ready and the first
 * pictures are there. What comes later never hides it again.
 */
export function useReveal(ready: boolean, pictures: string[]) {
  const [revealed, setRevealed] = useState(false);
  const fetchPictures = useEffectEvent(() =>
    Promise.allSettled([...new Set(pictures)].map(prefetchPicture)),
  );

  useEffect(() => {
    if (!ready) return;
    const reveal = () => setRevealed(true);
    const timer = setTimeout(reveal, LONGEST_WAIT_MS);
    void fetchPictures().then(reveal);
    return () => clearTimeout(timer);
  }, [ready]);

  return revealed || (ready && !pictures.length);
}
