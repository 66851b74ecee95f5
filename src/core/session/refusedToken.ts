type Listener = () => void;

const listeners = new Set<Listener>();
let lastRefused: string | undefined;

/** Tells once when the backend refuses the stored token: the session may have ended. */
export function onRefusedToken(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Many requests can fail with one token, and some paths refuse even a good one. */
export function reportRefusedToken(token: string) {
  if (token === lastRefused) return;
  lastRefused = token;
  for (const listener of listeners) listener();
}

/** The session's check came to no end, so the next refusal asks for another. */
export function forgetRefusedToken() {
  lastRefused = undefined;
}
