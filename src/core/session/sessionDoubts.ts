type Listener = () => void;

const listeners = new Set<Listener>();
let lastRefused: string | undefined;
let isUnchecked = false;

/** Tells when the answer to any request is a reason to check the stored session again. */
export function onSessionDoubt(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Many requests can fail with one token, and one check is enough for them. */
export function reportRefusedToken(token: string) {
  if (token === lastRefused) return;
  lastRefused = token;
  for (const listener of listeners) listener();
}

/** The backend can be reached, so a check that it left without an answer can be made now. */
export function reportAnswer() {
  if (!isUnchecked) return;
  isUnchecked = false;
  for (const listener of listeners) listener();
}

/** The session was found good, or the check came to no end: the next refusal asks for another. */
export function endSessionDoubt({ unreachable }: { unreachable: boolean }) {
  lastRefused = undefined;
  isUnchecked = unreachable;
}
