import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CartIcon } from '@/cart/bars/CartIcon';
import { useMenuCartTotals } from '@/cart/lines/menuCartQuantities';
import { useToastsAbove } from '@/core/chrome/footRoom';
import { useText } from '@/i18n/LocaleProvider';
import { formatMoney } from '@/i18n/money';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  /** How far it reaches up, by `useCartButtonReach`. */
  reach: number;
  onPress: () => void;
}

/** Floats above the foot of the menu while the customer has something in a cart. */
export function CartButton({ reach, onPress }: Props) {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const { cartCount, cartSubtotal, cartCurrency } = useMenuCartTotals();
  useToastsAbove(cartCount ? reach - bottom : 0);
  if (!cartCount) return null;
  return (
    <Touchable onPress={onPress} style={[styles.button, { bottom: reach - HEIGHT }]}>
      <CartIcon count={cartCount} color={ZEZ_COLORS.card} />
      <View>
        <Text size={13} weight="bold" color={ZEZ_COLORS.card}>
          {text('menuPage.viewCart')}
        </Text>
        <Text latin anyLanguage size={12} weight="semiBold" color={config.colors.yellowOnPurple}>
          {formatMoney(cartSubtotal, cartCurrency)}
        </Text>
      </View>
    </Touchable>
  );
}

const HEIGHT = 56;

/**
 * How far the button reaches up from the end of the screen, also while there is none: above the bottom
 * bar, with the bar of a basket when there is one.
 */
export function useCartButtonReach(footHeight: number) {
  const { bottom } = useSafeAreaInsets();
  return Math.max(bottom + 100, footHeight + 12) + HEIGHT;
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    // Over the fade behind the bottom bar.
    zIndex: 11,
    minHeight: HEIGHT,
    ...config.row,
    gap: 18,
    paddingVertical: 8,
    paddingHorizontal: 18,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.purple,
    ...config.shadow.raised,
  },
});
