import { StyleSheet, View } from 'react-native';

import { formatMenuPrice, type MenuCurrency } from '@/catalogue/prices';
import type { DeliveryRule, MenuBusiness, MenuSettings } from '@/core/records/menuOverview';
import { useText } from '@/i18n/LocaleProvider';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';

import { useMenuCartTotals } from './menuCartQuantities';

export interface CartSheetProps {
  open: boolean;
  /**
   * "manual" when the customer closes the cart without having ordered, which can lead back to where
   * it was opened from; "checkout" in all other cases.
   */
  onClose: (reason: 'manual' | 'checkout') => void;
  /** The sheet wants to be open again: the customer returned with an address. */
  onOpen: () => void;
  businessId: string;
  business: MenuBusiness | null | undefined;
  settings: MenuSettings | null | undefined;
  deliveryRules: DeliveryRule[];
  currency: MenuCurrency;
}

/** The cart of one business, up to the order. It stands on the screen of the business's menu. */
export function MenuCartSheet({ open, onClose, currency }: CartSheetProps) {
  const text = useText();
  const { cartSubtotal } = useMenuCartTotals();
  return (
    <Sheet
      open={open}
      onClose={() => onClose('manual')}
      position="bottom"
      title={text('menuPage.cartTitle')}
      closeLabel={text('menuPage.close')}
    >
      <View style={styles.content}>
        <Text latin>{formatMenuPrice(cartSubtotal, currency)}</Text>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ content: { padding: 24 } });
