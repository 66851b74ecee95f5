import { Image } from 'react-native';

import type { PictureProps } from './Picture';

/** The browser keeps the pictures that it fetched, so its own image serves. */
export function Picture({ source, style, fit = 'cover', label, onError }: PictureProps) {
  return (
    <Image
      source={{ uri: String(source) }}
      style={style}
      resizeMode={fit}
      accessible={!!label}
      accessibilityLabel={label}
      onError={onError}
    />
  );
}
