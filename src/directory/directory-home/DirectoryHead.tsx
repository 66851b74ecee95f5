/*
 * Draws what scrolls above the businesses: the title with a reload button, the search field, the
 * category grid and, when asked, an intro to the popular businesses. It keeps no state. Props that
 * it does not take for itself go on to `Searchbar`, so the cities and the query stay with the
 * screen.
 */
import { StyleSheet, View } from 'react-native';

import type { BusinessCategory } from '@/core/records/business';
import { useText } from '@/i18n/LocaleProvider';
import { IconTile } from '@/kit/IconTile';
import { ReloadButton } from '@/kit/Refresh';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { CategoriesGrid } from '../categories/CategoriesGrid';
import { SectionIntro } from '../home/SectionIntro';
import type { useHomeRefresh } from '../home/useHomeRefresh';
import { Searchbar } from '../search/Searchbar';

/**
 * Built on the props of `Searchbar`, so one that becomes required there is required here too.
 */
interface Props extends React.ComponentProps<typeof Searchbar> {
  /** Nothing while they are loading. */
  categories?: BusinessCategory[];
  /**
   * The screen gives the same object to its pull to refresh, so the button and the gesture share
   * one state.
   */
  refresh: ReturnType<typeof useHomeRefresh>;
  /** Whether popular businesses follow, in the place of those of each category. */
  leadsToPopular: boolean;
}

/** What stands above the businesses: the search, and the categories. */
export function DirectoryHead({ categories, refresh, leadsToPopular, ...search }: Props) {
  // `undefined` categories keep the heading and the grid in place, since only a length of exactly
  // 0 removes them, as after a search that matches none.
  const text = useText();
  return (
    <View style={styles.head}>
      <Row gap={12}>
        <IconTile
          icon="solar:buildings-2-linear"
          color={ZEZ_COLORS.card}
          background={ZEZ_COLORS.purple}
        />
        <View style={{ flex: 1 }}>
          <Text preset="title" role="heading">
            {text('navigation.businesses')}
          </Text>
          <Text preset="caption">{text('businesses.directoryHint')}</Text>
        </View>
        <ReloadButton {...refresh} />
      </Row>
      <Searchbar {...search} disableRemoteSearch />
      {categories?.length === 0 ? null : (
        <View style={{ gap: 12 }}>
          <SectionHead
            title={text('businesses.browseByCategory')}
            subtitle={text('businesses.browseByCategoryHint')}
          />
          <CategoriesGrid categories={categories} cities={search.cities} />
        </View>
      )}
      {leadsToPopular ? (
        <View style={styles.edge}>
          <SectionIntro
            icon="solar:shop-2-bold"
            title={text('businesses.suggested')}
            subtitle={text('businesses.suggestedHint')}
          />
        </View>
      ) : null}
    </View>
  );
}

/**
 * `edge` takes back the 16 of padding that `head` sets at each side.
 */
const styles = StyleSheet.create({
  head: { gap: 20, paddingHorizontal: 16 },
  // It brings a margin of its own.
  edge: { marginHorizontal: -16 },
});
