import type { SyntheticEvent } from 'react';

import type { FadingPictureProps } from './FadingPicture';

/**
 * The browser's own element: a long list draws many of them, and it costs the least. It appears at
 * once, since each picture that fades is a layer of its own for as long.
 */
export function FadingPicture({ source, fit, radius, onLoad, onError }: FadingPictureProps) {
  function show({ currentTarget: picture }: SyntheticEvent<HTMLImageElement>) {
    picture.style.visibility = 'visible';
    onLoad?.({ source: { width: picture.naturalWidth, height: picture.naturalHeight } });
  }
  return (
    <img
      key={source}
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
        visibility: 'hidden',
      }}
    />
  );
}
