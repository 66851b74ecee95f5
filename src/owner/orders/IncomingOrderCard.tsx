/*
 * Draws one incoming order as a card with a pressable head and, below it, whatever its state calls
 * for. The status drives the look: it picks the icon, colours and label, and two checks on the
 * order decide whether the decision buttons or the note about checking appear. Just whether the
 * card is open is kept here; the order comes from the parent, and the details and decisions are
 * left to child components.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isBeingChecked, needsDecision } from '@/core/records/orderFacts';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { formatMoney } from '@/i18n/money';
import { Card } from '@/kit/Card';
import { Icon } from '@/kit/Icon';
import { IconTile } from '@/kit/IconTile';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { formatOrderDateTime } from '@/orders/orderTime';

import type { IncomingOrder } from './incomingOrder';
import { OrderBody } from './OrderBody';
import { OrderDecisions } from './OrderDecisions';
import { getOrderState } from './orderStates';

interface Props {
  /**
   * The card is memoised, so a change must arrive as a new object. An order altered in place would
   * leave the old status on the screen.
   */
  order: IncomingOrder;
  /** Names the customer, as far as the server does. */
  withCustomer?: boolean;
}

/** An order that a business gets. It opens to show what to prepare; a new one can be decided at once. */
export const IncomingOrderCard = memo(function IncomingOrderCard({ order, withCustomer }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // Each card opens on its own. The body is mounted just while this is true, so state held inside
  // it is lost on closing.
  const [open, setOpen] = useState(false);
  // What is left after icon and label is spread into both the icon tile and the pill, which keeps
  // their colours alike. A status without a label shows its raw text in the pill.
  const { icon, label, ...colors } = getOrderState(order.status);
  // Decides three things together: the tinted card, the strip on top and the decision buttons.
  const isNew = needsDecision(order);
  // The decisions stand beside the pressable head, not inside it, so pressing them doesn't open or
  // close the card, and they can be reached while it is closed.
  return (
    <Card role="group" aria-label={`#${order.id}`} style={[styles.card, isNew && styles.new]}>
      {isNew ? (
        <Text size={12} weight="bold" color={ZEZ_COLORS.text} style={styles.strip}>
          {text('menuOrders.newOrderStrip')}
        </Text>
      ) : null}
      <Touchable aria-expanded={open} onPress={() => setOpen(!open)} style={styles.head}>
        <IconTile icon={icon} {...colors} />
        <View style={{ flex: 1, gap: 2 }}>
          <Row gap={8}>
            <Text latin preset="label" weight="bold">
              #{order.id}
            </Text>
            <Pill text={label ? text(label) : order.status} {...colors} />
          </Row>
          {withCustomer ? (
            <Text latin preset="caption">
              {order.customer.phone || text('menuOrders.noPhone')}
            </Text>
          ) : null}
          <Row justify="space-between" style={styles.facts}>
            <Text latin preset="label">
              {formatMoney(order.total, order.currency)}
            </Text>
            <Text preset="caption">{formatOrderDateTime(order.created_at, locale)}</Text>
          </Row>
        </View>
        <Icon
          icon={open ? 'solar:alt-arrow-up-linear' : 'solar:alt-arrow-down-linear'}
          width={18}
          color={ZEZ_COLORS.muted}
        />
      </Touchable>
      {open ? <OrderBody order={order} withCustomer={withCustomer} /> : null}
      {isNew ? <OrderDecisions order={order} /> : null}
      {isBeingChecked(order) ? (
        <Row>
          <Icon icon="solar:clock-circle-linear" width={18} color={config.colors.warning} />
          <Text preset="caption" style={{ flex: 1 }}>
            {text('menuOrders.beingChecked')}
          </Text>
        </Row>
      ) : null}
    </Card>
  );
});

/**
 * The strip's margins of -12 cancel the card's padding of 12, so it reaches the edges, and its own
 * padding of 12 brings the text back in line with the rest. Change these together. The card's
 * hidden overflow clips the strip to its outline.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, overflow: 'hidden' },
  new: { backgroundColor: config.colors.warningSoft, borderWidth: 1, borderColor: '#FCD34D' },
  strip: {
    marginHorizontal: -12,
    marginTop: -12,
    paddingHorizontal: 12,
    paddingVertical: 6,
    backgroundColor: config.colors.amber,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  facts: { flexWrap: 'wrap', rowGap: 0 },
});
