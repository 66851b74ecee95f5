import type { NativeScrollEvent, ScrollViewProps, ViewStyle } from 'react-native';

import type { Direction } from './direction';

/** How far a row was scrolled from where reading begins. A browser counts from there, too. */
export const scrolledFromStart = (event: Pick<NativeScrollEvent, 'contentOffset'>) =>
  Math.abs(event.contentOffset.x);

export const positionFromStart = (distance: number, _hidden: number, direction: Direction) =>
  direction === 'rtl' ? -distance : distance;

/** Lets a row come to rest at its cards' starts. The browser does it by styles of its own. */
export const snapping = (_interval: number, _single: boolean, inset: number): ScrollViewProps => ({
  style: { scrollSnapType: 'x mandatory', scrollPaddingInline: inset } as ViewStyle,
});

export const snappingCard = { scrollSnapAlign: 'start' } as ViewStyle;
