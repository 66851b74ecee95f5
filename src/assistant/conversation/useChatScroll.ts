import { useLayoutEffect, useRef, useState } from 'react';

import type { EndListHandle } from '@/platform/EndList';

import type { AssistantMessage } from './messages';

/** So far from the end, a button leads back to it. */
const FAR = 260;
/** A long answer is read from its start, which then stands a little below the top. */
const TOP = 0.08;

/**
 * Keeps the newest message in sight. The list is drawn from its end, so it stays there while older
 * messages take their places above, and where the user has dragged it. Only a new message moves it.
 */
export function useChatScroll(messages: readonly AssistantMessage[]) {
  const list = useRef<EndListHandle>(null);
  const known = useRef(messages);
  const viewHeight = useRef(0);
  const latest = useRef({ id: '', height: 0, isPlaced: false });
  const [isFar, setFar] = useState(false);

  // Far below a long answer, a new message has no height before it comes into sight.
  useLayoutEffect(() => {
    const newest = messages.at(-1)?.id;
    if (known.current.every(({ id }) => id !== newest)) list.current?.scrollTo(0, false);
    known.current = messages;
  }, [messages]);

  function placeLatest() {
    const { height, isPlaced } = latest.current;
    if (isPlaced || !height || !viewHeight.current) return;
    latest.current.isPlaced = true;
    const offset = Math.max(0, height - viewHeight.current * (1 - TOP));
    list.current?.scrollTo(offset, false);
  }

  return {
    list,
    isFar,
    far: FAR,
    onFar: setFar,
    scrollToLatest: () => list.current?.scrollTo(0, true),
    onHeight(height: number) {
      viewHeight.current = height;
      placeLatest();
    },
    /** Called with each layout of the newest message. Only the first one moves the list. */
    onLatestLayout(id: string, height: number) {
      // An answer that comes under another screen has no height until that has gone.
      if (!height || latest.current.id === id) return;
      latest.current = { id, height, isPlaced: false };
      placeLatest();
    },
  };
}
