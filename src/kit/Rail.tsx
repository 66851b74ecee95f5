import type { ReactElement } from 'react';
import { FlatList } from 'react-native';

interface Props<Item> {
  items: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  itemWidth: number;
  gap?: number;
  /** The space before the first item and behind the last one. */
  inset?: number;
}

/** A row of cards that runs on beyond the screen's edge, in the reading direction. */
export function Rail<Item>({
  items,
  keyOf,
  renderItem,
  itemWidth,
  gap = 12,
  inset = 16,
}: Props<Item>) {
  return (
    <FlatList
      horizontal
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => renderItem(item, index)}
      getItemLayout={(_, index) => ({
        index,
        length: itemWidth,
        offset: inset + index * (itemWidth + gap),
      })}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap, paddingHorizontal: inset }}
    />
  );
}
