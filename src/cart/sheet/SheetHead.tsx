import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { CloseButton } from '@/kit/CloseButton';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { CartIcon } from '../bars/CartIcon';
import { useCartStore } from '../stores/useCartStore';

interface Props {
  /** Whether the cart can be changed now. */
  canEmpty: boolean;
  onClose: () => void;
}

export function SheetHead({ canEmpty, onClose }: Props) {
  const text = useText();
  const count = useCartStore((cart) => cart.getTotalCount());
  const clearCart = useCartStore((cart) => cart.clearCart);
  return (
    <>
      <View style={styles.handle} />
      <Row gap={4} style={styles.head}>
        <Row gap={18} style={styles.title}>
          <CartIcon count={count} color={ZEZ_COLORS.purple} />
          <Text preset="heading" role="heading">
            {text('menuPage.cartTitle')}
          </Text>
        </Row>
        {canEmpty && count > 0 ? (
          <Touchable label={text('menuPage.clearCart')} onPress={clearCart} style={styles.bin}>
            <Icon icon="solar:trash-bin-trash-linear" width={22} color={ZEZ_COLORS.danger} />
          </Touchable>
        ) : null}
        <CloseButton label={text('menuPage.close')} onPress={onClose} />
      </Row>
    </>
  );
}

const styles = StyleSheet.create({
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: 8,
    borderRadius: 2,
    backgroundColor: ZEZ_COLORS.border,
  },
  head: { paddingStart: 20, paddingEnd: 8, paddingVertical: 4 },
  title: { flex: 1 },
  bin: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
