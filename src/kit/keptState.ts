import { createContext, useContext, useEffect, useState } from 'react';

/** What is held in one opening of a window, by name. */
const Memory = createContext<Map<string, unknown> | null>(null);

export const MemoryProvider = Memory.Provider;

export const useIsInWindow = () => !!useContext(Memory);

/**
 * A state that outlasts another screen's stay above the sheet that it stands in. A phone can't hide
 * a window with all that is in it, only take it away: what somebody has typed or chosen there is
 * held like this. Each opening of the sheet begins anew. In one sheet, a name belongs to one state.
 */
export function useKeptState<Value>(name: string, initial: Value | (() => Value)) {
  const memory = useContext(Memory);
  const [value, setValue] = useState<Value>(() => {
    if (memory?.has(name)) return memory.get(name) as Value;
    return initial instanceof Function ? initial() : initial;
  });
  useEffect(() => void memory?.set(name, value), [memory, name, value]);

  /** Noted at once, too: a change can take the component away, or come after that. */
  function change(next: Value | ((earlier: Value) => Value)) {
    setValue(next);
    const earlier = memory?.has(name) ? (memory.get(name) as Value) : value;
    memory?.set(name, next instanceof Function ? next(earlier) : next);
  }
  return [value, change] as const;
}

/** Holds what is in a window from its opening until it is closed, also if it stands in another one. */
export function useWindowMemory(open: boolean, label = '') {
  const begin = () => ({ open, memory: new Map<string, unknown>() });
  const [opening, setOpening] = useKeptState(`window ${label}`, begin);
  if (opening.open !== open) setOpening(begin);
  return opening.memory;
}
