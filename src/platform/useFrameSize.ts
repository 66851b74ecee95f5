import { useWindowDimensions } from 'react-native';

/** The size of the area that the app is drawn in, and how far from the window's left it begins. */
export function useFrameSize() {
  const { width, height } = useWindowDimensions();
  return { width, height, left: 0 };
}
