import { StyleSheet } from 'react-native';

import type { BusinessCategory } from '@/core/records/business';
import { Card } from '@/kit/Card';

import { CategoryTile, CategoryTileSkeletons } from './CategoryTile';
import { listRootCategories } from './directoryCategories';
import { useDirectoryOpening } from './useDirectoryOpening';

/** The main categories of the directory; nothing while they are loading. */
export function CategoriesGrid({ categories }: { categories?: BusinessCategory[] }) {
  const { openCategory, prepareCategory, ageGate } = useDirectoryOpening();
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

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12,
    padding: 12,
  },
});
