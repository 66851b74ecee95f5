import type { ReactNode } from 'react';

import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';

import { useZezPoints } from './ZezPointsProvider';

interface Props {
  /** The size of what comes. */
  width: number;
  height: number;
  /** For what stands on a coloured ground. */
  ink?: string;
  children: ReactNode;
}

/**
 * Something that the balance decides. A bar stands in while the balance loads, and a dash when it
 * couldn't be loaded: a gold customer is never taken for a beginner with 0 points.
 */
export function WhenKnown({ width, height, ink, children }: Props) {
  const { balance } = useZezPoints();
  if (balance === 'known') return children;
  if (balance === 'loading') return <Skeleton width={width} height={height} color={ink && GLASS} />;
  return (
    <Text size={Math.round(height / 1.5)} color={ink}>
      –
    </Text>
  );
}

const GLASS = config.colors.glassRim;
