/*
 * Loads and shows one page of businesses at a time, with a head, a pager, a panel of filters and a
 * map around it. A reducer holds the filters, which start from the route. `useAskedFilters`
 * derives from them those that are asked for: the query, the head and the pager go by these, while
 * the panel shows the filters as they are being changed. Any change thus runs from a control
 * through the reducer to the query, and comes back as a new list.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useReducer, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { joinPages } from '@/core/api/pages';
import { retryFailed } from '@/core/api/queryClient';
import BottomNavBar, { BAR_HEIGHT } from '@/core/chrome/BottomNavBar';
import { ScreenHead } from '@/core/chrome/ScreenHead';
import type { Business } from '@/core/records/business';
import { useFavourites } from '@/favourites/useFavourites';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { Screen } from '@/kit/Screen';
import { FlatList } from '@/kit/scrolling';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';
import { useBackPress } from '@/platform/useBackPress';

import { BusinessCard } from '../businesses/BusinessCard';
import { BusinessesMapModal } from '../map/BusinessesMapModal';
import { BusinessesPagination } from './BusinessesPagination';
import { BusinessFiltersPanel } from './BusinessFiltersPanel';
import {
  changeFilters,
  CLEAR_FILTERS,
  isNarrowed,
  startFilters,
  type RouteFilters,
} from './businessFilters';
import { businessListQuery } from './businessListQuery';
import { FilteredListHead } from './FilteredListHead';
import { useAskedFilters } from './useAskedFilters';

interface Props {
  /** Another one each time that somebody navigates here. */
  route: RouteFilters;
  /** Where back leads, unless it is a step back in the navigation. */
  onBack?: () => void;
}

/** The businesses of a category or a search, page by page, to be narrowed and sorted. */
export function FilteredBusinessList({ route, onBack }: Props) {
  const text = useText();
  const navigation = useNavigation();
  const { locale } = useLocale();
  // `startFilters` runs for the first route only; later ones reach the reducer through the
  // comparison below.
  const [filters, change] = useReducer(changeFilters, route, startFilters);
  const [shownRoute, setShownRoute] = useState(route);
  // Compared by identity, so navigating here again with the same values starts over too. React
  // renders again at once, before the old list is shown for the new route. `shownRoute` has to be
  // set along with it, or this would repeat without end.
  if (route !== shownRoute) {
    setShownRoute(route);
    change({ route });
  }
  const [filtering, setFiltering] = useState(false);
  const [mapping, setMapping] = useState(false);
  const [barHeight, setBarHeight] = useState(BAR_HEIGHT);
  const scroller = useRef<FlatList<Business>>(null);
  const focused = useIsFocused();
  // Takes the back press only if the caller gave a way back and this screen is in front, and
  // leaves it alone while the panel or the map is open.
  useBackPress(!!onBack && focused && !filtering && !mapping, () => onBack?.());
  useFavourites();

  const asked = useAskedFilters(filters);
  // Behind another screen the list doesn't follow its query, which spares it from rendering
  // unseen.
  const list = useQuery({ ...businessListQuery(asked, locale), subscribed: focused });
  // It stays when a page can't be loaded, so that the others can be tried.
  const [lastPage, setLastPage] = useState(1);
  // The comparison keeps this from setting state in every render. If page 3 of 7 fails, there is
  // no data, so 7 stays and the pager still offers the other pages.
  if (list.data && list.data.meta.lastPage !== lastPage) setLastPage(list.data.meta.lastPage);
  // The query gives a single page, so it is wrapped into a list for `joinPages`, which gets
  // undefined until there is one.
  const businesses = joinPages(list.data && [list.data], ({ id }) => id);

  // With 7 pages, 0 and 8 are ignored. The pager stands at the end of the list, so without the
  // scroll the reader would be left down there on the new page.
  function showPage(page: number) {
    if (page < 1 || page > lastPage) return;
    change({ page });
    scroller.current?.scrollToOffset({ offset: 0 });
  }

  // An empty list has three meanings, told apart in this order: still loading, failed, or nothing
  // found. Only the last offers to clear the filters, and only if some are set. The pager is left
  // out just while loading, so it stays after a failure. The head gets the searched words as long
  // as they are still those of the route. The map shows the businesses of the current page, not of
  // the whole result.
  return (
    <Screen>
      <ScreenHead title={text('businesses.title')} onBack={onBack} />
      <FlatList
        ref={scroller}
        data={businesses}
        keyExtractor={({ id }, i) => String(id ?? i)}
        renderItem={({ item }) => <BusinessCard business={item} />}
        initialNumToRender={4}
        maxToRenderPerBatch={4}
        windowSize={7}
        contentContainerStyle={[styles.list, { paddingBottom: barHeight + 16 }]}
        ListHeaderComponent={
          <FilteredListHead
            filters={asked}
            onChange={change}
            searchedFor={route.search === asked.search ? route.search : undefined}
            onFilter={() => setFiltering(true)}
            onMap={() => setMapping(true)}
          />
        }
        ListEmptyComponent={
          list.isPending ? (
            <ListSkeleton />
          ) : list.isError ? (
            <LoadFailure title={text('errors.networkError')} onRetry={() => void retryFailed()} />
          ) : (
            <Notice
              icon="solar:box-linear"
              title={text('businesses.noResults')}
              button={
                isNarrowed(asked)
                  ? { text: text('businesses.clearFilters'), onPress: () => change(CLEAR_FILTERS) }
                  : undefined
              }
            />
          )
        }
        ListFooterComponent={
          list.isPending ? null : (
            <BusinessesPagination page={asked.page} lastPage={lastPage} onPage={showPage} />
          )
        }
      />
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
      <BusinessFiltersPanel
        open={filtering}
        filters={filters}
        onChange={change}
        onClose={() => setFiltering(false)}
      />
      <BusinessesMapModal
        visible={mapping}
        businesses={businesses}
        onClose={() => setMapping(false)}
      />
    </Screen>
  );
}

/**
 * Placeholders for the first load, as wide as the list and with the corners of a large card.
 */
const ListSkeleton = () => (
  <View style={{ gap: 16 }}>
    {Array.from({ length: 3 }, (_, i) => (
      <Skeleton key={i} width="100%" height={340} radius={config.radius.large} />
    ))}
  </View>
);

/**
 * The bottom padding is missing here because it follows the measured height of the navigation bar,
 * which would otherwise cover the pager.
 */
const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 16 },
});
