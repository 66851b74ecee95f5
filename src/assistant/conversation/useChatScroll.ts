import { useRef, useState } from 'react';
import type {
  FlatList,
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
} from 'react-native';

import type { AssistantMessage } from './messages';

/** So far from the end, a button leads back to it. */
const FAR = 260;
/** A long answer is read from its start, which then stands a little below the top. */
const TOP = 0.08;

/**
 * Keeps the newest message in sight. The list is drawn from its end, so it stays there while older
 * messages take their places above, and where the user has dragged it. Only a new message moves it.
 */
export function useChatScroll() {
  const list = useRef<FlatList<AssistantMessage>>(null);
  const height = useRef(0);
  const shown = useRef('');
  const [isFar, setFar] = useState(false);

  return {
    list,
    isFar,
    scrollToLatest: () => list.current?.scrollToOffset({ offset: 0 }),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      height.current = nativeEvent.layout.height;
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setFar(nativeEvent.contentOffset.y > FAR),
    /** Called with the layout of the newest message, which can change while it is the newest. */
    onLatestLayout(id: string, messageHeight: number) {
      if (shown.current === id) return;
      shown.current = id;
      const offset = Math.max(0, messageHeight - height.current * (1 - TOP));
      list.current?.scrollToOffset({ offset, animated: false });
    },
  };
}
