/*
 * Draws the bar at the bottom of an item's sheet: a quantity stepper beside one wide button. The
 * order decides what the button is. Before the item is in the cart it shows the price for the
 * chosen quantity and calls onAdd; afterwards it shows the count and sum of the whole cart and
 * calls onViewCart. It is blocked with a spinner while adding, or while an absent part is still
 * loading, and greyed when the item can't be ordered.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMenuCartTotals } from '@/cart/lines/menuCartQuantities';
import { roundMenuAmount } from '@/catalogue/items/prices';
import { QuantityStepper } from '@/core/forms/QuantityStepper';
import { useText } from '@/i18n/LocaleProvider';
import { asAmount, type Currency, formatMoney } from '@/i18n/money';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useFrameSize } from '@/platform/useFrameSize';

import type { ItemOrder } from './useItemOrder';

interface Props {
  order: ItemOrder;
  currency: Currency;
  /** The rest of the record is on its way. */
  isPending: boolean;
  /**
   * The caller looks for missing choices; the foot calls this without checking them.
   */
  onAdd: () => void;
  onViewCart: () => void;
}

/** How many, and the way into the cart; once it is there, the way to the cart. */
export function ItemFoot({ order, currency, isPending, onAdd, onViewCart }: Props) {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const { cartCount, cartSubtotal, cartCurrency } = useMenuCartTotals();
  // Once the item is in the cart the stepper may go down to 0, which takes it out; before that it
  // stops at 1.
  const { quantity, isInCart, configured, isAdding, justAdded } = order;
  const busy = isAdding || (isPending && !!configured.absent);
  // Being in the cart rules this out, so that the way to the cart stays open even for an item that
  // can't be ordered any more.
  const isOff = !busy && !isInCart && !configured.canBeOrdered;
  const color = isOff ? ZEZ_COLORS.muted : ZEZ_COLORS.card;
  const label = text(isInCart ? 'menuPage.viewCart' : 'menuPage.addToCart');
  // One value for each outcome of a press: opening the cart, being led to the missing choice, or
  // adding.
  const meaning = isInCart ? 'to the cart' : configured.missing ? 'not yet' : 'into the cart';
  // Rounded after multiplying, so that a rounding difference in one unit isn't repeated: 3 at 2.5
  // are rounded once, as 7.5.
  const total = formatMoney(roundMenuAmount(configured.unitPrice * quantity), currency);
  // Where they don't fit beside each other, the amount has a line of its own, and needs no dash.
  const isNarrow = useFrameSize().width < 400 || label.length > LONGEST_BESIDE_AMOUNT;
  // The sum covers all of the cart and is written in the cart's own currency, not in that of this
  // item.
  const sum = asAmount(formatMoney(cartSubtotal, cartCurrency));
  const cart = `${label} · ${cartCount}${isNarrow ? '\n' : ' · '}${sum}`;
  const icon = isInCart ? 'solar:cart-check-bold' : 'solar:bag-4-bold';
  return (
    <Row gap={10} style={[styles.foot, { paddingBottom: Math.max(bottom, 12) }]}>
      <View>
        <QuantityStepper
          quantity={quantity}
          min={isInCart ? 0 : 1}
          onChange={order.changeQuantity}
          removeLabel={text('menuPage.removeFromCart')}
        />
      </View>
      <Touchable
        label={isInCart ? undefined : `${label} — ${total}`}
        // What a press does can change under the finger: the next combo begins at once, and lacks all.
        series={meaning}
        aria-busy={busy}
        disabled={busy || isOff}
        onPress={isInCart ? onViewCart : onAdd}
        style={[styles.button, isInCart && styles.toCart, isOff && styles.off]}
      >
        {busy ? (
          <Spinner color={ZEZ_COLORS.card} />
        ) : (
          <Icon icon={justAdded ? 'solar:check-circle-bold' : icon} width={20} color={color} />
        )}
        <Text size={14} weight="bold" align="center" color={color} style={styles.text}>
          {isInCart ? cart : `${label}${isNarrow ? '\n' : ' —\u00a0'}${asAmount(total)}`}
        </Text>
      </Touchable>
    </Row>
  );
}

/**
 * Counted in characters of the translated label: 16 still share a line with the amount, 17 don't.
 * A frame of exactly 400 counts as wide.
 */
const LONGEST_BESIDE_AMOUNT = 16;

/**
 * The foot lies over the scrolled content and takes no room of its own, so the body in
 * ItemSheetContent needs enough padding below to keep its last rows reachable.
 */
const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopLeftRadius: config.radius.large,
    borderTopRightRadius: config.radius.large,
    backgroundColor: ZEZ_COLORS.card,
    boxShadow: '0 -4px 20px rgba(53, 35, 100, 0.1)',
  },
  button: {
    flex: 1,
    minHeight: 54,
    ...config.row,
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: config.radius.large,
    backgroundColor: ZEZ_COLORS.purple,
  },
  toCart: { backgroundColor: ZEZ_COLORS.deepPurple },
  off: { backgroundColor: config.colors.disabled },
  text: { flexShrink: 1 },
});
