import { StyleSheet, View } from 'react-native';

import { resolveMediaUrl } from '@/core/api/backendAddresses';

import { CategoriesGrid } from '../categories/CategoriesGrid';
import { listRootCategories } from '../categories/directoryCategories';
import { useReveal } from '../pictures/useReveal';
import { HomeCardSectionLoading } from './HomeCardSectionLoading';
import type { BusinessesByCategory } from './useBusinessesByCategory';
import { useDirectoryCategories } from './useDirectoryCategories';

/** How many icons are seen at first. */
const FIRST_ICONS = 10;

/** How long the categories may still take when nothing was there to show. */
const TIME_TO_COME_MS = 3500;

/** The categories; of a search, those in which it has found something. */
export function HomeCategories({ found: { isSearch, rows } }: { found: BusinessesByCategory }) {
  const { categories, isKnown, isLoading } = useDirectoryCategories();
  const icons = listRootCategories(categories)
    .slice(0, FIRST_ICONS)
    .flatMap(({ icon }) => resolveMediaUrl(icon) ?? []);
  const revealed = useReveal(!isLoading, icons, isKnown ? 0 : TIME_TO_COME_MS);

  const foundIds = new Set(rows.data?.map(({ id }) => String(id)));
  const shown =
    isSearch && rows.data ? categories.filter(({ id }) => foundIds.has(String(id))) : categories;
  if (isSearch && !shown.length) return null;
  return (
    <View style={styles.inset}>
      {/* It has its place before it is seen, so that nothing jumps. */}
      <View style={!revealed && styles.hidden} aria-hidden={!revealed}>
        <CategoriesGrid categories={shown} />
      </View>
      {revealed ? null : <HomeCardSectionLoading />}
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 16 },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
