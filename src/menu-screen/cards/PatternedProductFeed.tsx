import { StyleSheet, View } from 'react-native';

import type { MenuCurrency } from '@/catalogue/prices';
import { getItemIdentity } from '@/catalogue/renderableItems';
import type { MenuItem } from '@/core/records/menuItem';
import { useFrameSize } from '@/platform/useFrameSize';

import {
  CARD_DISTANCE,
  getCardSize,
  PATTERNED_COLUMN_OFFSETS,
  PRODUCT_GRID_COLUMNS,
  PRODUCT_GRID_GAP,
} from './cardSize';
import { MenuItemCard } from './MenuItemCard';

interface Props {
  /** Few enough to be drawn all at once. */
  items?: readonly MenuItem[];
  businessId: string;
  currency: MenuCurrency;
  isFashion: boolean;
  onAdd: (item: MenuItem) => void;
  onItemClick: (item: MenuItem) => void;
}

/** Products in three columns, each of which begins lower than the one before. */
export function PatternedProductFeed({ items = [], ...card }: Props) {
  const { width, height, imageHeight } = getCardSize(useFrameSize().width, 16);
  return (
    <View style={styles.columns}>
      {PATTERNED_COLUMN_OFFSETS.map((offset, column) => (
        <View key={offset} style={{ width, paddingTop: offset }}>
          {items
            .filter((_, i) => i % PRODUCT_GRID_COLUMNS === column)
            .map((item) => (
              <View key={getItemIdentity(item)} style={{ height, marginBottom: CARD_DISTANCE }}>
                <MenuItemCard item={item} imageHeight={imageHeight} {...card} />
              </View>
            ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: PRODUCT_GRID_GAP, paddingTop: 16 },
});
