import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/kit/Skeleton';

import type { MenuItemSheetProps } from './itemSheetProps';
import { ItemTopBar } from './ItemTopBar';

/** Before anything but the id of an item is known, as behind a link. */
export const ItemSkeleton = (props: Pick<MenuItemSheetProps, 'onViewCart' | 'onClose'>) => (
  <>
    <ItemTopBar onViewCart={props.onViewCart} onClose={props.onClose} />
    <Skeleton width="100%" height={300} radius={0} />
    <View style={styles.texts}>
      <Skeleton width="40%" height={32} />
      <Skeleton width="75%" height={28} />
      <Skeleton width="100%" height={20} />
    </View>
  </>
);

const styles = StyleSheet.create({ texts: { gap: 12, padding: 24 } });
