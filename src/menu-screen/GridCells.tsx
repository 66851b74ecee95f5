import {
  memo,
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import { View, type ViewStyle } from 'react-native';

import { useFrameSize } from '@/platform/useFrameSize';

/** How many screens of rows are drawn: one before those in view, and one behind. */
const WINDOW = 3;

export interface GridCellsHandle {
  /** Told how far the grid was scrolled. */
  follow: (offset: number) => void;
}

export interface GridCellsProps<Item> {
  ref?: Ref<GridCellsHandle>;
  items: readonly Item[];
  /** Draws an item with the style, which gives it its place. */
  renderItem: (item: Item, column: number, style: ViewStyle) => ReactElement;
  columns: number;
  /** Of an item, with the space below it. */
  rowHeight: number;
  /** Called when the end comes near: once for each number of items, and each time anew. */
  onEndReached?: () => void;
  /** Told the last item that is drawn, whenever that changes. */
  onDrawn?: (last: number) => void;
}

/** The items near the screen. What scrolls them isn't drawn anew with them. */
export function GridCells<Item>({
  ref,
  items,
  renderItem,
  columns,
  rowHeight,
  onEndReached,
  onDrawn,
}: GridCellsProps<Item>) {
  const rowsInView = Math.ceil(useFrameSize().height / rowHeight);
  const [firstInView, setFirstInView] = useState(0);

  const rows = Math.ceil(items.length / columns);
  const first = Math.min(firstInView, Math.max(0, rows - rowsInView));
  const from = Math.max(0, first - rowsInView) * columns;
  const screen = rowsInView * columns;
  const places = WINDOW * screen;

  useImperativeHandle(ref, () => ({
    follow(offset) {
      const row = Math.max(0, Math.floor(offset / rowHeight));
      // New rows may take several frames; whatever the finger does meanwhile comes first.
      if (row !== firstInView) startTransition(() => setFirstInView(row));
    },
  }));

  const reachEnd = useEffectEvent(() => onEndReached?.());
  // A screen early, so that the cells have something to show when they get there.
  const nearsEnd = items.length > 0 && from + places + screen >= items.length;
  useEffect(() => {
    if (nearsEnd) reachEnd();
  }, [nearsEnd, items.length]);

  const tellDrawn = useEffectEvent((last: number) => onDrawn?.(last));
  const last = Math.min(from + places, items.length) - 1;
  useEffect(() => tellDrawn(last), [last]);

  return (
    <View style={{ height: rows * rowHeight }}>
      {Array.from({ length: places }, (_, place) => {
        // Each cell keeps its place among the others, and takes the item that comes for the one that
        // leaves: a new cell would cost far more, and so would one that changes places.
        const index = from + ((place - (from % places) + places) % places);
        const item = items[index];
        return item ? (
          <Cell
            key={place}
            item={item}
            top={Math.floor(index / columns) * rowHeight}
            column={index % columns}
            renderItem={renderItem as CellProps['renderItem']}
          />
        ) : null;
      })}
    </View>
  );
}

interface CellProps extends Pick<GridCellsProps<unknown>, 'renderItem'> {
  item: unknown;
  top: number;
  column: number;
}

const Cell = memo(function Cell({ item, top, column, renderItem }: CellProps) {
  return renderItem(item, column, { position: 'absolute', top });
});
