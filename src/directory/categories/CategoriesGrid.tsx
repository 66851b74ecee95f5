/*
 * Shows the root categories as wrapping tiles inside a card, with six placeholders while the list
 * is undefined. An empty list is not treated as loading and leaves the card without tiles.
 * Pressing a tile is handled by the directory's opening hook, which is given the cities and also
 * supplies the age gate rendered after the tiles.
 */
import { StyleSheet } from 'react-native';

import type { BusinessCategory } from '@/core/records/business';
import type { City } from '@/core/records/city';
import { Card } from '@/kit/Card';

import { CategoryTile, CategoryTileSkeletons } from './CategoryTile';
import { listRootCategories } from './directoryCategories';
import { useDirectoryOpening } from './useDirectoryOpening';

interface Props {
  /** Nothing while they are loading. */
  categories?: BusinessCategory[];
  /** The cities that the customer is looking at; none for all. */
  cities?: readonly City[];
}

/** The main categories of the directory. */
export function CategoriesGrid({ categories, cities }: Props) {
  const { openCategory, prepareCategory, ageGate } = useDirectoryOpening(cities);
  return (
    <Card style={styles.grid}>
      {categories ? (
        listRootCategories(categories).map((category) => (
          <CategoryTile
            key={category.id ?? category.slug}
            category={category}
            onPressIn={prepareCategory}
            onPress={openCategory}
          />
        ))
      ) : (
        <CategoryTileSkeletons count={6} />
      )}
      {ageGate}
    </Card>
  );
}

/**
 * The tiles are 48% wide, so space-between makes the gap between two columns and only the rows
 * need one.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12,
    padding: 12,
  },
});
