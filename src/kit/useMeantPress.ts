import { useId } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { isCoverNew } from '@/platform/cover';
import { followsWithin, readTap, TAP_EVENT, type Tap } from '@/platform/taps';

type OnPress = ((event: GestureResponderEvent) => void) | null;

interface Options {
  /** Shared by buttons that take each other's place and mean the same: there, every tap counts. */
  series?: string;
  /** It can't be taken back, such as a driver's step, and waits until the finger has paused. */
  final?: boolean;
}

/** Two quick taps of a finger can land as far apart, and neighbours are pressed farther apart. */
const FINGER = 24;
const DOUBLE_TAP_MS = 500;
const PAUSE_MS = 1500;

/** The last tap, and what took it. */
let former: (Tap & { target?: string }) | undefined;

/**
 * Keeps taps from what they weren't meant for: the second of a double tap often meets something that
 * the first has brought under the finger, or laid bare. So another control at the same place waits a
 * moment. Keyboards and screen readers, which name what they press, always get through.
 */
export function useMeantPress(onPress: OnPress | undefined, { series, final }: Options = {}) {
  const id = useId();
  return (
    onPress &&
    ((event: GestureResponderEvent) => {
      const tap = readTap(event);
      if (!tap || isMeant(tap, series ?? id, final ? PAUSE_MS : DOUBLE_TAP_MS)) onPress(event);
      else if (__DEV__) console.info('A tap was taken for part of the one before, and left out.');
    })
  );
}

/** For the ground of screens and windows: a tap that meets nothing there is no pause either. */
export const groundTaps = {
  [TAP_EVENT](event: GestureResponderEvent) {
    const tap = readTap(event);
    if (tap && former && goesOn(tap, PAUSE_MS)) former.time = tap.time;
  },
};

function isMeant(tap: Tap, target: string, pause: number) {
  const isStray =
    (tap.mayStray && isCoverNew()) || (former?.target !== target && goesOn(tap, pause));
  former = { ...tap, target: isStray ? undefined : target };
  return !isStray;
}

const goesOn = (tap: Tap, pause: number) =>
  !!former &&
  Math.hypot(tap.x - former.x, tap.y - former.y) < FINGER &&
  followsWithin(pause, tap, former);
