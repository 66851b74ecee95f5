/*
 * Draws the top bar of the cart with its item count, a button to empty it and one to close it. The
 * count comes from the cart store, so the bar follows changes made elsewhere.
 */
import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { CloseButton } from '@/kit/CloseButton';
import { IconButton } from '@/kit/IconButton';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { CartIcon } from '../bars/CartIcon';
import { useCartStore } from '../stores/useCartStore';

interface Props {
  /** Whether the cart can be changed now. */
  canEmpty: boolean;
  onClose: () => void;
}

export function SheetHead({ canEmpty, onClose }: Props) {
  const text = useText();
  // The selector returns the computed number, so a cart change that leaves the count the same
  // doesn't redraw the head.
  const count = useCartStore((cart) => cart.getTotalCount());
  const clearCart = useCartStore((cart) => cart.clearCart);
  // The bin needs both permission and something to remove. A press goes straight to clearCart,
  // with no question asked here.
  return (
    <Row gap={0} style={styles.head}>
      <Row gap={18} style={styles.title}>
        <CartIcon count={count} color={ZEZ_COLORS.purple} />
        <Text preset="heading" role="heading">
          {text('menuPage.cartTitle')}
        </Text>
      </Row>
      {canEmpty && count > 0 ? (
        <IconButton
          icon="solar:trash-bin-trash-linear"
          label={text('menuPage.clearCart')}
          color={ZEZ_COLORS.danger}
          onPress={clearCart}
        />
      ) : null}
      <CloseButton label={text('menuPage.close')} onPress={onClose} />
    </Row>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 56, paddingStart: 16, paddingEnd: 6, paddingVertical: 4 },
  title: { flex: 1 },
});
