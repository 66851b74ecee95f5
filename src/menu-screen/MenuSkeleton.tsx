/*
 * Stands in for the menu while it loads, with grey shapes in the sizes of what is to come.
 */
import { StyleSheet, View } from 'react-native';

import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { useFrameSize } from '@/platform/useFrameSize';

import { getCardSize } from './cards/cardSize';
import { ProductGridSkeleton } from './cards/ProductGridSkeleton';

/** A menu that is still loading: its search box, its categories, its products. */
export function MenuSkeleton() {
  // The pills repeat the sum of CategoryGrid: at a width of 412 each is (412 - 52) / 3 = 120.
  const { width } = useFrameSize();
  return (
    <View style={styles.content}>
      <Skeleton width="100%" height={48} radius={12} />
      <Row gap={10}>
        {[1, 2, 3].map((pill) => (
          <Skeleton key={pill} width={(width - 52) / 3} height={134} radius={16} />
        ))}
      </Row>
      <ProductGridSkeleton {...getCardSize(width, 16)} />
    </View>
  );
}

/**
 * Whatever the product shapes need beyond the screen is cut off, as nothing scrolls here.
 */
const styles = StyleSheet.create({
  content: { flex: 1, gap: 16, padding: 16, overflow: 'hidden' },
});
