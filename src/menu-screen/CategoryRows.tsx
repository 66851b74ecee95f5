/*
 * Lists the categories as rows below a header, and hands the props it doesn't use itself on to
 * each MenuCategoryRow.
 */
import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import type { MenuCategory } from '@/core/records/menuItem';
import { FlatList } from '@/kit/scrolling';

import { MenuCategoryRow } from './cards/MenuCategoryRow';

interface Props extends Omit<ComponentProps<typeof MenuCategoryRow>, 'category'> {
  categories: readonly MenuCategory[];
  header: ReactElement;
  footRoom: number;
}

/** What the menu itself brought of each category, for when the list of all products can't be loaded. */
export function CategoryRows({ categories, header, footRoom, ...row }: Props) {
  // Rows are drawn two at a time, and a window of 3 keeps about one screen above and one below the
  // visible one.
  return (
    <FlatList
      data={categories}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <MenuCategoryRow category={item} {...row} />}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={styles.header}
      initialNumToRender={2}
      maxToRenderPerBatch={2}
      windowSize={3}
      contentContainerStyle={[styles.content, { paddingBottom: footRoom }]}
    />
  );
}

/**
 * The header's -16 cancels the content's padding of 16, so the header reaches both edges while the
 * rows stay inset.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  header: { marginHorizontal: -16 },
});
