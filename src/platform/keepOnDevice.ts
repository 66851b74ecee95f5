import { onAppState } from './appState';
import { onForget } from './forgetting';
import type { KeptName } from './kept';
import { keyValueStore } from './keyValueStore';

interface Restored {
  /** Nothing when nothing could be read. */
  content?: unknown;
  /** There is a text, but it says nothing. */
  broken?: boolean;
}

/**
 * Keeps on the device what a store holds, such as a cart. A burst of changes is written once, some
 * time after the last one, or at once when the app leaves the screen: it may not come back. The store
 * says how it lets go of what is a person's, once they have deleted their account.
 */
export function keepOnDevice(entry: KeptName, delayMs: number, forget: (userKey: string) => void) {
  let changed = false;
  let unsaved: (() => void) | null = null;
  let timer: ReturnType<typeof setTimeout>;

  function forgetUnsaved() {
    clearTimeout(timer);
    unsaved = null;
  }

  function saveUnsaved() {
    const save = unsaved;
    forgetUnsaved();
    save?.();
  }

  onAppState((foreground) => !foreground && saveUnsaved());
  onForget((userKey) => {
    forget(userKey);
    forgetUnsaved();
  });

  return {
    saveSoon(content: unknown) {
      changed = true;
      forgetUnsaved();
      unsaved = () => void write(entry, content);
      timer = setTimeout(saveUnsaved, delayMs);
    },

    /** Writes at once, and nothing older after it. Without content the entry goes. */
    saveNow(content?: unknown) {
      changed = true;
      forgetUnsaved();
      void write(entry, content);
    },

    /** What the last run kept; null when the store has changed in this one, for then that holds. */
    async restore(): Promise<Restored | null> {
      const restored = await read(entry);
      return changed ? null : restored;
    },
  };
}

/** A failed write costs nothing now: the app holds it all, and the next change is written again. */
async function write(entry: KeptName, content: unknown) {
  try {
    if (content === undefined) await keyValueStore.remove(entry);
    else await keyValueStore.set(entry, JSON.stringify(content));
  } catch (error) {
    console.warn(`Error saving ${entry}:`, String(error));
  }
}

async function read(entry: KeptName): Promise<Restored> {
  let text: string | null;
  try {
    text = await keyValueStore.get(entry);
  } catch (error) {
    // The text may be fine and readable at the next start, so nobody may write over it.
    console.warn(`Error loading ${entry}:`, String(error));
    return {};
  }
  if (!text) return {};
  try {
    return { content: JSON.parse(text) };
  } catch {
    return { broken: true };
  }
}
