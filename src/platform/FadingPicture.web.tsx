import { useLayoutEffect, useRef } from 'react';

import type { FadingPictureProps } from './FadingPicture';

/**
 * The browser's own element: a long list draws many of them, and it costs the least. It appears at
 * once, since each picture that fades is a layer of its own for as long.
 */
export function FadingPicture({ source, fit, radius, onLoad, onError }: FadingPictureProps) {
  const picture = useRef<HTMLImageElement>(null);
  // The same element takes the next picture; until that is there, nobody may see the last one.
  useLayoutEffect(() => {
    picture.current!.style.visibility = 'hidden';
  }, [source]);

  function show() {
    const { style, naturalWidth, naturalHeight } = picture.current!;
    style.visibility = 'visible';
    onLoad?.({ source: { width: naturalWidth, height: naturalHeight } });
  }
  return (
    <img
      ref={picture}
      src={source}
      alt=""
      draggable={false}
      decoding="async"
      onLoad={show}
      onError={onError}
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: fit,
        borderRadius: radius,
      }}
    />
  );
}
