/*
 * Lays out businesses as narrow cards in rows that wrap, keyed by id or, where there is none, by
 * position.
 */
import { StyleSheet, View } from 'react-native';

import type { Business } from '@/core/records/business';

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

/**
 * Two cells of 49% leave 2% of the row, which space-between puts between them; a single last card
 * stands at the start.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12,
    paddingHorizontal: 16,
  },
  cell: { width: '49%' },
});
