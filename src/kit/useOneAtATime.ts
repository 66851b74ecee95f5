import { useRef, useState } from 'react';

/**
 * Work that runs once at a time: a second tap can come before a button is drawn as busy, or before
 * a question is seen. What is asked for meanwhile is left out.
 */
export function useOneAtATime<Args extends unknown[], Result>(
  work: (...args: Args) => Promise<Result>,
) {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  async function run(...args: Args): Promise<Result | undefined> {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    return work(...args).finally(() => {
      running.current = false;
      setBusy(false);
    });
  }
  return { run, busy };
}
