import { useId } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { isCoverNew } from '@/platform/cover';
import { followsAtOnce, readTap, type Tap } from '@/platform/taps';

type OnPress = ((event: GestureResponderEvent) => void) | null;

/** Two quick taps of a finger can land as far apart, and neighbours are pressed farther apart. */
const FINGER = 24;

let former: (Tap & { target: string }) | undefined;

/**
 * Keeps taps from what they weren't meant for: the second of a double tap often meets something
 * that the first has brought under the finger, or laid bare. Keyboards and screen readers, which
 * name what they press, always get through.
 *
 * Buttons that take each other's place and mean the same share a `series`: there, every tap counts.
 */
export function useMeantPress(onPress: OnPress | undefined, series?: string) {
  const id = useId();
  const target = series ?? id;
  return (
    onPress &&
    ((event: GestureResponderEvent) => {
      if (isMeant(event, target)) onPress(event);
      else if (__DEV__) console.info('A tap was taken for part of the one before, and left out.');
    })
  );
}

function isMeant(event: GestureResponderEvent, target: string) {
  const tap = readTap(event);
  if (!tap) return true;
  const isNext = !!former && followsAtOnce(tap, former);
  if ((tap.byFinger || isRepeated(tap)) && isCoverNew()) {
    // Who taps on and on hasn't looked yet.
    if (isNext) former = { ...tap, target: former!.target };
    return false;
  }

  const isStray =
    isNext &&
    former!.target !== target &&
    // Otherwise it stood beside the other one, and both were meant.
    (isNear(tap, former!) || standsAt(event.currentTarget as unknown as Element, former!));
  former = { ...tap, target: isStray ? former!.target : target };
  return !isStray;
}

const isRepeated = ({ count = 1 }: Tap) => count > 1;

const isNear = (one: Tap, other: Tap) => Math.hypot(one.x - other.x, one.y - other.y) < FINGER;

function standsAt(element: Element, { x, y }: Tap) {
  const { left, right, top, bottom } = element.getBoundingClientRect();
  return x >= left && x <= right && y >= top && y <= bottom;
}
