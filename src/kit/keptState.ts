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

  /** It counts at once, or a change that takes the component away, or comes after that, would be lost. */
  function change(next: Value | ((earlier: Value) => Value)) {
    if (!memory) return setValue(next);
    const earlier = memory.has(name) ? (memory.get(name) as Value) : value;
    const changed = next instanceof Function ? next(earlier) : next;
    memory.set(name, changed);
    setValue(() => changed);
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
