import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Backstage } from '@/kit/Backstage';
import { ReloadButton } from '@/kit/Refresh';
import { SectionHead } from '@/kit/SectionHead';

import { CategoriesGrid } from '../categories/CategoriesGrid';
import { keepThose, listRootCategories } from '../categories/directoryCategories';
import { useReveal } from '../pictures/useReveal';
import { HomeCardSectionLoading } from './HomeCardSectionLoading';
import type { BusinessesByCategory } from './useBusinessesByCategory';
import { useDirectoryCategories } from './useDirectoryCategories';
import type { useHomeRefresh } from './useHomeRefresh';

/** How many icons are seen at first. */
const FIRST_ICONS = 10;

/** How long the categories may still take when nothing was there to show. */
const TIME_TO_COME_MS = 3500;

interface Props {
  found: BusinessesByCategory;
  refresh: ReturnType<typeof useHomeRefresh>;
}

/** The categories; of a search, those in which it has found something. */
export function HomeCategories({ found: { isSearch, rows, cities }, refresh }: Props) {
  const text = useText();
  const { categories, isKnown, isLoading } = useDirectoryCategories();
  const icons = listRootCategories(categories)
    .slice(0, FIRST_ICONS)
    .flatMap(({ icon }) => icon ?? []);
  const revealed = useReveal(!isLoading, icons, isKnown ? 0 : TIME_TO_COME_MS);

  const shown = isSearch && rows.data ? keepThose(categories, rows.data) : categories;
  if (!shown.length) return null;
  return (
    <View style={styles.inset}>
      <SectionHead title={text('businesses.browseByCategory')}>
        <ReloadButton {...refresh} />
      </SectionHead>
      <View>
        {/* It has its place before it is seen, so that nothing jumps. */}
        <Backstage hidden={!revealed}>
          <CategoriesGrid categories={shown} cities={cities} />
        </Backstage>
        {revealed ? null : <HomeCardSectionLoading />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { gap: 8, paddingHorizontal: 16 },
});
