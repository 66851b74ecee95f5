let changedAt = -Infinity;

/** A dialog or a sheet covers the screen, or has just gone from it. */
export function noteCover() {
  changedAt = Date.now();
}

/** For how many milliseconds the screen has been as covered, or as free, as it is. */
export const coverAge = () => Date.now() - changedAt;
