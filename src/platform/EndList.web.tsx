import {
  memo,
  startTransition,
  useImperativeHandle,
  useRef,
  useState,
  type ReactElement,
} from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { EndListHandle, EndListProps } from './EndList';

export type { EndListHandle };

/** So many rows are drawn at first, and then one more whenever less than this is left above. */
const FIRST_ROWS = 8;
const AHEAD = 4000;

/**
 * A long list that begins at its end, such as a chat. The browser holds on to the end by itself, and
 * draws only the rows in sight. To turn the list upside down would cost it frames.
 */
export function EndList<Item>({ ref, items, keyOf, renderItem, ...rest }: EndListProps<Item>) {
  const list = useRef<ScrollView>(null);
  const [drawn, setDrawn] = useState(FIRST_ROWS);
  useImperativeHandle(ref, () => ({
    scrollTo: (distance, animated) => list.current?.scrollTo({ y: -distance, animated }),
  }));
  const isWhole = drawn >= items.length;
  const room = useRef({ content: 0, view: 0, below: 0 });

  function keepAhead(change: Partial<typeof room.current>) {
    const { content, view, below } = Object.assign(room.current, change);
    if (isWhole || !view || content - view - below > AHEAD) return;
    startTransition(() => setDrawn(drawn + 1));
  }

  return (
    <ScrollView
      ref={list}
      onLayout={({ nativeEvent }) => {
        const { height } = nativeEvent.layout;
        rest.onHeight(height);
        keepAhead({ view: height });
      }}
      onContentSizeChange={(_, height) => keepAhead({ content: height })}
      onScroll={({ nativeEvent }) => {
        const distance = -nativeEvent.contentOffset.y;
        rest.onScroll(distance);
        keepAhead({ below: distance });
      }}
      scrollEventThrottle={48}
      showsVerticalScrollIndicator={false}
      style={[styles.list, { backgroundColor: rest.background }]}
      contentContainerStyle={styles.content}
    >
      {isWhole ? <div style={UNSEEN}>{rest.top}</div> : null}
      {items.slice(-drawn).map((item) => (
        <Row
          key={keyOf(item)}
          item={item}
          renderItem={renderItem as (item: unknown) => ReactElement}
        />
      ))}
      {rest.end}
    </ScrollView>
  );
}

interface RowProps {
  item: unknown;
  renderItem: (item: unknown) => ReactElement;
}

const Row = memo(function Row({ item, renderItem }: RowProps) {
  return <div style={UNSEEN}>{renderItem(item)}</div>;
});

/** The browser guesses the height of what hasn't been in sight, and lets nothing in it move. */
const UNSEEN = { contentVisibility: 'auto', containIntrinsicSize: 'auto 300px' } as const;

const styles = StyleSheet.create({
  // A layer of its own would make the browser give one to each text that is cut off, too.
  list: { flexDirection: 'column-reverse', transform: 'none' },
  // A short list stands at the top.
  content: { flexGrow: 1, paddingHorizontal: 14, paddingVertical: 8 },
});
