import {
  memo,
  startTransition,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactElement,
} from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { EndListHandle, EndListProps } from './EndList';

export type { EndListHandle };

/** So many rows are drawn at once. The others follow when these are there. */
const FIRST_ROWS = 8;
/** Rows out of sight rest together. One by one, they would cost more than they save. */
const GROUP = 10;

/**
 * A long list that begins at its end, such as a chat. The browser holds on to the end by itself. All
 * rows are laid out before they come into sight, since that takes longer than a frame. To turn the
 * list upside down would cost it frames, and so would anything that is told of each movement, such as
 * a `ScrollView`.
 */
export function EndList<Item>({ ref, items, keyOf, renderItem, ...rest }: EndListProps<Item>) {
  const list = useRef<View>(null);
  const end = useRef<HTMLDivElement>(null);
  // Counted from the first row: what joins at the end takes no other's place.
  const [waiting, setWaiting] = useState(Math.max(0, items.length - FIRST_ROWS));
  useEffect(() => startTransition(() => setWaiting(0)), []);
  /** How far above the end it was put, and who watches whether it is still near. */
  const put = useRef({ distance: 0, forget: () => {} });
  function notePut(distance: number) {
    put.current.forget();
    const margin = `0px 0px ${distance + rest.far}px`;
    const forget = watch(elementOf(list), end.current!, margin, (isNear) => rest.onFar(!isNear));
    put.current = { distance, forget };
  }
  const begin = useEffectEvent(() => notePut(0));
  useLayoutEffect(() => {
    begin();
    return () => put.current.forget();
  }, []);
  useImperativeHandle(ref, () => ({
    scrollTo(distance, animated) {
      notePut(distance);
      elementOf(list).scrollTo({ top: -distance, behavior: animated ? 'smooth' : 'instant' });
    },
    scrollBy(distance) {
      notePut(put.current.distance + distance);
      elementOf(list).scrollBy({ top: -distance, behavior: 'instant' });
    },
  }));

  return (
    <View
      ref={list}
      onLayout={({ nativeEvent }) => rest.onHeight(nativeEvent.layout.height)}
      style={[styles.list, { backgroundColor: rest.background }]}
    >
      <div style={CONTENT}>
        {waiting === 0 ? <View style={styles.row}>{rest.top}</View> : null}
        {groupFrom(items, waiting).map(({ key, rows }, place) => (
          <div key={key} style={{ ...REMEMBERED, contentVisibility: place ? 'auto' : 'visible' }}>
            {rows.map((item) => (
              <Row
                key={keyOf(item)}
                item={item}
                renderItem={renderItem as (item: unknown) => ReactElement}
              />
            ))}
          </div>
        ))}
        {rest.end}
        <div ref={end} />
      </div>
    </View>
  );
}

/** The rows from one on in groups, which stay the same ones while rows join at both ends. */
function groupFrom<Item>(items: readonly Item[], start: number) {
  const first = Math.floor(start / GROUP);
  return Array.from({ length: Math.ceil(items.length / GROUP) - first }, (_, i) => {
    const key = first + i;
    return { key, rows: items.slice(Math.max(start, key * GROUP), (key + 1) * GROUP) };
  });
}

interface RowProps {
  item: unknown;
  renderItem: (item: unknown) => ReactElement;
}

const Row = memo(function Row({ item, renderItem }: RowProps) {
  return <View style={styles.row}>{renderItem(item)}</View>;
});

const elementOf = (view: { current: View | null }) => view.current as unknown as HTMLElement;

/** Tells whenever a place in the list comes into sight, or so near to it, and when it leaves. */
function watch(
  list: HTMLElement,
  place: HTMLElement,
  rootMargin: string,
  tell: (isNear: boolean) => void,
) {
  const watcher = new IntersectionObserver(([seen]) => tell(seen!.isIntersecting), {
    root: list,
    rootMargin,
  });
  watcher.observe(place);
  return () => watcher.disconnect();
}

/** As high as when it was last in sight. */
const REMEMBERED = { containIntrinsicHeight: 'auto 4000px' };

/** A short list stands at the top. In a `View`, a new row would cost the layout of all others. */
const CONTENT = { flexGrow: 1, padding: '8px 16px' };

const styles = StyleSheet.create({
  list: {
    flex: 1,
    flexDirection: 'column-reverse',
    ...({
      overflowX: 'hidden',
      overflowY: 'auto',
      // The browser would keep still what is in sight, but only after a scroll by hand.
      overflowAnchor: 'none',
      scrollbarWidth: 'none',
    } as ViewStyle),
  },
  // What the browser has painted of a row, it keeps while others come into sight.
  row: { contain: 'layout paint style' } as ViewStyle,
});
