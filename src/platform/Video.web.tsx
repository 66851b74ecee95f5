import { useEffect, useRef } from 'react';

interface Props {
  source: string | number;
  stopped: boolean;
  onEnd: () => void;
}

/** A packaged video that plays once, silently, and covers its parent. */
export function Video({ source, stopped, onEnd }: Props) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (stopped) video.current?.pause();
  }, [stopped]);

  return (
    <video
      ref={video}
      src={String(source)}
      autoPlay
      muted
      playsInline
      onEnded={onEnd}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
