import { create } from 'zustand';

/** How long a page stands still before it counts as resting. */
const REST_MS = 200;

const usePageMotion = create(() => ({ moving: false }));

let timer: ReturnType<typeof setTimeout> | undefined;

/** For the `onScroll` of a page. What moves by itself would cost the scrolling frames. */
export function notePageMotion() {
  if (!usePageMotion.getState().moving) usePageMotion.setState({ moving: true });
  clearTimeout(timer);
  timer = setTimeout(() => usePageMotion.setState({ moving: false }), REST_MS);
}

export const usePageMoves = () => usePageMotion(({ moving }) => moving);
