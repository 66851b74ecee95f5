/*
 * Draws four placeholder blocks of card size while orders are on their way.
 */
import { View } from 'react-native';

import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

export const OrdersSkeleton = () => (
  <View style={{ gap: 12 }}>
    {Array.from({ length: 4 }, (_, i) => (
      <Skeleton key={i} width="100%" height={108} radius={config.radius.large} />
    ))}
  </View>
);
