import { useRef, useState, type RefObject } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';

import { useText } from '@/i18n/LocaleProvider';

import type { MissingChoice } from './configureItem';

export type Sections = ReturnType<typeof useSections>;

const ROOM_ABOVE = 16;

/** How near the head of the sheet the similar items have to come for its foot to make room. */
const NEAR_SIMILAR = 88;

/** Where the sections of a sheet stand, and what is said in the one where a choice is missing. */
export function useSections(scroller: RefObject<ScrollView | null>) {
  const text = useText();
  const tops = useRef<Record<string, number>>({});
  const offset = useRef(0);
  const [missing, setMissing] = useState<MissingChoice | null>(null);
  const [isFootShown, setFootShown] = useState(true);

  const keepTop =
    (name: string) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      tops.current[name] = nativeEvent.layout.y;
    };

  function scrollTo(y: number) {
    offset.current = y;
    scroller.current?.scrollTo({ y });
  }

  /** Sections stand in a card of their own. Nothing is known of one that isn't drawn yet. */
  function showFrom(section: string, isAway: (top: number) => boolean = () => true) {
    const { card, [section]: place } = tops.current;
    if (card === undefined || place === undefined) return;
    const top = Math.max(0, card + place - ROOM_ABOVE);
    if (isAway(top)) scrollTo(top);
  }

  return {
    isFootShown,
    /** On the card that holds the sections, and on what stands beside it. */
    keepTop,
    /** On each section. */
    place: (name: string) => ({
      onLayout: keepTop(name),
      problem: missing?.section === name ? text(`menuPage.${missing.message}`) : undefined,
    }),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.y;
      const { similar = Infinity } = tops.current;
      setFootShown(offset.current < Math.max(0, similar - NEAR_SIMILAR));
    },
    lookAt(choice: MissingChoice) {
      setMissing(choice);
      showFrom(choice.section);
    },
    /** A section whose content has changed is read from its beginning. */
    beginAgain: (section: string) => showFrom(section, (top) => offset.current > top),
    scrollToTop: () => scrollTo(0),
  };
}
