import {
  memo,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import { View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import type { Direction } from '@/platform/direction';
import {
  positionFromStart,
  scrolledFromStart,
  snapping,
  snappingCard,
} from '@/platform/rowScrolling';
import { useFrameSize } from '@/platform/useFrameSize';

import { useLanguage } from './language';
import { ScrollView } from './scrolling';

export interface RailHandle {
  scrollTo: (index: number, animated?: boolean) => void;
}

interface Props<Item> {
  ref?: Ref<RailHandle>;
  items: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  itemWidth: number;
  gap?: number;
  /** The space before the first item and behind the last one. */
  inset?: number;
  /** Comes to rest where an item starts. With "page", a swipe leads to the next item at most. */
  snap?: 'item' | 'page';
  initialIndex?: number;
  /** Tells which item stands at the start, while the row moves. */
  onIndexChange?: (index: number) => void;
}

/**
 * A row of cards that runs on beyond the screen's edge, in the reading direction. It draws the cards
 * in view and those near them. React Native's own lists take a row for one from the left when only a
 * part of the app is mirrored, and leave most cards out.
 */
export function Rail<Item>(props: Props<Item>) {
  const { direction } = useLanguage();
  // A row that is turned round would stay scrolled to its end, so another direction starts anew.
  return <DirectedRail key={direction} direction={direction} {...props} />;
}

function DirectedRail<Item>({
  ref,
  direction,
  items,
  keyOf,
  renderItem,
  itemWidth,
  gap = 12,
  inset = 16,
  snap,
  initialIndex = 0,
  onIndexChange,
}: Props<Item> & { direction: Direction }) {
  const step = itemWidth + gap;
  const count = items.length;
  const { from, to, follow } = useItemsInView({ count, step, initialIndex });

  const scroller = useRef<ScrollView>(null);
  const widths = useRef({ content: 0, view: 0 });
  function move(index: number, animated: boolean) {
    const hidden = Math.max(0, widths.current.content - widths.current.view);
    const distance = Math.min(index * step, hidden);
    scroller.current?.scrollTo({ x: positionFromStart(distance, hidden, direction), animated });
  }

  // A row that snaps to its cards can only rest at one that is drawn.
  const [jump, setJump] = useState<{ index: number }>();
  const land = useEffectEvent((index: number) => move(index, false));
  useLayoutEffect(() => {
    if (jump) land(jump.index);
  }, [jump]);
  useImperativeHandle(ref, () => ({
    scrollTo(index, animated = true) {
      if (animated) return move(index, true);
      follow(index);
      setJump({ index });
    },
  }));

  const started = useRef(!initialIndex);
  function measure(width: Partial<typeof widths.current>) {
    widths.current = { ...widths.current, ...width };
    const { content, view } = widths.current;
    if (started.current || !view || content < initialIndex * step) return;
    started.current = true;
    move(initialIndex, false);
  }

  const reported = useRef(initialIndex);
  function onMove({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const position = scrolledFromStart(nativeEvent, direction) / step;
    follow(position);
    const index = Math.max(0, Math.min(count - 1, Math.round(position)));
    if (index === reported.current) return;
    reported.current = index;
    onIndexChange?.(index);
  }

  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      {...(snap && snapping(step, snap === 'page', inset))}
      contentContainerStyle={{ paddingHorizontal: inset }}
      onLayout={({ nativeEvent }) => measure({ view: nativeEvent.layout.width })}
      onContentSizeChange={(content) => measure({ content })}
      scrollEventThrottle={48}
      onScroll={onMove}
      onScrollBeginDrag={onMove}
      onScrollEndDrag={onMove}
      onMomentumScrollEnd={onMove}
    >
      {from > 0 ? <View style={{ width: from * step }} /> : null}
      {items.slice(from, to).map((item, i) => (
        <View
          key={keyOf(item, from + i)}
          style={[
            { width: itemWidth, marginEnd: from + i < count - 1 ? gap : 0 },
            snap && snappingCard,
          ]}
        >
          <Card
            item={item}
            index={from + i}
            renderItem={renderItem as Props<unknown>['renderItem']}
          />
        </View>
      ))}
      {to < count ? <View style={{ width: (count - to) * step - gap }} /> : null}
    </ScrollView>
  );
}

const Card = memo(function Card({
  item,
  index,
  renderItem,
}: { item: unknown; index: number } & Pick<Props<unknown>, 'renderItem'>) {
  return renderItem(item, index);
});

/**
 * Which items are drawn: at first those in view, and once the row is touched also a screen's width
 * before them and behind. They change only when the row was moved by about a screen.
 */
function useItemsInView({
  count,
  step,
  initialIndex,
}: Record<'count' | 'step' | 'initialIndex', number>) {
  const perScreen = Math.max(1, Math.ceil(useFrameSize().width / step));
  const [screen, setScreen] = useState<number>();
  const limit = (index: number) => Math.max(0, Math.min(count, index));
  const follow = (position: number) => setScreen(Math.max(0, Math.floor(position / perScreen)));

  if (screen === undefined) {
    const first = Math.min(initialIndex, count - perScreen);
    return { from: limit(first - 1), to: limit(first + perScreen + 1), follow };
  }
  const current = Math.min(screen, Math.floor(count / perScreen));
  return {
    from: limit((current - 1) * perScreen),
    to: limit((current + 3) * perScreen),
    follow,
  };
}
