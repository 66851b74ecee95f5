import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

import { FormPage } from './FormPage';

export const FormSkeleton = () => (
  <FormPage top={<Skeleton width="100%" height={120} radius={config.radius.medium} />}>
    {Array.from({ length: 6 }, (_, i) => (
      <Skeleton key={i} width="100%" height={80} radius={config.radius.small} />
    ))}
  </FormPage>
);
