import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

export interface PictureProps {
  /** A packaged file, or a web address. */
  source: number | string;
  style?: StyleProp<ImageStyle>;
  fit?: 'cover' | 'contain';
  /** For screen readers; without it the picture counts as decoration. */
  label?: string;
  onError?: () => void;
}

/** A picture, kept in memory and on the device once it was fetched. */
export function Picture({ source, style, fit = 'cover', label, onError }: PictureProps) {
  return (
    <Image
      source={source}
      cachePolicy="memory-disk"
      style={style}
      contentFit={fit}
      accessible={!!label}
      accessibilityLabel={label}
      onError={onError}
    />
  );
}
