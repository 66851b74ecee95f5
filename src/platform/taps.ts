import type { GestureResponderEvent } from 'react-native';

/** A press by finger or mouse. */
export interface Tap {
  x: number;
  y: number;
  /** When the device felt it, in milliseconds. A busy app hears of it later. */
  time: number;
  /** Which one it is of several quick taps at one place, where the system counts them. */
  count?: number;
  byFinger: boolean;
}

const DOUBLE_TAP_MS = 500;

/** Nothing for a press by keyboard, screen reader or test, which has no place. */
export function readTap(event?: GestureResponderEvent): Tap | undefined {
  const touch = event?.nativeEvent;
  if (touch?.pageX === undefined) return undefined;
  return { x: touch.pageX, y: touch.pageY, time: touch.timestamp, byFinger: true };
}

/** Whether a tap comes as soon after another as the second of a double tap. */
export const followsAtOnce = (tap: Tap, former: Tap) => tap.time - former.time < DOUBLE_TAP_MS;
