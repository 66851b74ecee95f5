import { useImperativeHandle, useRef, type ReactElement, type Ref } from 'react';
import {
  FlatList,
  StyleSheet,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

export interface EndListHandle {
  /** Shows what is so far above the end. */
  scrollTo: (distance: number, animated: boolean) => void;
  /** Shows what is so much further above the end. */
  scrollBy: (distance: number) => void;
}

export interface EndListProps<Item> {
  ref: Ref<EndListHandle>;
  /** From the first, which is at the top. */
  items: readonly Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
  /** Before the first, and behind the last. */
  top: ReactElement;
  end: ReactElement | null;
  /** A list with a ground of its own moves at less cost. */
  background: string;
  onHeight: (height: number) => void;
  /** Told when somebody has moved the list so far above where it was put, and when it is back. */
  far: number;
  onFar: (isFar: boolean) => void;
}

/**
 * A long list that begins at its end, such as a chat. It stays where it is while what stands above
 * takes its place. React Native draws it upside down, and each row in it once more.
 */
export function EndList<Item>({ ref, items, keyOf, renderItem, ...rest }: EndListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  /** How far above the end it is, and was put. */
  const distance = useRef({ now: 0, put: 0 });
  function scrollTo(offset: number, put: number, animated: boolean) {
    distance.current = { now: offset, put };
    list.current?.scrollToOffset({ offset, animated });
  }
  useImperativeHandle(ref, () => ({
    scrollTo: (offset, animated) => scrollTo(offset, offset, animated),
    scrollBy(change) {
      const { now, put } = distance.current;
      scrollTo(Math.max(0, now + change), Math.max(0, put + change), false);
    },
  }));
  function noteScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const now = nativeEvent.contentOffset.y;
    distance.current.now = now;
    rest.onFar(now > distance.current.put + rest.far);
  }
  return (
    <FlatList
      ref={list}
      inverted
      data={[...items].reverse()}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderItem(item)}
      ListHeaderComponent={rest.end}
      ListFooterComponent={rest.top}
      onLayout={({ nativeEvent }) => rest.onHeight(nativeEvent.layout.height)}
      onScroll={noteScroll}
      // Where a movement ends, the last of its events can be left out.
      onScrollEndDrag={noteScroll}
      onMomentumScrollEnd={noteScroll}
      scrollEventThrottle={48}
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: rest.background }}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  // A short list stands at the top.
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingHorizontal: 16, paddingVertical: 8 },
});
