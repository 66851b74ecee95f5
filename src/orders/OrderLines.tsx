/*
 * Lists what an order consists of, in up to two sections: the lines that are paid for, and those
 * that were taken off. Both kinds share the picture, the name in the user's language and the
 * currency of the order, but only the first shows choices, notes and a total. Amounts are taken
 * from the line as they are and only formatted here.
 */
import { StyleSheet, View } from 'react-native';

import type { MenuOrder, OrderLine } from '@/core/records/order';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { Photo } from '@/kit/Photo';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import {
  getLineAdjustmentBadge,
  getLineVariantParts,
  getLocalizedItemName,
} from './orderLineTexts';
import { OrderSection } from './OrderSection';

/** What the customer gets, and what the business took off the invoice. */
export function OrderLines({ order }: { order: MenuOrder }) {
  const text = useText();
  // The two lists are independent. Without items the first section stays and says so in a
  // sentence, whereas the second is left out altogether when nothing was removed.
  const { currency, items, removed_items: removed } = order;
  return (
    <>
      <OrderSection title={text('myOrders.items')}>
        {items.length ? (
          items.map((line, index) => (
            <PayableLine key={keyOf(line, index)} line={line} currency={currency} />
          ))
        ) : (
          <Text size={13} color={ZEZ_COLORS.muted}>
            {text('myOrders.noItemDetails')}
          </Text>
        )}
      </OrderSection>
      {removed.length ? (
        <OrderSection
          icon="solar:trash-bin-trash-linear"
          color={ZEZ_COLORS.danger}
          title={text('myOrders.removedFromInvoice')}
        >
          {removed.map((line, index) => (
            <RemovedLine key={keyOf(line, index)} line={line} currency={currency} />
          ))}
        </OrderSection>
      ) : null}
    </>
  );
}

/**
 * The index steps in only when the id is null or undefined; an id of 0 would still be used. Keys
 * need to differ only within one list, so a removed line may have the same key as a paid one.
 */
const keyOf = (line: OrderLine, index: number) => line.id ?? index;

/**
 * A line carries no currency of its own here, so the order's is handed down with it.
 */
interface LineProps {
  line: OrderLine;
  currency: Currency;
}

function PayableLine({ line, currency }: LineProps) {
  const text = useText();
  const { locale } = useLocale();
  // Parts such as 'Large' and 'Spicy' become 'Large · Spicy'. An empty list joins to an empty
  // string, and then the caption is not drawn.
  const choices = getLineVariantParts(line, locale).join(' · ');
  // This is the key of a text rather than the text itself, so it still goes through text(). When
  // there is none, the line has no pill.
  const badge = getLineAdjustmentBadge(line);
  return (
    <Row gap={12} align="flex-start">
      <LinePhoto line={line} />
      <View style={styles.words}>
        <Text anyLanguage size={14} weight="semiBold">
          {getLocalizedItemName(line, locale)}
        </Text>
        {badge ? (
          <Pill text={text(badge)} color={ZEZ_COLORS.text} background={ZEZ_COLORS.yellow} />
        ) : null}
        {choices ? (
          <Text anyLanguage preset="caption">
            {choices}
          </Text>
        ) : null}
        {line.notes ? (
          <Text anyLanguage preset="caption">
            {line.notes}
          </Text>
        ) : null}
        <Row justify="space-between" style={styles.prices}>
          <Text latin preset="caption">
            {line.effective_quantity} × {formatMoney(line.price, currency)}
          </Text>
          <Text latin size={13} weight="semiBold">
            {formatMoney(line.total, currency)}
          </Text>
        </Row>
      </View>
    </Row>
  );
}

/**
 * The quantity is the original one, as opposed to the effective one of a paid line, and there is
 * no total. The picture is dimmed by a View around it, so LinePhoto needs no variant for this.
 */
function RemovedLine({ line, currency }: LineProps) {
  const { locale } = useLocale();
  return (
    <Row gap={12} align="flex-start">
      <View style={{ opacity: 0.5 }}>
        <LinePhoto line={line} />
      </View>
      <View style={styles.words}>
        <Text anyLanguage size={14} color={ZEZ_COLORS.muted}>
          {getLocalizedItemName(line, locale)}
        </Text>
        <Text latin preset="caption">
          {line.original_qty} × {formatMoney(line.price, currency)}
        </Text>
        {line.adjustment_reason ? (
          <Text anyLanguage preset="caption" color={ZEZ_COLORS.danger}>
            {line.adjustment_reason}
          </Text>
        ) : null}
      </View>
    </Row>
  );
}

/**
 * One size of picture for both sections keeps the names of paid and removed lines in one column.
 */
const LinePhoto = ({ line }: { line: OrderLine }) => (
  <Photo source={line.image} icon="solar:bag-4-linear" style={styles.photo} />
);

/**
 * prices stretches because words aligns its children to the start: without the full width,
 * space-between would have no room to part the unit price from the total. It wraps when long
 * amounts don't fit side by side.
 */
const styles = StyleSheet.create({
  words: { flex: 1, alignItems: 'flex-start' },
  photo: { width: 48, height: 48, borderRadius: config.radius.small },
  prices: { alignSelf: 'stretch', flexWrap: 'wrap' },
});
