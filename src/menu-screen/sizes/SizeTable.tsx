/*
 * Draws the rows of either chart as a table whose columns share the measured width evenly. Layout
 * reports that width, it is kept in state, and one column width follows from it for header and
 * body cells alike, which keeps them in line. The texts are made while drawing: a size gets its
 * name in the app's language, a measure its range in the chosen unit.
 */
import { useState } from 'react';
import { StyleSheet, View, type Role } from 'react-native';

import { getLocalizedVariantOptionLabel } from '@/catalogue/options/variants';
import type { BodyGuideRow, GuideColumn, ProductGuideRow } from '@/catalogue/sizes/sizeGuide';
import { useLanguage } from '@/kit/language';
import { ScrollRow } from '@/kit/ScrollRow';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { formatGuideRange, type GuideUnit } from './formatGuideRange';

/**
 * Rows of both charts fit, as every field is optional. A measure that a row lacks shows as `-`.
 */
type GuideRow = Partial<BodyGuideRow & ProductGuideRow>;

interface Props {
  columns: readonly GuideColumn[];
  /**
   * `size` also serves as the React key, so it must differ from row to row.
   */
  rows: readonly GuideRow[];
  unit: GuideUnit;
}

const NARROWEST = 78;

/** Fills the width, and scrolls sideways where the columns need more. */
export function SizeTable({ columns, rows, unit }: Props) {
  const { language } = useLanguage();
  // Zero until the first layout, so the columns are first drawn at their narrowest.
  const [width, setWidth] = useState(0);
  // In a width of 360, four columns get 90 each. Six would get 60, so they take 78 instead, and
  // the 468 they need together scroll sideways.
  const columnWidth = Math.max(NARROWEST, Math.floor(width / columns.length));

  const textOf = (row: GuideRow, key: GuideColumn['key']) =>
    key === 'size'
      ? getLocalizedVariantOptionLabel(row.size, language)
      : formatGuideRange(row[key], key, unit);

  // The width is measured outside the scrolling row; inside, it would be that of the columns it is
  // meant to set.
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollRow inset={0}>
        <View role="table">
          <View role="row" style={[styles.row, styles.header]}>
            {columns.map(({ key, label }) => (
              <Cell key={key} role="columnheader" width={columnWidth} text={label} />
            ))}
          </View>
          {rows.map((row) => (
            <View key={row.size} role="row" style={styles.row}>
              {columns.map(({ key }) => (
                <Cell
                  key={key}
                  role={key === 'size' ? 'rowheader' : 'cell'}
                  width={columnWidth}
                  text={textOf(row, key)}
                />
              ))}
            </View>
          ))}
        </View>
      </ScrollRow>
    </View>
  );
}

function Cell({ role, width, text }: { role: Role; width: number; text: string }) {
  return (
    <View role={role} style={[styles.cell, { width }]}>
      <Text
        // A free size is called so in the app's language.
        latin={role !== 'rowheader'}
        size={12}
        weight={role === 'cell' ? 'regular' : 'semiBold'}
        align="center"
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ZEZ_COLORS.border,
  },
  header: { backgroundColor: ZEZ_COLORS.softPurple },
  cell: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 2, paddingVertical: 6 },
});
