import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';

import { SidesContext } from './BetweenSides';

/** The size of the area that the app is drawn in, and how far from the window's left it begins. */
export function useFrameSize() {
  const { width, height } = useWindowDimensions();
  const { left, right } = useContext(SidesContext);
  return { width: width - left - right, height, left };
}
