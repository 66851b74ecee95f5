import { useImperativeHandle, useRef, type ReactElement, type Ref } from 'react';
import { View } from 'react-native';

import { ScrollView } from '@/kit/scrolling';

import { GridCells, type GridCellsHandle, type GridCellsProps } from './GridCells';

export interface VirtualGridHandle {
  scrollToTop: () => void;
  /**
   * Brings an item in view up from under what floats over the end of the screen, if that covers some
   * of its upper part, which has the given height.
   */
  raise: (index: number, upperPart: number) => void;
}

interface Props<Item> extends Omit<GridCellsProps<Item>, 'ref'> {
  ref?: Ref<VirtualGridHandle>;
  header: ReactElement;
  footer: ReactElement | null;
  background: string;
  /** How far up things float over the end of the screen. */
  footRoom: number;
}

/**
 * Items of one height in columns, of which only those near the screen are drawn. React Native's own
 * list takes twice as long for each row, and holds the frame until all new ones are there.
 */
export function VirtualGrid<Item>({
  ref,
  header,
  footer,
  background,
  footRoom,
  ...cells
}: Props<Item>) {
  const scroller = useRef<ScrollView>(null);
  const drawn = useRef<GridCellsHandle>(null);
  const headerHeight = useRef(0);
  const view = useRef({ offset: 0, height: 0 });
  const { columns, rowHeight } = cells;
  useImperativeHandle(ref, () => ({
    scrollToTop: () => scroller.current?.scrollTo({ y: 0 }),
    raise(index, upperPart) {
      const { offset, height } = view.current;
      const top = headerHeight.current + Math.floor(index / columns) * rowHeight;
      const isInView = top < offset + height;
      const end = height - footRoom;
      if (isInView && top + upperPart > offset + end) {
        scroller.current?.scrollTo({ y: top + rowHeight - end });
      }
    },
  }));

  return (
    <ScrollView
      ref={scroller}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => (view.current.height = nativeEvent.layout.height)}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        view.current.offset = contentOffset.y;
        drawn.current?.follow(contentOffset.y - headerHeight.current);
      }}
      style={{ backgroundColor: background }}
      contentContainerStyle={{ paddingBottom: footRoom }}
    >
      <View onLayout={({ nativeEvent }) => (headerHeight.current = nativeEvent.layout.height)}>
        {header}
      </View>
      <GridCells {...cells} ref={drawn} />
      {footer}
    </ScrollView>
  );
}
