import { useLayoutEffect, useRef, useState } from 'react';

import type { EndListHandle } from '@/platform/EndList';

import type { AssistantMessage } from './messages';

/** Whoever has scrolled so far up finds a button that leads back to the newest message. */
const FAR = 260;
/** A long answer is read from its start, which then stands a little below the top. */
const TOP = 0.08;

/**
 * Keeps the newest message in sight. The list is drawn from its end, so it stays there while older
 * messages take their places above, and where the user has dragged it. Only a new message moves it,
 * and not even that when it says that something is in the cart: the finger may be on the next thing.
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
  /** The newest message, when the list keeps still above it. */
  const quiet = useRef<{ id: string; height: number } | null>(null);
  /** How far above the end the newest message was put. */
  const place = useRef(0);
  const [isFar, setFar] = useState(false);

  // Far below a long answer, a new message has no height before it comes into sight.
  useLayoutEffect(() => {
    const newest = messages.at(-1);
    if (newest && known.current.every(({ id }) => id !== newest.id)) {
      const isQuiet = newest.role === 'status';
      quiet.current = isQuiet ? { id: newest.id, height: 0 } : null;
      if (!isQuiet) {
        newcomer.current = { id: newest.id, height: 0 };
        list.current?.scrollTo(0, false);
      }
    }
    known.current = messages;
  }, [messages]);

  function placeNewcomer() {
    if (!newcomer.current?.height || !viewHeight.current) return;
    const offset = Math.max(0, newcomer.current.height - viewHeight.current * (1 - TOP));
    newcomer.current = null;
    place.current = offset;
    list.current?.scrollTo(offset, false);
  }

  /** The end has moved away by so much, and nothing else may. */
  function keepStill(growth: number) {
    place.current += growth;
    list.current?.scrollBy(growth);
  }

  return {
    list,
    isFar,
    far: FAR,
    onFar: setFar,
    scrollToLatest: () => list.current?.scrollTo(place.current, true),
    onHeight(height: number) {
      // With the first thing in the cart, its bar comes.
      if (quiet.current) keepStill(viewHeight.current - height);
      viewHeight.current = height;
      placeNewcomer();
    },
    /**
     * Called with each layout of the last message. Only the first one moves the list, and none of a
     * message that is the last once more, since the notice below it has gone.
     */
    onLatestLayout(id: string, height: number) {
      if (quiet.current?.id === id) {
        keepStill(height - quiet.current.height);
        quiet.current.height = height;
      }
      if (newcomer.current?.id !== id) return;
      // An answer that comes under another screen has no height until that has gone.
      newcomer.current.height = height;
      placeNewcomer();
    },
  };
}
