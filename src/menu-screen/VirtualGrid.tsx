import { useImperativeHandle, useRef, type ReactElement, type Ref } from 'react';
import { View } from 'react-native';

import { ScrollView } from '@/kit/scrolling';

import { GridCells, type GridCellsHandle, type GridCellsProps } from './GridCells';

export interface VirtualGridHandle {
  scrollToTop: () => void;
}

interface Props<Item> extends Omit<GridCellsProps<Item>, 'ref'> {
  ref?: Ref<VirtualGridHandle>;
  header: ReactElement;
  footer: ReactElement | null;
  background: string;
  /** Below all of it. */
  endSpace: number;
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
  endSpace,
  ...cells
}: Props<Item>) {
  const scroller = useRef<ScrollView>(null);
  const drawn = useRef<GridCellsHandle>(null);
  const headerHeight = useRef(0);
  useImperativeHandle(ref, () => ({ scrollToTop: () => scroller.current?.scrollTo({ y: 0 }) }));

  return (
    <ScrollView
      ref={scroller}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) =>
        drawn.current?.follow(nativeEvent.contentOffset.y - headerHeight.current)
      }
      style={{ backgroundColor: background }}
      contentContainerStyle={{ paddingBottom: endSpace }}
    >
      <View onLayout={({ nativeEvent }) => (headerHeight.current = nativeEvent.layout.height)}>
        {header}
      </View>
      <GridCells {...cells} ref={drawn} />
      {footer}
    </ScrollView>
  );
}
