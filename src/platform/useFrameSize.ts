import { useWindowDimensions } from 'react-native';

/** The size of the area that the app is drawn in. */
export function useFrameSize() {
  const { width, height } = useWindowDimensions();
  return { width, height };
}
