/** Waits for a promise, but no longer than until the signal is given; then it gives null. */
export function unlessAborted<T>(signal: AbortSignal, promise: Promise<T>) {
  const aborted = new Promise<null>((end) => {
    if (signal.aborted) end(null);
    signal.addEventListener('abort', () => end(null));
  });
  return Promise.race([promise, aborted]);
}
