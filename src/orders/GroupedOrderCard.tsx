/*
 * Shows a grouped order as one card that opens and closes on a press of its header. The group is
 * turned into the shape of a single order for the tracking part, while the details get the group
 * itself. A current order shows its tracking even when closed.
 */
import { memo, useState } from 'react';

import type { OrderGroup } from '@/core/records/order';
import { useText } from '@/i18n/LocaleProvider';
import { formatMoney } from '@/i18n/money';
import { Card } from '@/kit/Card';
import { IconTile } from '@/kit/IconTile';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { groupDriverPath } from './driverLocation';
import { GroupDetails } from './GroupDetails';
import { OrderCardHeader } from './OrderCardHeader';
import { followAsOne } from './orderGroups';
import { OrderTracking } from './OrderTracking';
import { StatusBadge } from './StatusBadge';

interface Props {
  /**
   * The card is memoised and compares this by identity, so an unchanged group has to stay the same
   * object to be spared a redraw.
   */
  order: OrderGroup;
  /** An order of now: where it is can be seen without opening the card. */
  current: boolean;
}

/** An order from several businesses, which one driver brings together. */
export const GroupedOrderCard = memo(function GroupedOrderCard({ order, current }: Props) {
  // Kept by each card for itself. The details are mounted only while it is true, so a closed card
  // doesn't ask for its group's detail.
  const [expanded, setExpanded] = useState(false);
  const text = useText();
  const { business_count: count } = order;
  return (
    <Card style={{ gap: 16 }}>
      <OrderCardHeader
        picture={<IconTile icon="solar:bag-4-linear" color={ZEZ_COLORS.purple} />}
        title={order.public_code}
        expanded={expanded}
        onPress={() => setExpanded(!expanded)}
      >
        <Text preset="caption">
          {text('multiBusiness.oneOrder')} ·{' '}
          {text('multiBusiness.restaurants', undefined, { count: count })}
        </Text>
        <Text latin preset="caption">
          {formatMoney(order.grand_total, order.currency)}
        </Text>
        {current ? null : <StatusBadge status={order.status} />}
      </OrderCardHeader>
      {expanded || current ? (
        <OrderTracking
          order={followAsOne(order)}
          locationPath={groupDriverPath(order.id)}
          expanded={expanded}
        />
      ) : null}
      {expanded ? <GroupDetails group={order} /> : null}
    </Card>
  );
});
