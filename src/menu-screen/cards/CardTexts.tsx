/*
 * Lays out the text half of a product card: name, a remark, sizes, price and what a discount
 * saves. Three values worked out first, oldPrice, savings and remark, decide which lines appear,
 * and the name shrinks to one line when the others need the room.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { CardContent } from './cardContent';
import { CardPrice } from './CardPrice';
import { SizeChips } from './SizeChips';

interface Props {
  content: CardContent;
  currency: Currency;
  isDiscounted: boolean;
}

/** Below a card's picture there is room for some five lines. What is needed less gives way. */
export function CardTexts({ content, currency, isDiscounted }: Props) {
  const { name, description, unavailableText, sizes, discount } = content;
  // Null means that no discount is shown, whatever the content holds; the lines below test this
  // and not isDiscounted.
  const oldPrice = isDiscounted ? discount.oldPrice : null;
  // An item that can't be had shows no savings, though its old price stays.
  const savings = oldPrice === null || unavailableText ? 0 : discount.savings;
  // Why it is unavailable comes first. The description appears only without an old price, so a
  // discounted item that is available has no remark.
  const remark = unavailableText || (oldPrice === null ? description : '');
  // The cases add up to five lines at most. Discounted with sizes: name 1, sizes, price, old
  // price, savings. Discounted but unavailable: name 1, remark 2, price, old price. At full price
  // with sizes: name 2, description, sizes, price. A new line has to take its room from another.
  return (
    <View style={styles.texts}>
      <Text
        anyLanguage
        size={13}
        weight="medium"
        color={unavailableText ? ZEZ_COLORS.muted : undefined}
        numberOfLines={oldPrice !== null && (sizes.length || unavailableText) ? 1 : 2}
        style={styles.name}
      >
        {name}
      </Text>
      {remark ? (
        <Text
          anyLanguage
          size={11}
          numberOfLines={unavailableText ? 2 : 1}
          style={styles.remark}
          color={unavailableText ? config.colors.warning : ZEZ_COLORS.muted}
        >
          {remark}
        </Text>
      ) : null}
      {sizes.length && !unavailableText ? <SizeChips sizes={sizes} /> : null}
      <CardPrice
        amount={discount.finalPrice}
        currency={currency}
        color={isDiscounted ? '#C4281C' : undefined}
        style={styles.price}
      />
      {oldPrice === null ? null : (
        <Text
          latin
          anyLanguage
          fixed
          size={11}
          color={ZEZ_COLORS.muted}
          numberOfLines={1}
          style={styles.oldPrice}
        >
          {formatMoney(oldPrice, currency)}
        </Text>
      )}
      {savings > 0 ? <Savings amount={formatMoney(savings, currency)} /> : null}
    </View>
  );
}

function Savings({ amount }: { amount: string }) {
  const text = useText();
  return (
    <Text
      fixed
      size={10}
      weight="semiBold"
      color={config.colors.success}
      numberOfLines={1}
      style={styles.savings}
    >
      {text('menuPage.youSave', undefined, { amount })}
    </Text>
  );
}

/**
 * The auto margin pushes the price and all after it to the foot of the card, so prices don't shift
 * with the length of the name.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, paddingTop: 6, paddingBottom: 4, paddingHorizontal: 4 },
  name: { lineHeight: 17 },
  remark: { lineHeight: 15 },
  price: { marginTop: 'auto' },
  oldPrice: { textDecorationLine: 'line-through', lineHeight: 14 },
  savings: {
    maxWidth: '100%',
    alignSelf: 'flex-start',
    paddingHorizontal: 4,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: config.colors.successSoft,
  },
});
