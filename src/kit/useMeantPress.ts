import { useId, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { isCoverNew } from '@/platform/cover';
import { followsWithin, readTap, TAP_EVENT, type Tap } from '@/platform/taps';

type OnPress = ((event: GestureResponderEvent) => void) | null;

interface Options {
  /** Shared by buttons that take each other's place and mean the same: there, every tap counts. */
  series?: string;
  /** It sends something or leads a step further. One such step waits longer in the place of another. */
  leadsOn?: boolean;
}

interface Control {
  target: string;
  /** The number of the last tap before it came. */
  cameAfter: number;
  leadsOn: boolean;
  /** Such as a plus: whoever wants several taps on, and doesn't look at once. */
  isRepeated: boolean;
}

/** Two quick taps of a finger can land as far apart, and neighbours are pressed farther apart. */
const FINGER = 24;
const DOUBLE_TAP_MS = 500;
/**
 * From step to step, a hurried finger that makes no pause as long as this goes on with what it did.
 * Whoever chooses and looks may be quicker.
 */
const PAUSE_MS = 1000;

/** The last tap that was meant for something, and when the finger last came there. */
let former: (Tap & Control & { element: Element; number: number }) | undefined;
let count = 0;

/**
 * Keeps taps from what they weren't meant for: the second of a double tap often meets something
 * that the first has brought under the finger, or laid bare. A step that has taken the place of
 * another one waits until the finger has paused, and so does whatever took that of a plus. Keyboards
 * and screen readers, which name what they press, always get through.
 */
export function useMeantPress(
  onPress: OnPress | undefined,
  { series, leadsOn = false }: Options = {},
) {
  const id = useId();
  const [cameAfter] = useState(() => count);
  const control = { target: series ?? id, cameAfter, leadsOn, isRepeated: !!series };
  return (
    onPress &&
    ((event: GestureResponderEvent) => {
      if (isMeant(event, control)) onPress(event);
      else if (__DEV__) console.info('A tap was taken for part of the one before, and left out.');
    })
  );
}

/** For the ground of screens and windows: a tap that meets nothing there is no pause either. */
export const groundTaps = {
  [TAP_EVENT](event: GestureResponderEvent) {
    const tap = readTap(event);
    if (tap && former && isNear(tap, former)) goOn(tap);
  },
};

function isMeant(event: GestureResponderEvent, control: Control) {
  const tap = readTap(event);
  if (!tap) return true;
  const element = event.currentTarget as unknown as Element;
  if (((tap.byFinger || isCounted(tap)) && isCoverNew()) || isStray(tap, element, control)) {
    // Who taps on and on hasn't looked yet.
    goOn(tap);
    return false;
  }
  former = { ...tap, ...control, element, number: ++count };
  return true;
}

function isStray(tap: Tap, element: Element, { target, cameAfter, leadsOn }: Control) {
  if (!former || former.target === target) return false;
  const isNew = cameAfter >= former.number || !standsAt(former.element, former);
  const waits = isNew && (former.isRepeated || (leadsOn && former.leadsOn));
  return (
    followsWithin(waits ? PAUSE_MS : DOUBLE_TAP_MS, tap, former) &&
    // Otherwise it stood beside the other one, and both were meant.
    (isNear(tap, former) || standsAt(element, former))
  );
}

function goOn(tap: Tap) {
  if (former && followsWithin(PAUSE_MS, tap, former)) former.time = tap.time;
}

const isCounted = ({ count = 1 }: Tap) => count > 1;

const isNear = (one: Tap, other: Tap) => Math.hypot(one.x - other.x, one.y - other.y) < FINGER;

function standsAt(element: Element, { x, y }: Tap) {
  const { left, right, top, bottom } = element.getBoundingClientRect();
  return x >= left && x <= right && y >= top && y <= bottom;
}
