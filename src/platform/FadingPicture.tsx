import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

export interface FadingPictureProps {
  /** A web address. The picture of another address is a new one. */
  source: string;
  fit: 'cover' | 'contain';
  /** How long it takes to appear once it is there, in milliseconds. */
  fade: number;
  /** Of its corners. To cut them off around it would cost more at each frame of a moving list. */
  radius?: number;
  /** Told with its own width and height. */
  onLoad?: (event: { source: { width: number; height: number } }) => void;
  onError?: () => void;
}

/** A picture that fills its place, and can't be seen before it is there as a whole. */
export const FadingPicture = ({
  source,
  fit,
  fade,
  radius,
  onLoad,
  onError,
}: FadingPictureProps) => (
  <Image
    key={source}
    source={source}
    recyclingKey={source}
    cachePolicy="memory-disk"
    contentFit={fit}
    transition={fade}
    accessible={false}
    onLoad={onLoad}
    onError={onError}
    style={[StyleSheet.absoluteFill, { borderRadius: radius }]}
  />
);
