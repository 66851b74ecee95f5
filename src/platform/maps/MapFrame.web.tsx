import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';

import type { MapFrameProps } from './MapFrame';

export type { MapFrameHandle } from './MapFrame';

/** Where a map page messages to: the app, and nobody who puts the app into a frame. */
export const frameHost = window.location.origin;

/** The frame that a map page runs in. It is a stranger to the app: it has no origin of its own. */
export function MapFrame({ ref, page, label, onMessage }: MapFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    update: (changes) => frame.current?.contentWindow?.postMessage(JSON.stringify(changes), '*'),
  }));

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow) onMessage(String(data));
  });
  // In time for the page's first word, which nobody says again.
  useLayoutEffect(() => {
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  return (
    <iframe
      ref={frame}
      title={label}
      sandbox="allow-scripts"
      srcDoc={page}
      style={{ width: '100%', height: '100%', border: 0 }}
    />
  );
}
