/*
 * Draws the directory page as one virtualised list. The chosen cities and the typed query are
 * state here; `useDirectory` turns them into parts, and a part is drawn as the slider of one
 * category or as a grid of at most two businesses. The search field sits in the list's header,
 * `DirectoryHead`, and reports back through the setters, so a change there runs the hook again.
 * While popular businesses stand in for the categories, the list also gets tighter gaps, an intro
 * and a footer.
 */
import { useNavigation } from '@react-navigation/native';
import { startTransition, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import BottomNavBar, { BAR_HEIGHT } from '@/core/chrome/BottomNavBar';
import Header from '@/core/chrome/Header';
import { ListEnd } from '@/core/chrome/ListEnd';
import { openTab } from '@/core/navigation/openTab';
import type { City } from '@/core/records/city';
import { useFavourites } from '@/favourites/useFavourites';
import { useText } from '@/i18n/LocaleProvider';
import { PullToRefresh } from '@/kit/Refresh';
import { Screen } from '@/kit/Screen';
import { FlatList } from '@/kit/scrolling';

import { BusinessGrid } from '../businesses/BusinessGrid';
import { BusinessSlider } from '../businesses/BusinessSlider';
import { NoBusinesses } from '../businesses/NoBusinesses';
import { useHomeRefresh } from '../home/useHomeRefresh';
import { DirectoryHead } from './DirectoryHead';
import { useDirectory, type DirectoryPart } from './useDirectory';

/** All businesses, not only those with a menu: to be searched, and by category. */
export function BusinessesHomeScreen() {
  const text = useText();
  const navigation = useNavigation();
  const [cities, setCities] = useState<readonly City[]>([]);
  const [query, setQuery] = useState('');
  // A first value until `BottomNavBar` reports its own height; the list's bottom padding follows
  // it, with 16 to spare.
  const [barHeight, setBarHeight] = useState(BAR_HEIGHT);
  const { rows, popular, parts, categories, searchable } = useDirectory(cities, query);
  const refresh = useHomeRefresh();
  useFavourites();

  // The `category` key tells the two shapes apart and narrows the type. Opening category 5 sends
  // `categoryId: 5` along with the cities chosen here.
  const drawPart = (part: DirectoryPart) =>
    'category' in part ? (
      <BusinessSlider
        category={part.category}
        linkText={text('businesses.viewBusinesses')}
        onOpen={({ id: categoryId }) =>
          openTab(navigation, {
            screen: 'BusinessesTab',
            params: { categoryId, cities, fromDirectory: true },
          })
        }
      />
    ) : (
      <BusinessGrid businesses={part.businesses} />
    );

  return (
    <Screen>
      <Header />
      <FlatList
        data={parts}
        keyExtractor={keyOf}
        renderItem={({ item }) => drawPart(item)}
        showsVerticalScrollIndicator={false}
        initialNumToRender={2}
        maxToRenderPerBatch={1}
        // They are few: drawn once, they stay, and cost a scrolling page nothing more.
        windowSize={13}
        refreshControl={<PullToRefresh {...refresh} />}
        contentContainerStyle={[
          styles.page,
          popular.isShown && styles.grid,
          { paddingBottom: barHeight + 16 },
        ]}
        ListHeaderComponent={
          <DirectoryHead
            cities={cities}
            onCitiesChange={setCities}
            // The list follows when the letter is seen.
            onQueryChange={(next) => startTransition(() => setQuery(next))}
            busy={rows.isPlaceholderData}
            suggestionData={searchable}
            categories={categories}
            refresh={refresh}
            leadsToPopular={popular.isShown && parts.length > 0}
          />
        }
        ListEmptyComponent={<NoBusinesses list={popular.isShown ? popular.list : rows} />}
        ListFooterComponent={
          popular.isShown ? (
            <View style={styles.end}>
              <ListEnd list={popular.list} moreText={text('businesses.loadMore')} />
            </View>
          ) : null
        }
      />
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
    </Screen>
  );
}

/**
 * A pair of businesses 7 and 9 gets the key "7"; without an id the position stands in. Ids of
 * categories and businesses cannot clash, as `useDirectory` builds a list of one kind or of the
 * other.
 */
const keyOf = (part: DirectoryPart, i: number) =>
  String('category' in part ? (part.category.id ?? i) : (part.businesses[0]?.id ?? i));

/**
 * `grid` follows `page` in the style array, so its gap of 12 replaces the 28 between sliders and
 * sets the pairs as close as rows of one grid.
 */
const styles = StyleSheet.create({
  page: { gap: 28, paddingTop: 12 },
  grid: { gap: 12 },
  end: { paddingHorizontal: 16 },
});
