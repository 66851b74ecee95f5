import type { GestureResponderEvent } from 'react-native';

import type { Tap } from './taps';

export type { Tap };

/** Nothing for a press by keyboard or screen reader, which has no place. */
export function readTap({ nativeEvent }: GestureResponderEvent): Tap | undefined {
  const click = nativeEvent as unknown as PointerEvent;
  const { clientX: x, clientY: y, timeStamp: time, detail: count, pointerType } = click;
  return count ? { x, y, time, count, byFinger: pointerType === 'touch' } : undefined;
}

/** The browser counts the clicks of a double click itself, as quick as the user has set it. */
export const followsAtOnce = (tap: Tap, _: Tap) => tap.count! > 1;
