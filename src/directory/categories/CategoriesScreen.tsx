/*
 * Shows the subcategories of the category named in the route, and leads from each to the
 * businesses tab. The query is keyed by the slug and the language, and its result decides between
 * placeholders, tiles, a failure with a retry, and a notice that nothing was found. Whichever way
 * is taken to the businesses, the cities and the origin from the route go along.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import { openTab } from '@/core/navigation/openTab';
import type { RootParams } from '@/core/navigation/routes';
import type { Id } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { Screen } from '@/kit/Screen';
import { ScrollView } from '@/kit/scrolling';

import { CategoryTile, CategoryTileSkeletons } from './CategoryTile';
import { subcategoriesQuery } from './subcategories';

/** The categories below one of the directory's. */
export default function CategoriesScreen() {
  const text = useText();
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { locale } = useLocale();
  // The app's own links name a category; one from outside may not.
  const {
    categorySlug = '',
    categoryName,
    cities,
    fromDirectory,
  } = useRoute<RouteProp<RootParams, 'Categories'>>().params ?? {};
  // Without a slug the query never runs and isLoading stays false, so the screen goes straight to
  // the notice. If a later fetch fails while data is present, the tiles stay and no failure is
  // shown.
  const { data, isLoading, isError, refetch } = useQuery({
    ...subcategoriesQuery(categorySlug, locale),
    enabled: !!categorySlug,
  });
  // The name from the link fills the title until the server's answer arrives, and remains if that
  // has none in this language.
  const name = data?.main?.name[locale] || categoryName || '';
  // In Arabic and Kurdish, a dash parts it from the name.
  const subcategories = text('categoryPage.subcategories');
  // Leaving out the id opens the tab without a chosen category.
  const showBusinesses = (categoryId?: Id) =>
    openTab(navigation, { screen: 'BusinessesTab', params: { categoryId, cities, fromDirectory } });

  // With no name in front of it, the title loses its leading dash.
  return (
    <Screen>
      <ScreenHead
        title={name ? `${name} ${subcategories}` : subcategories.replace(/^– /, '')}
        subtitle={text('categoryPage.chooseSubcategory')}
      />
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 24 }]}>
        <View style={styles.tiles}>
          {isLoading ? <CategoryTileSkeletons count={6} /> : null}
          {data?.categories.map((category) => (
            <CategoryTile
              key={category.id}
              category={category}
              onPress={({ id }) => showBusinesses(id)}
            />
          ))}
        </View>
        {isError && !data ? (
          <LoadFailure title={text('errors.networkError')} onRetry={() => void refetch()} />
        ) : null}
        {!isLoading && !isError && !data?.categories.length ? (
          <Notice
            icon="solar:shop-2-linear"
            title={text('search.noResults')}
            button={{
              text: text('home.viewAllCenters'),
              // Offers the businesses of the main category itself; its id is undefined when no
              // answer names one.
              onPress: () => showBusinesses(data?.main?.id),
            }}
          />
        ) : null}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingTop: 8 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
});
