/*
 * Builds the home page and holds what its parts share. `Searchbar` changes the cities and the
 * query, `useBusinessesByCategory` turns both into `found`, and this one result goes to
 * `HomeCategories` and `HomeSections`, so the two agree on what was searched. One refresh object
 * likewise serves the pull gesture and the reload button of the categories.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import BottomNavBar, { BAR_HEIGHT } from '@/core/chrome/BottomNavBar';
import Header from '@/core/chrome/Header';
import { notePageMotion } from '@/core/navigation/pageMotion';
import type { City } from '@/core/records/city';
import { useFavourites } from '@/favourites/useFavourites';
import { useContentLanguage } from '@/i18n/LocaleProvider';
import { PullToRefresh } from '@/kit/Refresh';
import { Screen } from '@/kit/Screen';
import { ScrollView } from '@/kit/scrolling';

import { BannerSlider } from '../banners/BannerSlider';
import { PalvoBanner } from '../banners/PalvoBanner';
import { Searchbar } from '../search/Searchbar';
import { HomeStories } from '../stories/HomeStories';
import { HomeCategories } from './HomeCategories';
import { homeQueries } from './homeData';
import { HomeSections } from './HomeSections';
import { useBusinessesByCategory } from './useBusinessesByCategory';
import { useHomeRefresh } from './useHomeRefresh';

/** All ways into the directory on one page. */
export default function HomeScreen() {
  const navigation = useNavigation();
  const language = useContentLanguage();
  // Empty stands for all cities.
  const [cities, setCities] = useState<readonly City[]>([]);
  const [query, setQuery] = useState('');
  const [barHeight, setBarHeight] = useState(BAR_HEIGHT);
  // `subscribed` follows the focus, so new slides do not redraw this screen while another is in
  // front; it catches up when it is focused again.
  const slides = useQuery({ ...homeQueries.slides(language), subscribed: useIsFocused() });
  const found = useBusinessesByCategory({ cities, query });
  const refresh = useHomeRefresh();
  // What lies further down is drawn when the page is there.
  const isDrawn = useDeferredValue(true, false);
  useFavourites();

  // `isDrawn` is false in the first render and turns true in a deferred one after it, so mounting
  // `HomeSections` does not hold up the parts above.
  return (
    <Screen>
      <Header leftAction="addresses" />
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh {...refresh} />}
        onScroll={notePageMotion}
        scrollEventThrottle={100}
        contentContainerStyle={[styles.page, { paddingBottom: barHeight + 16 }]}
      >
        <HomeStories />
        <BannerSlider slides={slides.data ?? []} autoplayDelay={5000} />
        <View style={styles.inset}>
          <Searchbar
            cities={cities}
            onCitiesChange={setCities}
            onQueryChange={setQuery}
            busy={found.rows.isPlaceholderData}
          />
        </View>
        <View style={styles.inset}>
          <PalvoBanner />
        </View>
        <HomeCategories found={found} refresh={refresh} />
        {isDrawn ? <HomeSections found={found} /> : null}
      </ScrollView>
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
    </Screen>
  );
}

/**
 * The side padding is in `inset` and not in `page`, so that the stories and the banner slider can
 * use the full width.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingTop: 12 },
  inset: { paddingHorizontal: 16 },
});
