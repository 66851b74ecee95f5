import { useWindowDimensions } from 'react-native';

/** A wide browser window shows the app at a phone's width; public/index.html sets the same limit. */
const PHONE_WIDTH = 480;

/** The size of the area that the app is drawn in. */
export function useFrameSize() {
  const { width, height } = useWindowDimensions();
  return { width: Math.min(width, PHONE_WIDTH), height };
}
