import { StyleSheet, View } from 'react-native';

import type { Business } from '@/core/records/business';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

import { BusinessCard } from './BusinessCard';

/** A few businesses, two beside each other. */
export const BusinessGrid = ({ businesses }: { businesses: Business[] }) => (
  <View style={styles.grid}>
    {businesses.map((business, i) => (
      <View key={String(business.id ?? i)} style={styles.cell}>
        <BusinessCard narrow business={business} />
      </View>
    ))}
  </View>
);

/** Stands in while they are loading. */
export const BusinessGridSkeleton = () => (
  <View style={styles.grid}>
    {Array.from({ length: 4 }, (_, i) => (
      <View key={i} style={styles.cell}>
        <Skeleton width="100%" height={260} radius={config.radius.large} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12,
    paddingHorizontal: 16,
  },
  cell: { width: '48.5%' },
});
