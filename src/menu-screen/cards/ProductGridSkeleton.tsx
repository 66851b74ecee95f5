/*
 * Holds the place of a product grid with six grey cards, sized by the same CardSize as real ones,
 * so that little moves when the products arrive.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/kit/Skeleton';

import { CARD_DISTANCE, PRODUCT_GRID_GAP, type CardSize } from './cardSize';

/** Two rows of cards that are still loading. */
export const ProductGridSkeleton = ({ width, imageHeight, height }: CardSize) => (
  <View style={styles.grid}>
    {Array.from({ length: 6 }, (_, i) => (
      <View key={i} style={{ width, height }}>
        <Skeleton width="100%" height={imageHeight} radius={12} />
        <View style={styles.texts}>
          <Skeleton width="88%" height={11} />
          <Skeleton width="68%" height={10} />
          <View style={styles.price}>
            <Skeleton width="52%" height={13} />
          </View>
        </View>
      </View>
    ))}
  </View>
);

/**
 * Three cards and two gaps fill a row, so the six wrap into two. The texts take the height left
 * below the picture, and the automatic margin pushes the price to the bottom.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: PRODUCT_GRID_GAP,
    rowGap: CARD_DISTANCE,
  },
  texts: { flex: 1, gap: 8, paddingTop: 10, paddingBottom: 8, paddingHorizontal: 4 },
  price: { marginTop: 'auto' },
});
