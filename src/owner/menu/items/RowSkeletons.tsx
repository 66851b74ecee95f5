import { View } from 'react-native';

import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

/** In the place of a list that is still loading. */
export const RowSkeletons = () => (
  <View style={{ gap: 10, paddingHorizontal: 16 }}>
    {[0, 1, 2, 3, 4].map((row) => (
      <Skeleton key={row} width="100%" height={76} radius={config.radius.medium} />
    ))}
  </View>
);
