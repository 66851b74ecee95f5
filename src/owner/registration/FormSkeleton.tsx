/*
 * Stands in for a form page: a rounded bar in the top slot, then seven pairs of label and field
 * whose label widths alternate between 32% and 46%.
 */
import { View } from 'react-native';

import { FIELD_HEIGHT } from '@/kit/Field';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

import { FormPage } from './FormPage';

export const FormSkeleton = () => (
  <FormPage top={<Skeleton width="100%" height={44} radius={config.radius.round} />}>
    {Array.from({ length: 7 }, (_, i) => (
      <View key={i} style={{ gap: 6 }}>
        <Skeleton width={i % 2 ? '46%' : '32%'} height={15} />
        <Skeleton width="100%" height={FIELD_HEIGHT} radius={config.radius.small} />
      </View>
    ))}
  </FormPage>
);
