import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

export interface PictureProps {
  /** A packaged file, or a web address. */
  source: number | string;
  style?: StyleProp<ImageStyle>;
  fit?: 'cover' | 'contain';
  /** For screen readers; without it the picture counts as decoration. */
  label?: string;
  /** Such as a passport: the device keeps no copy. It keeps none of its own files either. */
  isPrivate?: boolean;
  onError?: () => void;
}

/** A picture, kept in memory and on the device once it was fetched. */
export function Picture({
  source,
  style,
  fit = 'cover',
  label,
  isPrivate = String(source).startsWith('file:'),
  onError,
}: PictureProps) {
  return (
    <Image
      source={source}
      cachePolicy={isPrivate ? 'memory' : 'memory-disk'}
      style={style}
      contentFit={fit}
      accessible={!!label}
      accessibilityLabel={label}
      onError={onError}
    />
  );
}
