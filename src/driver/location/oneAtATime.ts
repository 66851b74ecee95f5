/** The same work, but a call while it runs does nothing and gives null. */
export function oneAtATime<Args extends unknown[], Result>(
  work: (...args: Args) => Promise<Result>,
) {
  let running = false;
  return async (...args: Args): Promise<Result | null> => {
    if (running) return null;
    running = true;
    try {
      return await work(...args);
    } finally {
      running = false;
    }
  };
}
