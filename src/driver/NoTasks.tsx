/*
 * Fills the list's place while there are no cards, choosing between three states by data first and
 * isError second. Loaded but empty gives a notice, a failure without data gives a retry button,
 * and what remains counts as loading and shows two placeholder cards.
 */
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { Notice } from '@/kit/Notice';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

import type { DeliveryTask } from './tasks/deliveryTasks';

interface Props {
  list: { data?: DeliveryTask[]; isError: boolean; refetch: () => unknown };
  /** Off shift, what to do next is to begin one. */
  waitsForShift: boolean;
}

/** Stands in the place of a list that is empty, didn't come, or is on its way. */
export function NoTasks({ list: { data, isError, refetch }, waitsForShift }: Props) {
  const text = useText();
  // An empty array is truthy, so this means "has loaded", not "has tasks". It is tested before
  // isError, so that a list which loaded empty keeps its notice even when isError is set too.
  if (data) {
    return (
      <Notice
        icon="solar:box-linear"
        title={text('delivery.noDeliveryOrders')}
        text={waitsForShift ? text('delivery.startShiftHint') : undefined}
      />
    );
  }
  return isError ? (
    <Notice
      icon="solar:cloud-cross-linear"
      title={text('delivery.couldNotLoadOrders')}
      button={{ text: text('common.retry'), onPress: () => void refetch() }}
    />
  ) : (
    <View style={{ gap: 16 }}>
      <CardSkeleton />
      <CardSkeleton />
    </View>
  );
}

const CardSkeleton = () => (
  <Card style={{ gap: 16 }}>
    <Row gap={12}>
      <Skeleton width={44} height={44} radius={config.radius.small} />
      <View style={{ flex: 1, gap: 8 }}>
        <Skeleton width="55%" height={18} />
        <Skeleton width="25%" height={12} />
      </View>
    </Row>
    <Skeleton width="100%" height={76} radius={config.radius.small} />
    <Skeleton width="80%" height={16} />
    <Skeleton width="100%" height={64} radius={config.radius.medium} />
  </Card>
);
