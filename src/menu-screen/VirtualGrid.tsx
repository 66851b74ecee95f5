import {
  memo,
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';

import { useFrameSize } from '@/platform/useFrameSize';

/** How many screens of rows are drawn: one before those in view, and two behind. */
const WINDOW = 4;

export interface VirtualGridHandle {
  scrollToTop: () => void;
}

interface Props<Item> {
  ref?: Ref<VirtualGridHandle>;
  items: readonly Item[];
  /** Draws an item with the style, which gives it its place. */
  renderItem: (item: Item, column: number, style: ViewStyle) => ReactElement;
  columns: number;
  /** Of an item, with the space below it. */
  rowHeight: number;
  header: ReactElement;
  footer: ReactElement | null;
  background: string;
  /** Below all of it. */
  endSpace: number;
  /** Called when the end comes near: once for each number of items, and each time anew. */
  onEndReached: () => void;
}

/**
 * Items of one height in columns, of which only those near the screen are drawn. React Native's own
 * list takes twice as long for each row, and holds the frame until all new ones are there.
 */
export function VirtualGrid<Item>({
  ref,
  items,
  renderItem,
  columns,
  rowHeight,
  header,
  footer,
  background,
  endSpace,
  onEndReached,
}: Props<Item>) {
  const scroller = useRef<ScrollView>(null);
  const headerHeight = useRef(0);
  const rowsInView = Math.ceil(useFrameSize().height / rowHeight);
  const [firstInView, setFirstInView] = useState(0);

  useImperativeHandle(ref, () => ({ scrollToTop: () => scroller.current?.scrollTo({ y: 0 }) }));

  const rows = Math.ceil(items.length / columns);
  const first = Math.min(firstInView, Math.max(0, rows - rowsInView));
  const from = Math.max(0, first - rowsInView) * columns;
  const to = (first + (WINDOW - 1) * rowsInView) * columns;

  function follow(offset: number) {
    const row = Math.max(0, Math.floor((offset - headerHeight.current) / rowHeight));
    // New rows may take several frames; whatever the finger does meanwhile comes first.
    if (row !== firstInView) startTransition(() => setFirstInView(row));
  }

  const reachEnd = useEffectEvent(onEndReached);
  const atEnd = items.length > 0 && to >= items.length;
  useEffect(() => {
    if (atEnd) reachEnd();
  }, [atEnd, items.length]);

  return (
    <ScrollView
      ref={scroller}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      keyboardShouldPersistTaps="handled"
      style={{ backgroundColor: background }}
      contentContainerStyle={{ paddingBottom: endSpace }}
    >
      <View onLayout={({ nativeEvent }) => (headerHeight.current = nativeEvent.layout.height)}>
        {header}
      </View>
      <View style={{ height: rows * rowHeight }}>
        {items.slice(from, to).map((item, i) => (
          <Cell
            // A cell that leaves takes the place of one that comes, which costs far less than a new one.
            key={(from + i) % (WINDOW * rowsInView * columns)}
            item={item}
            top={Math.floor((from + i) / columns) * rowHeight}
            column={i % columns}
            renderItem={renderItem as Props<unknown>['renderItem']}
          />
        ))}
      </View>
      {footer}
    </ScrollView>
  );
}

interface CellProps extends Pick<Props<unknown>, 'renderItem'> {
  item: unknown;
  top: number;
  column: number;
}

const Cell = memo(function Cell({ item, top, column, renderItem }: CellProps) {
  return renderItem(item, column, { position: 'absolute', top });
});
