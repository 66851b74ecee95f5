import { useWindowDimensions } from 'react-native';

/** A wide browser window shows the app at a phone's width; public/index.html sets the same limit. */
const PHONE_WIDTH = 480;

/** The size of the area that the app is drawn in, and how far from the window's left it begins. */
export function useFrameSize() {
  const { width: room, height } = useWindowDimensions();
  const width = Math.min(room, PHONE_WIDTH);
  return { width, height, left: (room - width) / 2 };
}
