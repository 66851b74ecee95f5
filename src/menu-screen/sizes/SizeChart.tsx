/*
 * Draws the size guide's table in a bordered card, with a caption over it and a longer note under
 * it. The rows are worked out anew on each render from what the finder holds, so a change of
 * wearer, shape or chart shows at once and nothing is kept here. The unit is handed on untouched,
 * since the table does the converting.
 */
import { StyleSheet, View } from 'react-native';

import {
  getBodyGuideRows,
  getGuideColumns,
  getProductGuideRows,
} from '@/catalogue/sizes/sizeGuide';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { EnglishText } from './EnglishText';
import { SizeTable } from './SizeTable';
import type { SizeFinder } from './useSizeFinder';

interface Props {
  finder: SizeFinder;
  sizes: readonly string[];
}

/** The chosen chart, and what it is based on. */
export function SizeChart({ finder, sizes }: Props) {
  const { wearer, bodyShape, guide } = finder;
  // Fit type and stretch go into the product rows alone, so changing them leaves the body chart's
  // figures as they are.
  const { unit, chart, fitType, stretch } = guide;
  const rows =
    chart === 'Product Chart'
      ? getProductGuideRows(sizes, wearer, fitType, stretch, bodyShape)
      : getBodyGuideRows(sizes, wearer, bodyShape);
  const { basis, note } = describeChart(finder);

  return (
    <View style={styles.chart}>
      <View style={styles.card}>
        <View style={styles.head}>
          <EnglishText preset="label">{chart}</EnglishText>
          <EnglishText preset="caption">{basis}</EnglishText>
        </View>
        {rows.length ? (
          <SizeTable columns={getGuideColumns(chart, wearer)} rows={rows} unit={unit} />
        ) : (
          <EnglishText style={styles.head}>
            Size chart is not available for this product.
          </EnglishText>
        )}
      </View>
      <EnglishText preset="caption">{note}</EnglishText>
    </View>
  );
}

/**
 * Tests the chart in the same way as the choice of rows above, so that words and figures speak of
 * one chart; a new kind of chart needs a branch in both. For 'Women' with a 'Regular' fit, the
 * product basis reads "Women garment measurements, estimated with regular fit ease."
 */
function describeChart({ wearer, bodyShape, guide }: SizeFinder) {
  const shape = bodyShape.toLowerCase();
  const fit = guide.fitType.toLowerCase();
  const stretch = guide.stretch.toLowerCase();
  return guide.chart === 'Product Chart'
    ? {
        basis: `${wearer} garment measurements, estimated with ${fit} fit ease.`,
        note: `${wearer} product chart estimates garment measurements with ${fit} fit ease and ${stretch} stretch. Exact product measurements may vary.`,
      }
    : {
        basis: `${wearer} body measurements, adjusted for ${shape} guidance.`,
        note: `${wearer} body chart uses ${shape} guidance. Guidance only. Exact fit may vary by brand, fabric, and product measurements.`,
      };
}

const styles = StyleSheet.create({
  chart: { gap: 8 },
  card: {
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.border,
    overflow: 'hidden',
  },
  head: { padding: 14 },
});
