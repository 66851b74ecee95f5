import { Children, useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { View, type LayoutRectangle } from 'react-native';

import type { Direction } from '@/platform/direction';
import { positionFromStart } from '@/platform/rowScrolling';

import { useLanguage } from './language';
import { ScrollView } from './scrolling';

interface Props {
  /** Few enough to be drawn all at once. Cards that are many stand in a `Rail`. */
  children: ReactNode;
  /** Which of them is kept in view, such as the chosen one. Either always given, or never. */
  shown?: number;
  gap?: number;
  inset?: number;
}

/** Chips or tabs of different widths in a row that can be scrolled, in the reading direction. */
export function ScrollRow(props: Props) {
  const { direction } = useLanguage();
  // A row that is turned round would stay scrolled to its end, so another direction starts anew.
  return <DirectedRow key={direction} direction={direction} {...props} />;
}

function DirectedRow({
  children,
  shown,
  gap = 8,
  inset = 16,
  direction,
}: Props & { direction: Direction }) {
  const scroller = useRef<ScrollView>(null);
  const places = useRef<LayoutRectangle[]>([]);
  const widths = useRef({ content: 0, view: 0 });

  function bringIntoView(animated: boolean) {
    const place = places.current[shown ?? -1];
    const { content, view } = widths.current;
    const hidden = content - view;
    if (!place || !view || hidden <= 0) return;
    const middle = place.x + place.width / 2;
    const distance = (direction === 'rtl' ? content - middle : middle) - view / 2;
    scroller.current?.scrollTo({
      x: positionFromStart(Math.max(0, Math.min(hidden, distance)), hidden, direction),
      animated,
    });
  }
  const follow = useEffectEvent(() => bringIntoView(true));
  useEffect(() => follow(), [shown]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap, paddingHorizontal: inset }}
      onLayout={({ nativeEvent }) => {
        widths.current.view = nativeEvent.layout.width;
        bringIntoView(false);
      }}
      onContentSizeChange={(content) => {
        widths.current.content = content;
        bringIntoView(false);
      }}
    >
      {Children.map(children, (child, i) => (
        <View
          onLayout={
            // To measure many costs a good part of a frame.
            shown === undefined
              ? undefined
              : ({ nativeEvent }) => {
                  places.current[i] = nativeEvent.layout;
                  if (i === shown) bringIntoView(false);
                }
          }
        >
          {child}
        </View>
      ))}
    </ScrollView>
  );
}
