/** Nobody sees something new and taps on it in less time. */
const REACTION_MS = 250;

let changedAt = -Infinity;

/** A dialog or a sheet covers the screen, or has just gone from it; or what stands there has moved. */
export function noteCover() {
  changedAt = Date.now();
}

/** Whether a tap may still be meant for what was to be seen before. */
export const isCoverNew = () => Date.now() - changedAt < REACTION_MS;
