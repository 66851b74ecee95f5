/*
 * Puts the page's content into a scroller and the choice of the city beside it. The content
 * reports where the businesses stand, a ref remembers it, and a picked city scrolls there. Whether
 * the sheet is open is the parent's to say, through choosingCity and the two callbacks.
 */
import { useEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { notePageMotion } from '@/core/navigation/pageMotion';
import { useInFront } from '@/core/navigation/useInFront';
import type { City } from '@/core/records/city';
import { chooseCity } from '@/directory/cities/cityChoice';
import { CitySheet } from '@/directory/cities/CitySheet';
import { useMenusCity } from '@/directory/cities/menusCity';
import { forgetFailedPictures } from '@/directory/pictures/failedPictures';
import { ScrollView } from '@/kit/scrolling';

import { MenusHeaderContent } from './MenusHeaderContent';

/** The bottom bar floats over the foot of the page. */
const ROOM_FOR_BAR = 112;

/**
 * How long pick waits before it scrolls. The place is read only after the wait, so a layout that
 * moves the businesses meanwhile still counts.
 */
const SHEET_CLOSES_MS = 250;

export interface MenusPageProps {
  choosingCity: boolean;
  onChooseCity: () => void;
  onCityChosen: () => void;
}

/** All between the header and the bottom bar, and the choice of the city. */
export function MenusPage({ choosingCity, onChooseCity, onCityChosen }: MenusPageProps) {
  const { bottom } = useSafeAreaInsets();
  const city = useMenusCity((state) => state.city);
  const scroller = useRef<ScrollView>(null);
  // A ref and not state, as a new position needs no redraw.
  const businessesAt = useRef(0);

  // The network may be back by then.
  const inFront = useInFront();
  useEffect(() => {
    if (inFront) forgetFailedPictures();
  }, [inFront]);

  // Null is a choice too: it closes the sheet and is stored like a city, but the page stays where
  // it is.
  function pick(picked: City | null) {
    onCityChosen();
    chooseCity(picked);
    const showBusinesses = () =>
      scroller.current?.scrollTo({ y: businessesAt.current, animated: true });
    if (picked) setTimeout(showBusinesses, SHEET_CLOSES_MS);
  }

  return (
    <>
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        onScroll={notePageMotion}
        scrollEventThrottle={100}
        contentContainerStyle={{ paddingBottom: bottom + ROOM_FOR_BAR }}
      >
        <MenusHeaderContent
          onChooseCity={onChooseCity}
          onBusinessesMove={(y) => (businessesAt.current = y)}
        />
      </ScrollView>
      <CitySheet open={choosingCity} city={city} onPick={pick} onClose={onCityChosen} />
    </>
  );
}
