import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

import { serverNow } from '../api/serverClock';

/**
 * A value that changes with time. It is read again each period while the screen is in front, and
 * only another value draws its component anew.
 */
export function useTicking<T extends string | number | boolean | null>(
  period: number,
  read: () => T,
) {
  const focused = useIsFocused();
  return useSyncExternalStore(focused ? ticksOf(period) : rest, read);
}

const rest = () => () => undefined;

type Subscribe = (listener: () => void) => () => void;

const tickers = new Map<number, Subscribe>();

/** All clocks of one period have one timer, so that they move together. */
function ticksOf(period: number) {
  let subscribe = tickers.get(period);
  if (!subscribe) {
    subscribe = createTicker(period);
    tickers.set(period, subscribe);
  }
  return subscribe;
}

function createTicker(period: number): Subscribe {
  const listeners = new Set<() => void>();
  let timer: ReturnType<typeof setTimeout>;

  function tick() {
    wait();
    for (const listener of listeners) listener();
  }

  // Ticks come with the server's own seconds: a match closes on one.
  function wait() {
    timer = setTimeout(tick, period - (serverNow() % period));
  }

  return (listener) => {
    if (listeners.size === 0) wait();
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
      if (listeners.size === 0) clearTimeout(timer);
    };
  };
}
