/*
 * Draws the descriptive parts of an order: the business, the delivery facts, the way to the
 * support and the sums. Each component takes the same order, looks up its labels through useText
 * and keeps no state, so they can be placed in any order and apart from each other. What is absent
 * from the order mostly leaves no gap: a row, or a whole section, drops out instead. Sums are
 * formatted here but never added up.
 */
import { StyleSheet, View } from 'react-native';

import { translateLabels } from '@/addresses/detailedAddress';
import { formatTrackingPhone } from '@/core/phone/phoneNumbers';
import type { MenuOrder } from '@/core/records/order';
import { isOrderDelivered } from '@/core/records/orderFacts';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import type { TextLookup } from '@/i18n/i18n';
import { formatMoney } from '@/i18n/money';
import { Button } from '@/kit/Button';
import { Photo } from '@/kit/Photo';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { Amount, Amounts } from './Amounts';
import { openSupportWhatsApp } from './orderContacts';
import { getBusinessName } from './orderParties';
import { OrderSection } from './OrderSection';

/** The business that an order is from. */
export function BusinessBox({ order }: { order: MenuOrder }) {
  const text = useText();
  const { locale } = useLocale();
  // Only the phone may drop out here. The banner goes to Photo along with a shop icon, and a
  // business without a name in this locale gets the general word for one.
  const { banner, phone } = order.business;
  return (
    <Row gap={12}>
      <Photo source={banner} icon="solar:shop-linear" style={styles.banner} />
      <View style={styles.words}>
        <Text preset="caption">{text('myOrders.orderFrom')}</Text>
        <Text anyLanguage size={14} weight="semiBold">
          {getBusinessName(order, locale) || text('myOrders.business')}
        </Text>
        {phone ? (
          <Text latin preset="caption">
            {formatTrackingPhone(phone)}
          </Text>
        ) : null}
      </View>
    </Row>
  );
}

/** Where an order goes, and what the customer said about it. */
export function DeliveryDetails({ order }: { order: MenuOrder }) {
  const text = useText();
  // Every row is built first, and those with an empty value are then filtered out, so an order
  // with just a phone and notes gives two rows. latin is set for the phone alone; for the others
  // it is undefined, which turns anyLanguage on when they are drawn. The label also serves as the
  // React key, so no two labels may read the same.
  const rows = [
    { label: text('myOrders.address'), value: translateLabels(order.customer.address, text) },
    { label: text('myOrders.phone'), value: order.customer.phone, latin: true },
    { label: text('myOrders.method'), value: nameMethod(order.delivery_method, text) },
    { label: text('myOrders.notes'), value: order.notes },
  ].filter(({ value }) => value);
  // Without this, an order with none of the four values would still show the section's title with
  // nothing below it.
  if (!rows.length) return null;
  return (
    <OrderSection title={text('myOrders.deliveryDetails')}>
      {rows.map(({ label, value, latin }) => (
        <View key={label} style={styles.info}>
          <Text preset="caption">{label}</Text>
          <Text latin={latin} anyLanguage={!latin} size={14}>
            {value}
          </Text>
        </View>
      ))}
    </OrderSection>
  );
}

/** The server has its own word for the one way there is. */
const nameMethod = (method: string, text: TextLookup) =>
  method.toLowerCase() === 'delivery' ? text('myOrders.delivery') : method;

/** A way to the support; after a delivery, with thanks. */
export function HelpBox({ order }: { order: MenuOrder }) {
  // Only the thanks depend on the delivery; the support button is there for an order in whatever
  // state. Its press hands over the order's id and waits for nothing.
  const text = useText();
  return (
    <>
      {isOrderDelivered(order) ? (
        <OrderSection
          icon="solar:heart-linear"
          title={text('myOrders.thankYouForOrder')}
          hint={text('myOrders.thanksForTrusting')}
        />
      ) : null}
      <OrderSection
        icon="solar:headphones-round-linear"
        title={text('myOrders.needHelp')}
        hint={text('myOrders.supportNote')}
      >
        <Button
          kind="soft"
          icon="logos:whatsapp-icon"
          text={text('myOrders.contactSupportWhatsApp')}
          onPress={() => void openSupportWhatsApp(order.id)}
        />
      </OrderSection>
    </>
  );
}

/** What an order costs, as the server says. */
export function OrderTotals({ order }: { order: MenuOrder }) {
  const text = useText();
  // Both discounts arrive as positive numbers and get their minus sign here, so a discount of 500
  // is written as 500 with a minus before it, and one of 0 has no row. The points are written in
  // IQD whatever the order's currency is, so they must not go through write.
  const { discount, zez_points_discount_iqd: points } = order;
  // The amount may be missing, and is then passed on as undefined: what stands in its place is up
  // to formatMoney.
  const write = (amount?: number) => formatMoney(amount, order.currency);
  return (
    <Amounts>
      <Amount label={text('myOrders.subtotal')} amount={write(order.subtotal)} />
      <Amount label={text('myOrders.delivery')} amount={write(order.delivery_price)} />
      {discount > 0 ? (
        <Amount
          label={text('myOrders.discount')}
          amount={`-${write(discount)}`}
          color={ZEZ_COLORS.danger}
        />
      ) : null}
      {points > 0 ? (
        <Amount
          label={text('myOrders.zezPointsDiscount')}
          amount={`-${formatMoney(points, 'IQD')}`}
          color={ZEZ_COLORS.deepPurple}
        />
      ) : null}
      <Amount bold label={text('myOrders.total')} amount={write(order.total)} />
    </Amounts>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1, alignItems: 'flex-start' },
  banner: { width: 72, height: 56, borderRadius: config.radius.small },
  info: { alignItems: 'flex-start' },
});
