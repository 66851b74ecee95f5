/*
 * Groups rows under a title, and supplies the placeholder row that is shown while it isn't known
 * which rows will come.
 */
import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/kit/Card';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Skeleton } from '@/kit/Skeleton';
import { ZEZ_COLORS } from '@/kit/theme';

interface Props {
  title: string;
  children: ReactNode;
}

/** A titled section of the hub: its rows in one card, parted by lines. Without rows it is left out. */
export function HubSection({ title, children }: Props) {
  // toArray drops null and booleans, so a row left out by a condition gets no divider and doesn't
  // count. A component that renders nothing still counts, because its element is there.
  const rows = Children.toArray(children);
  if (!rows.length) return null;
  return (
    <View style={styles.section}>
      <SectionHead title={title} />
      <Card style={styles.card}>
        {rows.map((row, i) => (
          <Fragment key={i}>
            {i > 0 ? <View style={styles.divider} /> : null}
            {row}
          </Fragment>
        ))}
      </Card>
    </View>
  );
}

/** Stands where a row may come. */
export function HubSkeletonRow() {
  return (
    <Row gap={12} style={styles.skeletonRow}>
      <Skeleton width={38} height={38} radius={12} />
      <View style={styles.skeletonTexts}>
        <Skeleton width="52%" height={14} />
        <Skeleton width="72%" height={10} />
      </View>
    </Row>
  );
}

/**
 * The divider starts where the texts of a HubRow do: 16 padding, 38 icon and 12 gap make 66. The
 * placeholder repeats those sizes and the height of 64, so change them together.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  card: { padding: 0 },
  divider: { height: 1, marginStart: 66, backgroundColor: ZEZ_COLORS.softPurple },
  skeletonRow: { minHeight: 64, paddingHorizontal: 16 },
  skeletonTexts: { flex: 1, gap: 8 },
});
