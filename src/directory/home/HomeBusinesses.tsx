/*
 * Chooses what the home page shows of its businesses from the state of one query. Rows become
 * sliders, and an empty answer outside a search brings in the popular businesses. Otherwise
 * `NoBusinesses` receives the query. The popular ones have a component of their own, so they are
 * asked for only once they are needed.
 */
import { useNavigation } from '@react-navigation/native';
import { useInfiniteQuery } from '@tanstack/react-query';
import { View } from 'react-native';

import { joinPages } from '@/core/api/pages';
import { openTab } from '@/core/navigation/openTab';
import { useContentLanguage, useText } from '@/i18n/LocaleProvider';

import { BusinessGrid } from '../businesses/BusinessGrid';
import { BusinessSlider } from '../businesses/BusinessSlider';
import { NoBusinesses } from '../businesses/NoBusinesses';
import { popularBusinessesQuery } from '../businesses/popularBusinesses';
import { SectionIntro } from './SectionIntro';
import type { BusinessesByCategory } from './useBusinessesByCategory';

/**
 * Of nine categories, the last three get no slider.
 */
const MOST_SLIDERS = 6;
const MOST_POPULAR = 10;

/** The businesses of the first categories, or what a search has found. */
export function HomeBusinesses({ isSearch, rows, cities }: BusinessesByCategory) {
  const text = useText();
  const navigation = useNavigation();
  // An empty list differs from no data yet: while the rows load, `data` is undefined and the next
  // line applies, so the popular businesses are not requested too early. A search without results
  // goes there as well.
  if (rows.data?.length === 0 && !isSearch) return <PopularBusinesses />;
  if (!rows.data?.length) return <NoBusinesses list={rows} />;
  return (
    <View style={{ gap: 24 }}>
      {rows.data.slice(0, MOST_SLIDERS).map((row) => (
        <BusinessSlider
          key={row.id ?? row.slug}
          category={row}
          linkText={text('home.viewAllCenters')}
          onOpen={({ id }) =>
            openTab(navigation, { screen: 'BusinessesTab', params: { categoryId: id, cities } })
          }
        />
      ))}
    </View>
  );
}

/** Stands in while no category has businesses. */
function PopularBusinesses() {
  const text = useText();
  const language = useContentLanguage();
  // Needs no `enabled`, as this component mounts only when the list is wanted.
  const list = useInfiniteQuery(popularBusinessesQuery(language));
  const businesses = joinPages(list.data?.pages, ({ id }) => id);
  if (!businesses.length) return <NoBusinesses list={list} />;
  return (
    <View style={{ gap: 16 }}>
      <SectionIntro
        badge={text('home.recommendedForYou')}
        icon="solar:star-fall-linear"
        title={text('home.mostPopularCenters')}
        subtitle={text('home.mostPopularCentersDesc')}
      />
      <BusinessGrid businesses={businesses.slice(0, MOST_POPULAR)} />
    </View>
  );
}
