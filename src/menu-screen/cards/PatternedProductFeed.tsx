/*
 * Deals products out over three columns in turn and pushes each column down by its own offset,
 * which gives the staggered look. Sizes come from getCardSize, and the menu's settings go
 * unchanged to each card.
 */
import { StyleSheet, View } from 'react-native';

import type { MenuItem } from '@/core/records/menuItem';
import { useFrameSize } from '@/platform/useFrameSize';

import {
  CARD_DISTANCE,
  getCardSize,
  PATTERNED_COLUMN_OFFSETS,
  PRODUCT_GRID_COLUMNS,
  PRODUCT_GRID_GAP,
} from './cardSize';
import { MenuItemCard, type CardMenu } from './MenuItemCard';

interface Props {
  /** Few enough to be drawn all at once. */
  items?: readonly MenuItem[];
  menu: CardMenu;
}

/** Products in three columns, each of which begins lower than the one before. */
export function PatternedProductFeed({ items = [], menu }: Props) {
  // The 16 is the margin on both sides, which the surroundings must provide, as the columns add
  // none. A window of 390 gives (390 - 32 - 20) / 3, about 112.7 wide, and a picture 144 high.
  const { width, height, imageHeight } = getCardSize(useFrameSize().width, 16);
  return (
    <View style={styles.columns}>
      {PATTERNED_COLUMN_OFFSETS.map((offset, column) => (
        <View key={offset} style={{ width, paddingTop: offset }}>
          {items
            .filter((_, i) => i % PRODUCT_GRID_COLUMNS === column)
            .map((item) => (
              <MenuItemCard
                key={item.id}
                item={item}
                {...menu}
                imageHeight={imageHeight}
                style={{ height, marginBottom: CARD_DISTANCE }}
              />
            ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: PRODUCT_GRID_GAP, paddingTop: 16 },
});
