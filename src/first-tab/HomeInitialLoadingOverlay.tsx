/*
 * Lays a still picture of the page over its parent: a panel with a spinner, then grey blocks in
 * the places of a wide strip, two cards and three tiles. It takes no props and has no timer, so
 * whoever renders it decides when it goes.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

/** Covers the categories until they can show whole. */
export function HomeInitialLoadingOverlay() {
  const text = useText();
  return (
    <View style={styles.cover}>
      <Card style={styles.panel}>
        <Icon icon="solar:shop-2-bold" width={32} color={ZEZ_COLORS.purple} />
        <Spinner />
        <Text preset="caption">{text('menus.loading')}</Text>
      </Card>
      <Block width="100%" height={70} />
      <Row gap={12} style={{ overflow: 'hidden' }}>
        <Block width={232} height={196} />
        <Block width={232} height={196} />
      </Row>
      <Row justify="space-between" gap={0}>
        <Block width="31%" height={118} />
        <Block width="31%" height={118} />
        <Block width="31%" height={118} />
      </Row>
    </View>
  );
}

const Block = (size: { width: number | `${number}%`; height: number }) => (
  <Skeleton {...size} radius={config.radius.large} />
);

/**
 * The cover takes its size from the parent, and what doesn't fit is cut off: the rows and their
 * gaps need 128 + 70 + 196 + 118 + 3 × 16 = 560. It hides what lies below with its background, but
 * lets touches through.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    gap: 16,
    paddingHorizontal: 16,
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.background,
    pointerEvents: 'none',
  },
  panel: { height: 128, alignItems: 'center', justifyContent: 'center', gap: 8 },
});
