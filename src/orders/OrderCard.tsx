/*
 * Shows an order from one business as a card whose header opens and closes it. How much appears
 * depends on three things: whether it is open, whether it is current and whether it was rejected.
 * The header is there in each case, tracking and the reason for a rejection may show on a closed
 * card, and bill, delivery, timeline and help wait until it is opened.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MenuOrder } from '@/core/records/order';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { formatMoney } from '@/i18n/money';
import { Card } from '@/kit/Card';
import { Icon } from '@/kit/Icon';
import { IconTile } from '@/kit/IconTile';
import { Photo } from '@/kit/Photo';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { driverPath } from './driverLocation';
import { OrderCardHeader } from './OrderCardHeader';
import { BusinessBox, DeliveryDetails, HelpBox, OrderTotals } from './OrderDetails';
import { OrderLines } from './OrderLines';
import { getBusinessName } from './orderParties';
import { formatOrderDateTime } from './orderTime';
import { OrderTimeline } from './OrderTimeline';
import { OrderTracking } from './OrderTracking';
import { StatusBadge } from './StatusBadge';

interface Props {
  /**
   * Compared by identity when the card decides whether to draw again, so an unchanged order should
   * keep its object from one poll to the next.
   */
  order: MenuOrder;
  /** An order of now: where it is can be seen without opening the card. */
  current: boolean;
}

/** An order from one business. Memoised: people have years of them. */
export const OrderCard = memo(function OrderCard({ order, current }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // Held by the card itself, so opening one neither closes nor redraws the others.
  const [expanded, setExpanded] = useState(false);
  // A closed card that is current shows the reason if the order was rejected, and the tracking if
  // not. A closed earlier card shows its header alone. Once open, a rejected order has its
  // tracking as well.
  const rejected = order.status === 'rejected';
  return (
    <Card style={[styles.card, rejected && styles.rejected]}>
      <OrderCardHeader
        picture={
          rejected ? (
            <IconTile icon="solar:close-circle-linear" color={ZEZ_COLORS.danger} />
          ) : (
            <Photo source={order.business.logo} icon="solar:bag-4-linear" style={styles.logo} />
          )
        }
        title={getBusinessName(order, locale) || text('myOrders.business')}
        expanded={expanded}
        onPress={() => setExpanded(!expanded)}
      >
        <Text latin preset="caption">
          #{order.id} · {formatMoney(order.total, order.currency)}
        </Text>
        <OrderMarks order={order} />
      </OrderCardHeader>
      {expanded || current ? <Rejection order={order} /> : null}
      {expanded || (current && !rejected) ? (
        <OrderTracking order={order} locationPath={driverPath(order.id)} expanded={expanded} />
      ) : null}
      {expanded ? (
        <>
          <BusinessBox order={order} />
          <OrderLines order={order} />
          <OrderTotals order={order} />
          <DeliveryDetails order={order} />
          <OrderTimeline order={order} />
          <HelpBox order={order} />
        </>
      ) : null}
    </Card>
  );
});

/** When it was placed, how far it is, and whether its invoice was changed. */
function OrderMarks({ order }: { order: MenuOrder }) {
  const text = useText();
  const { locale } = useLocale();
  // The mark appears from revision 2 on; an order at revision 1 has none.
  const { invoice_revision: revision } = order;
  return (
    <Row style={styles.marks}>
      <Text preset="caption">{formatOrderDateTime(order.created_at, locale)}</Text>
      <StatusBadge status={order.status} />
      {revision > 1 ? (
        <Pill
          text={text('myOrders.invoiceRevision', undefined, { revision })}
          color={ZEZ_COLORS.text}
          background={ZEZ_COLORS.softYellow}
        />
      ) : null}
    </Row>
  );
}

/** Why the business couldn't take the order, when it says so. */
function Rejection({ order }: { order: MenuOrder }) {
  const text = useText();
  // The caller checks only whether the card is open or current. Status and reason are checked
  // here, so a rejection without a stated reason leaves no empty box.
  if (order.status !== 'rejected' || !order.rejection_reason) return null;
  return (
    <Row align="flex-start">
      <Icon icon="solar:info-circle-linear" color={ZEZ_COLORS.danger} />
      <View style={styles.reason}>
        <Text size={13} weight="semiBold" color={ZEZ_COLORS.danger}>
          {text('myOrders.rejectionReason')}:
        </Text>
        <Text anyLanguage size={14}>
          {order.rejection_reason}
        </Text>
      </View>
    </Row>
  );
}

/**
 * The rejected style is laid over the card's own and adds only a border and a background, so the
 * spacing stays the same.
 */
const styles = StyleSheet.create({
  card: { gap: 16 },
  rejected: {
    borderWidth: 1,
    borderColor: config.colors.dangerBorder,
    backgroundColor: config.colors.dangerSoft,
  },
  logo: { width: 44, height: 44, borderRadius: config.radius.small },
  marks: { flexWrap: 'wrap', rowGap: 4 },
  reason: { flex: 1, alignItems: 'flex-start' },
});
