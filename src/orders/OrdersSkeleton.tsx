/*
 * Draws a placeholder of one tall card and three short ones, which share the same header of a
 * square beside four bars. It takes no props, so it can show before anything about the orders is
 * known.
 */
import { View } from 'react-native';

import { Card } from '@/kit/Card';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

/** Stands in for the list: an order of now, and earlier ones. */
export function OrdersSkeleton() {
  return (
    <View style={{ gap: 10 }}>
      <Card style={{ gap: 16 }}>
        <HeaderSkeleton />
        <Skeleton width="100%" height={150} radius={config.radius.medium} />
      </Card>
      {[1, 2, 3].map((card) => (
        <Card key={card}>
          <HeaderSkeleton />
        </Card>
      ))}
    </View>
  );
}

/**
 * A const below its user works here, because OrdersSkeleton reads it only when it renders, after
 * the module has loaded.
 */
const HeaderSkeleton = () => (
  <Row gap={12} align="flex-start">
    <Skeleton width={44} height={44} radius={config.radius.small} />
    <View style={{ flex: 1, gap: 8 }}>
      <Skeleton width="55%" height={16} />
      <Skeleton width="40%" height={12} />
      <Skeleton width="35%" height={12} />
      <Skeleton width={90} height={20} radius={config.radius.round} />
    </View>
  </Row>
);
