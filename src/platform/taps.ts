import type { GestureResponderEvent } from 'react-native';

/** A press by finger or mouse. */
export interface Tap {
  x: number;
  y: number;
  /** When the device felt it, in milliseconds. A busy app hears of it later. */
  time: number;
  /** Which one it is of several quick taps at one place, where the system counts them. */
  count?: number;
  /** Unlike a mouse's single click, it can be meant for what stood there a moment before. */
  mayStray: boolean;
}

/** Nothing for a press by keyboard, screen reader or test, which has no place. */
export function readTap(event?: GestureResponderEvent): Tap | undefined {
  const touch = event?.nativeEvent;
  if (touch?.pageX === undefined) return undefined;
  return { x: touch.pageX, y: touch.pageY, time: touch.timestamp, mayStray: true };
}

/** What a view is told of each tap in it, also where nothing can be pressed. */
export const TAP_EVENT = 'onTouchEnd';

/** Whether a finger has gone on tapping without a pause of that many milliseconds. */
export const followsWithin = (pause: number, tap: Tap, former: Tap) =>
  tap.time - former.time < pause;
