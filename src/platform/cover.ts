/** Nobody sees something new and taps on it in less time. */
const REACTION_MS = 250;

let changedAt = -Infinity;

/** A dialog or a sheet covers the screen, or has just gone from it; or what stands there has moved. */
export function noteCover() {
  // A slow phone takes longer than that to draw it, and hears of a tap only afterwards.
  changedAt = Infinity;
  setTimeout(() => (changedAt = Date.now()));
}

/** Whether a tap may still be meant for what was to be seen before. */
export const isCoverNew = () => Date.now() - changedAt < REACTION_MS;
