import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';

import type { MissingChoice } from './configureItem';

export type Sections = ReturnType<typeof useSections>;

const ROOM_ABOVE = 16;

/** Leads to the sections of a sheet, and says in one of them which choice is missing there. */
export function useSections(
  scroller: RefObject<ScrollView | null>,
  /** All that is scrolled. */
  content: RefObject<View | null>,
  /** What the item lacks at this moment: a complaint is settled as soon as its choice is made. */
  lacking: MissingChoice | null,
) {
  const text = useText();
  const views = useRef<Record<string, View | null>>({});
  const offset = useRef(0);
  const [missing, setMissing] = useState<MissingChoice | null>(null);

  function scrollTo(y: number) {
    offset.current = y;
    scroller.current?.scrollTo({ y });
  }

  function showFrom(section: string, isAway: (top: number) => boolean = () => true) {
    if (!content.current) return;
    views.current[section]?.measureLayout(content.current, (_x, y) => {
      const top = Math.max(0, y - ROOM_ABOVE);
      if (isAway(top)) scrollTo(top);
    });
  }

  const showMissing = useEffectEvent(() => missing && showFrom(missing.section));
  useEffect(() => void showMissing(), [missing]);

  return {
    /** For each section. */
    place: (name: string) => ({
      ref: (view: View | null) => {
        views.current[name] = view;
      },
      problem:
        missing?.section === name && lacking?.section === name
          ? text(`menuPage.${lacking.message}`)
          : undefined,
      isSettled: missing?.section === name && lacking?.section !== name,
    }),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.y;
    },
    /** Leads there each time, also when nothing has changed since. */
    lookAt: (choice: MissingChoice) => setMissing({ ...choice }),
    /** For the next piece of it, which begins without a word on what was missing in this one. */
    forgetMissing: () => setMissing(null),
    /** A section whose content has changed is read from its beginning. */
    beginAgain: (section: string) => showFrom(section, (top) => offset.current > top),
    scrollToTop: () => scrollTo(0),
  };
}
