/*
 * Joins the route's category, a city and a search into one paged list of businesses. The head, the
 * rows, the loading and empty states and the foot are all parts of one FlatList, so they scroll
 * together. The search held here is the submitted one; words still being typed live in the head.
 * The city can be changed from the head or from the empty state, and both open the same sheet.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { joinPages, loadNextPage } from '@/core/api/pages';
import { ListEnd } from '@/core/chrome/ListEnd';
import type { RootParams } from '@/core/navigation/routes';
import { useFavourites } from '@/favourites/useFavourites';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Screen } from '@/kit/Screen';
import { FlatList } from '@/kit/scrolling';

import { useMenuOpening } from '../businesses/useMenuOpening';
import { isVipSmokersCategory } from '../categories/categoryOpening';
import { CitySheet } from '../cities/CitySheet';
import { useListCity } from '../cities/useListCity';
import { CategoryBusinessCard, CategoryBusinessSkeleton } from './CategoryBusinessCard';
import { categoryBusinessesQuery, internalMenusQuery } from './categoryBusinesses';
import { CategoryListHead } from './CategoryListHead';
import { EmptyCategoryList } from './CategoryListStates';
import { useCategoryTitle } from './useCategoryTitle';

/** The businesses of one category, in one city or in all, to search and to open. */
export default function CategoryBusinessesScreen() {
  const text = useText();
  const { locale } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const { params = {} } = useRoute<RouteProp<RootParams, 'CategoryBusinesses'>>();
  const { city, chooseCity } = useListCity(params.selectedCity);
  const [search, setSearch] = useState('');
  /** Another one begins with an empty field. */
  const [searchRound, setSearchRound] = useState(0);
  const [choosing, setChoosing] = useState(false);
  useFavourites();

  const title = useCategoryTitle(params);
  const { categoryId, category } = params;
  // `useCategoryOpening` asks for the age before it comes here with a smokers' category, and this
  // passes the answer on to the menus. Without a category in the parameters it is false.
  const { onPress, onPressIn } = useMenuOpening({
    isOver21: !!category && isVipSmokersCategory(category),
  });
  // An undefined city isn't settled yet, so the query waits instead of loading a list that would
  // soon be replaced. Null is settled and stands for no particular city. A waiting query counts as
  // pending, so the placeholders show meanwhile.
  const list = useInfiniteQuery({
    ...categoryBusinessesQuery({ language: locale, categoryId, city: city ?? null, search }),
    enabled: city !== undefined,
  });
  // The businesses don't wait for this: until it arrives, or if it fails, the list is empty and no
  // card has the mark. Its entries are compared as strings, hence the `String` around the business
  // id below.
  const internalMenus = useQuery(internalMenusQuery(locale)).data ?? [];
  const rows = joinPages(list.data?.pages, ({ key }) => key);
  const openCityChoice = () => setChoosing(true);

  // The head's field copies `searched` only when it is mounted. Emptying the search alone would
  // load the full list but leave the old words in the field. The raised round changes the head's
  // key, say from 0 to 1, so React mounts it anew with an empty field.
  function clearSearch() {
    setSearch('');
    setSearchRound(searchRound + 1);
  }

  // The next page is asked for when the end is within 0.45 of the list's visible length: 360
  // points ahead on a list 800 high. A row with an empty key is known by its index instead.
  return (
    <Screen>
      <FlatList
        data={rows}
        keyExtractor={({ key }, i) => key || String(i)}
        renderItem={({ item }) => (
          <CategoryBusinessCard
            row={item}
            hasInternalMenu={internalMenus.includes(String(item.business.id))}
            onNavigate={onPress}
            onPressIn={onPressIn}
          />
        )}
        onEndReachedThreshold={0.45}
        onEndReached={() => loadNextPage(list)}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
        ListHeaderComponent={
          <CategoryListHead
            title={title}
            city={city ?? null}
            onCityPress={openCityChoice}
            key={searchRound}
            searched={search}
            onSearch={setSearch}
          />
        }
        ListEmptyComponent={
          list.isPending ? (
            <CategoryBusinessSkeleton />
          ) : (
            <EmptyCategoryList
              failed={list.isError}
              searched={!!search}
              hasCity={!!city?.id}
              onRetry={() => void list.refetch()}
              onCityPress={openCityChoice}
              onClearSearch={clearSearch}
            />
          )
        }
        ListFooterComponent={<ListEnd list={list} moreText={text('menus.loadMoreBusinesses')} />}
      />
      <CitySheet
        open={choosing}
        city={city ?? null}
        onPick={(picked) => {
          setChoosing(false);
          chooseCity(picked);
        }}
        onClose={() => setChoosing(false)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16 },
});
