import type { GestureResponderEvent } from 'react-native';

import type { Tap } from './taps';

export type { Tap };

/**
 * Nothing for a press by keyboard or screen reader, which has no place. Unlike buttons, other
 * controls pass on the key's own event, without one of React around it.
 */
export function readTap({ nativeEvent }: Partial<GestureResponderEvent>): Tap | undefined {
  const click = nativeEvent as unknown as PointerEvent | undefined;
  if (!click?.detail) return undefined;
  const { clientX: x, clientY: y, timeStamp: time, detail: count, pointerType } = click;
  return { x, y, time, count, mayStray: pointerType === 'touch' || count > 1 };
}

export const TAP_EVENT = 'onClick';

/**
 * The browser counts the clicks of a double click itself, as quick as the user has set it. Of a
 * finger's taps it counts three, and then begins anew.
 */
export const followsWithin = (pause: number, tap: Tap, former: Tap) =>
  tap.mayStray && (tap.count! > 1 || tap.time - former.time < pause);
