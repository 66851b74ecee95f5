import { useEffect, useRef } from 'react';

import type { VideoProps } from './Video';

/** A video that plays once, over the whole of its parent. */
export function Video({ source, stopped, fit = 'cover', sound = false, onEnd }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (stopped) video.current?.pause();
    // A browser can refuse to play before the page was touched.
    else video.current?.play().catch(() => undefined);
  }, [stopped]);

  return (
    <video
      ref={video}
      src={String(source)}
      muted={!sound}
      playsInline
      onEnded={onEnd}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: fit }}
    />
  );
}
