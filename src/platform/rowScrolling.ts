import type { NativeScrollEvent, ScrollViewProps, ViewStyle } from 'react-native';

import type { Direction } from './direction';

type Measures = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

/** How far a row was scrolled from where reading begins. The phone counts from the left. */
export function scrolledFromStart(event: Measures, direction: Direction) {
  const x = event.contentOffset.x;
  return direction === 'rtl' ? event.contentSize.width - event.layoutMeasurement.width - x : x;
}

/** The other way round: where to scroll to. `hidden` is what of the row has no room on the screen. */
export const positionFromStart = (distance: number, hidden: number, direction: Direction) =>
  direction === 'rtl' ? hidden - distance : distance;

/** Lets a row come to rest at its cards' starts, and not fly past the next one when `single`. */
export const snapping = (interval: number, single: boolean, _inset: number): ScrollViewProps => ({
  snapToInterval: interval,
  snapToAlignment: 'start',
  decelerationRate: 'fast',
  disableIntervalMomentum: single,
});

/** What each card of a snapping row is styled with. */
export const snappingCard: ViewStyle = {};
