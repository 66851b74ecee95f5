const CALM_MS = 300;

type Listener = (isCalm: boolean) => void;

const listeners = new Set<Listener>();
let timer = 0;
let isStirred = false;

/** Tells when somebody begins to type or scroll, and when nobody has for a moment. */
export function watchCalm(listener: Listener) {
  if (!listeners.size) listen(addEventListener);
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (!listeners.size) listen(removeEventListener);
  };
}

const listen = (change: typeof addEventListener | typeof removeEventListener) =>
  ['keydown', 'scroll'].forEach((kind) => change(kind, stir, true));

/** This runs at each frame of a movement. */
function stir() {
  isStirred = true;
  if (timer) return;
  timer = window.setTimeout(settle, CALM_MS);
  tell(false);
}

function settle() {
  timer = isStirred ? window.setTimeout(settle, CALM_MS) : 0;
  if (!isStirred) tell(true);
  isStirred = false;
}

const tell = (isCalm: boolean) => listeners.forEach((listener) => listener(isCalm));
