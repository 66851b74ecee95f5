/*
 * Confirms a placed order and goes on showing its progress. The status comes from a hook and
 * decides the mark, the heading and the badge, while the amounts and the rejection reason are read
 * from the order itself. Amounts the order lacks are left out, and a remark appears when the
 * order's total differs from the one the customer was shown. The foot offers the chat link, if
 * there is one, and the way out.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { formatMoney } from '@/i18n/money';
import { Button } from '@/kit/Button';
import { Foot } from '@/kit/Foot';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Amount } from '@/orders/Amounts';
import { getOrderStatusBadge } from '@/orders/orderStatus';
import { StatusBadge } from '@/orders/StatusBadge';
import { openWebPage } from '@/platform/links';

import { Remark } from '../checkout/Remark';
import type { PlacedOrder } from './menuOrderApi';
import { DeliveryRow, PointsRow } from './Totals';
import { useMenuOrderStatus } from './useMenuOrderStatus';

interface Props {
  /**
   * The shape that readPlaced returns, so the currency has already been filled in from the menu
   * where the order didn't name one.
   */
  placed: PlacedOrder;
  /** What the customer took it to cost; null when nobody knew. */
  shownTotal: number | null;
  onClose: () => void;
}

/** The order is placed: what it is called, how far it is, and what it costs. */
export function PlacedView({ placed, shownTotal, onClose }: Props) {
  const { order, whatsAppLink } = placed;
  const text = useText();
  // Use this value, not a status field of the order, for anything that depends on progress, or the
  // parts of the view can contradict each other. It can be empty, and then no badge is drawn.
  const status = useMenuOrderStatus(order);
  const isRejected = status === 'rejected';
  const { label } = getOrderStatusBadge(status);
  // Only the pending label gets words of this view's own; undefined hands the badge no replacement
  // for any other status.
  const waiting = label === 'myOrders.pending' ? text('menuPage.statusPending') : undefined;
  // The amounts are compared with undefined below, not tested for truth, so a zero still gets its
  // row: a delivery_price of 0 reads as free, while an absent one shows nothing.
  const { id, currency, subtotal, delivery_price, total, rejection_reason } = order;
  // Needs both totals, as an absent one can't be compared. With 10 shown, a total of 10.004 counts
  // as equal and 10.5 brings up the remark, which quotes the shown 10 because the new total
  // already stands in the summary.
  const isOther = total !== undefined && shownTotal !== null && isApart(total, shownTotal);
  // The reason needs both a rejected status and a text in the order. A failure to open the chat is
  // swallowed, so it leaves no unhandled rejection.
  return (
    <>
      <ScrollView tabIndex={0} style={{ flex: 1 }} contentContainerStyle={styles.content}>
        <View role="status" style={styles.head}>
          {isRejected ? (
            <View style={[styles.mark, styles.rejected]}>
              <Icon icon="solar:close-circle-bold" width={56} color={ZEZ_COLORS.danger} />
            </View>
          ) : (
            <View style={styles.mark}>
              <Icon icon="solar:check-circle-bold" width={56} color={config.colors.success} />
            </View>
          )}
          <Text preset="title" role="heading" align="center">
            {text(isRejected ? 'myOrders.rejected' : 'menuPage.orderPlaced')}
          </Text>
          {id ? (
            <Text latin weight="semiBold" color={ZEZ_COLORS.muted}>
              #{id}
            </Text>
          ) : null}
          {status && !isRejected ? (
            <Row>
              <StatusBadge status={status} words={waiting} />
            </Row>
          ) : null}
        </View>
        {isRejected && rejection_reason ? (
          <View style={styles.reason}>
            <Text size={14} color={ZEZ_COLORS.danger}>
              {text('menuPage.rejectionReason', 'Rejection Reason')}: {rejection_reason}
            </Text>
          </View>
        ) : null}
        <View style={styles.summary}>
          {subtotal !== undefined ? (
            <Amount label={text('menuPage.subtotal')} amount={formatMoney(subtotal, currency)} />
          ) : null}
          {delivery_price !== undefined ? (
            <DeliveryRow fee={delivery_price} currency={currency} />
          ) : null}
          <PointsRow points={order.zez_points_discount_iqd} />
          {total !== undefined ? (
            <Amount
              bold
              size={17}
              label={text('menuPage.total')}
              amount={formatMoney(total, currency)}
            />
          ) : null}
        </View>
        {isOther ? (
          <Remark
            text={text('menuPage.pricesChangedOnTheWay', undefined, {
              total: formatMoney(shownTotal, currency),
            })}
          />
        ) : null}
      </ScrollView>
      <Foot>
        {whatsAppLink ? (
          <Button
            kind="soft"
            icon="ic:baseline-whatsapp"
            text={text('menuPage.viewOnWhatsapp')}
            onPress={() => void openWebPage(whatsAppLink).catch(() => undefined)}
          />
        ) : null}
        <Button text={text('menuPage.close')} onPress={onClose} />
      </Foot>
    </>
  );
}

/** By more than hairs of a cent. */
const isApart = (one: number, other: number) => Math.abs(one - other) >= 0.01;

/**
 * "rejected" is laid over "mark" and replaces only its background, so it must come after it in the
 * style array.
 */
const styles = StyleSheet.create({
  content: { gap: 20, padding: 16, paddingTop: 8 },
  head: { alignItems: 'center', gap: 6 },
  mark: { ...circle(96), backgroundColor: config.colors.successSoft },
  rejected: { backgroundColor: config.colors.dangerSoft },
  reason: {
    padding: 12,
    borderRadius: config.radius.small,
    backgroundColor: config.colors.dangerSoft,
  },
  summary: {
    gap: 8,
    padding: 14,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.background,
  },
});
