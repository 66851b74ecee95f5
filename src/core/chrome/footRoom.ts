import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { create } from 'zustand';

/** How high the things reach that float over the foot of the screen in front. */
const useHeights = create<Record<symbol, number>>(() => ({}));

/** Keeps toasts above something that floats over the foot of a screen, as high as it reaches. */
export function useToastsAbove(height: number) {
  const isInFront = useIsFocused();
  const [own] = useState(() => Symbol());
  useEffect(() => {
    if (!isInFront || !height) return;
    useHeights.setState({ [own]: height });
    return () => useHeights.setState({ [own]: 0 });
  }, [isInFront, height, own]);
}

export const useFootRoom = () =>
  useHeights((heights) =>
    Math.max(0, ...Object.getOwnPropertySymbols(heights).map((own) => heights[own]!)),
  );
