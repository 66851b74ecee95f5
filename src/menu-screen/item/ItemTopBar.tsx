/*
 * Draws the fixed bar at the head of an item's sheet, with the cart on one side and the close
 * button on the other. It needs no item, only the two callbacks and the cart's own totals, which
 * is why the skeleton can show it before anything is loaded. It stands outside the scroll view in
 * ItemSheetContent.
 */
import { StyleSheet, View } from 'react-native';

import logotype from '@/assets/brand/zez-logotype-yellow-transparent.png';
import { CartIcon } from '@/cart/bars/CartIcon';
import { useMenuCartTotals } from '@/cart/lines/menuCartQuantities';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { Picture } from '@/platform/Picture';

interface Props {
  onViewCart: () => void;
  onClose: () => void;
}

/** The head of an item's sheet, which stays while the rest is scrolled. */
export function ItemTopBar({ onViewCart, onClose }: Props) {
  const text = useText();
  // An empty cart gives 0, which fades and disables the button and leaves the number out of its
  // label; with 3 in the cart the label ends in ', 3'.
  const { cartCount } = useMenuCartTotals();
  const openCart = text('menuPage.openCart');
  return (
    <View style={styles.bar}>
      <View style={styles.handle} />
      <Touchable
        label={cartCount ? `${openCart}, ${cartCount}` : openCart}
        disabled={!cartCount}
        onPress={onViewCart}
        style={[styles.button, !cartCount && styles.off]}
      >
        <CartIcon count={cartCount} color={ZEZ_COLORS.card} />
      </Touchable>
      <Picture source={logotype} fit="contain" style={styles.logotype} />
      <View style={{ flex: 1 }} />
      <Touchable label={text('menuPage.close')} onPress={onClose} style={styles.button}>
        <Icon icon="material-symbols:close-rounded" width={26} color={ZEZ_COLORS.card} />
      </Touchable>
    </View>
  );
}

/**
 * The handle starts at half the width and is drawn back by 20, half of its own 40, which centres
 * it in both reading directions.
 */
const styles = StyleSheet.create({
  bar: {
    height: 60,
    ...config.row,
    gap: 8,
    paddingHorizontal: 12,
    backgroundColor: ZEZ_COLORS.purple,
  },
  handle: {
    position: 'absolute',
    top: 8,
    start: '50%',
    width: 40,
    height: 4,
    marginStart: -20,
    borderRadius: 2,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  button: square(44),
  off: { opacity: 0.5 },
  logotype: { width: 40, height: 40 },
});
