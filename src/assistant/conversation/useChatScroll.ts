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
  /** The newest message, until it has its place. */
  const newcomer = useRef<{ id?: string; height: number } | null>({
    id: messages.at(-1)?.id,
    height: 0,
  });
  const [isFar, setFar] = useState(false);

  // Far below a long answer, a new message has no height before it comes into sight.
  useLayoutEffect(() => {
    const newest = messages.at(-1)?.id;
    if (known.current.every(({ id }) => id !== newest)) {
      newcomer.current = { id: newest, height: 0 };
      list.current?.scrollTo(0, false);
    }
    known.current = messages;
  }, [messages]);

  function placeNewcomer() {
    if (!newcomer.current?.height || !viewHeight.current) return;
    const offset = Math.max(0, newcomer.current.height - viewHeight.current * (1 - TOP));
    newcomer.current = null;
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
      placeNewcomer();
    },
    /**
     * Called with each layout of the last message. Only the first one moves the list, and none of a
     * message that is the last once more, since the notice below it has gone.
     */
    onLatestLayout(id: string, height: number) {
      if (newcomer.current?.id !== id) return;
      // An answer that comes under another screen has no height until that has gone.
      newcomer.current.height = height;
      placeNewcomer();
    },
  };
}
