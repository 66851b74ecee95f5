/** A browser tells what is covered only after the first drawing; nearly always it is nothing. */
export const windowMetrics = {
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
  frame: { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight },
};
