/*
 * Shows the details of one order: customer, notes, lines, amounts, timeline and a button to print.
 * It starts from the order as the list knows it and fetches the full record, so there is something
 * to read at once and still when the fetch fails. Once the record is there, three layers are
 * merged, later ones winning: the listed order, what the record really says, and the listed facts
 * on progress and currency. The sections below get this merged order and needn't know where a
 * value came from.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/chrome/showAlert';
import { findDeliveryWords } from '@/core/records/orderWords';
import { useUserKey } from '@/core/session/userKey';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { formatMoney } from '@/i18n/money';
import { Button } from '@/kit/Button';
import { FailureNote } from '@/kit/FailureNote';
import { Row } from '@/kit/Row';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { Amount, Amounts } from '@/orders/Amounts';
import { OrderLines } from '@/orders/OrderLines';
import { OrderNotes } from '@/orders/OrderNotes';
import { OrderSection } from '@/orders/OrderSection';
import { formatOrderDateTime, getLastUpdate } from '@/orders/orderTime';
import { openWebPage } from '@/platform/links';

import { CustomerSections } from './CustomerSections';
import type { IncomingOrder } from './incomingOrder';
import { fetchIncomingOrder, fetchReceiptLink } from './incomingOrdersApi';
import { InfoRow } from './InfoRow';
import { getOrderState } from './orderStates';

interface Props {
  order: IncomingOrder;
  withCustomer?: boolean;
}

/** What an order consists of, what it costs, and how far it is. */
export function OrderBody({ order: listed, withCustomer }: Props) {
  const text = useText();
  // The whole body renders from the listed order until this brings the record.
  const { data, isError, isFetching, refetch } = useOrderDetail(listed);
  // The record tells what was ordered. How far it is, and in what currency, the newest list knows best.
  const order = data ? { ...listed, ...saidIn(data), ...listedFacts(listed) } : listed;
  // Uses the merged currency, which is the list's. The points discount further down doesn't go
  // through this, since its amount is in IQD whatever the order's currency is.
  const money = (amount?: number) => formatMoney(amount, order.currency);
  // The spinner and the failure note show only while there is no record. A later refetch, or its
  // failure, leaves the details as they stand.
  return (
    <View style={{ gap: 12 }}>
      {withCustomer ? (
        <CustomerSections order={order} />
      ) : (
        <OrderSection title={text('menuOrders.orderPrivacy')}>
          <Text preset="caption">{text('menuOrders.customerDetailsHidden')}</Text>
        </OrderSection>
      )}
      {isFetching && !data ? (
        <Row justify="center">
          <Spinner />
          <Text preset="caption">{text('menuOrders.loadingOrderDetails')}</Text>
        </Row>
      ) : null}
      {isError && !data ? (
        <FailureNote text={text('menuOrders.orderDetailLoadError')} onRetry={refetch} />
      ) : null}
      <OrderNotes notes={order.notes} />
      <OrderLines order={order} />
      <OrderSection title={text('menuOrders.paymentSummary')}>
        <Amounts>
          <Amount label={text('menuOrders.subtotal')} amount={money(order.subtotal)} />
          <Amount label={text('menuOrders.delivery')} amount={money(order.delivery_price)} />
          {order.discount > 0 ? (
            <Amount
              label={text('menuOrders.discount')}
              amount={`-${money(order.discount)}`}
              color={ZEZ_COLORS.danger}
            />
          ) : null}
          {order.zez_points_discount_iqd > 0 ? (
            <Amount
              label={text('menuOrders.zezPointsDiscount')}
              amount={`-${formatMoney(order.zez_points_discount_iqd, 'IQD')}`}
              color={ZEZ_COLORS.danger}
            />
          ) : null}
          <Amount
            bold
            label={text('menuOrders.total')}
            amount={money(order.total)}
            color={ZEZ_COLORS.purple}
          />
        </Amounts>
      </OrderSection>
      <Timeline order={order} />
      <PrintButton order={order} />
    </View>
  );
}

/**
 * The user is part of the key, so another account on the same device doesn't get this one's cached
 * order. The id is made a string so that 5 and "5" share one entry.
 */
function useOrderDetail({ id }: IncomingOrder) {
  const userKey = useUserKey();
  return useQuery({
    queryKey: ['owner', 'order', userKey, String(id)],
    queryFn: () => fetchIncomingOrder(id!),
  });
}

/** What a record leaves out, the list may still know. */
const saidIn = (order: IncomingOrder) =>
  Object.fromEntries(
    Object.entries(order).filter(
      ([, value]) =>
        value !== undefined && value !== '' && !(Array.isArray(value) && !value.length),
    ),
  ) as Partial<IncomingOrder>;

/**
 * Spread last over the record, these win even when the list has them empty or undefined. If the
 * list says "business_confirmed" while a cached record still says something older, the newer state
 * shows. For the other fields the record wins where it says something: a `delivery_price` of 0
 * counts as said and replaces the listed one, while notes of "" leave the listed notes in place.
 */
const listedFacts = ({
  currency,
  status,
  delivery_status,
  delivery,
  tracking,
  updated_at,
  delivered_at,
}: IncomingOrder) => ({
  currency,
  status,
  delivery_status,
  delivery,
  tracking,
  updated_at,
  delivered_at,
});

/**
 * `InfoRow` draws nothing for an empty value, so steps that haven't happened yet simply don't
 * appear.
 */
function Timeline({ order }: { order: IncomingOrder }) {
  const text = useText();
  const { locale } = useLocale();
  // A state without a label falls through to the server's own word for it, and so does the
  // delivery state below.
  const { label } = getOrderState(order.status);
  const delivery = findDeliveryWords(order.delivery_status)?.business.label;
  // The phone shows only along with a name. With both they are joined by a dot; with a name alone
  // the filter drops the empty phone, and no stray dot is left.
  const { driver_name, driver_phone } = order.delivery;
  return (
    <OrderSection title={text('menuOrders.timeline')}>
      <InfoRow label={text('menuOrders.status')} value={label ? text(label) : order.status} />
      <InfoRow
        label={text('menuOrders.deliveryStatus')}
        value={delivery ? text(delivery) : order.delivery_status}
      />
      <InfoRow
        label={text('menuOrders.deliveryDriver')}
        value={driver_name && [driver_name, driver_phone].filter(Boolean).join(' · ')}
      />
      <InfoRow
        label={text('menuOrders.created')}
        value={formatOrderDateTime(order.created_at, locale)}
      />
      <InfoRow
        label={text('menuOrders.updated')}
        value={formatOrderDateTime(getLastUpdate(order), locale)}
      />
    </OrderSection>
  );
}

/**
 * Asks for a new link at each press instead of keeping one. The `catch` stands at the end of the
 * chain, so it also covers an unusable link, which `fetchReceiptLink` throws on.
 */
function PrintButton({ order }: { order: IncomingOrder }) {
  const text = useText();
  const { locale } = useLocale();
  const complain = () => showAlert(text, 'menuOrders.receiptError', 'menuOrders.printReceipt');
  return (
    <Button
      kind="soft"
      icon="solar:printer-linear"
      text={text('menuOrders.printOrder')}
      onPress={() => fetchReceiptLink(order.id!, locale).then(openWebPage).catch(complain)}
      style={styles.print}
    />
  );
}

const styles = StyleSheet.create({
  print: { alignSelf: 'flex-start' },
});
