/*
 * Draws a tinted block for an order whose `external` part is set: a heading with the invoice
 * number and, where there is an image, the image as a button. It keeps no state of its own; a
 * press hands the image's address up to the parent.
 */
import { StyleSheet, View } from 'react-native';

import type { MenuOrder } from '@/core/records/order';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Photo } from '@/kit/Photo';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  /**
   * The parent has to rule out an order whose `external` is null or undefined before it draws this
   * block.
   */
  partner: NonNullable<MenuOrder['external']>;
  /** Stands in for an invoice without a number. */
  code: string;
  onImagePress: (address: string) => void;
}

/** An order from a partner's own shop, whose invoice the driver may have to show. */
export function PartnerBlock({ partner, code, onImagePress }: Props) {
  const text = useText();
  // Either can be empty. Because of `||`, an `invoice_no` of '' gives way to `code` just as a
  // missing one does, and an empty `invoice_image` leaves out the button too, so `onImagePress`
  // never gets an empty address.
  const { invoice_no, invoice_image } = partner;
  return (
    <View style={styles.block}>
      <Row>
        <Icon icon="solar:bill-list-linear" color={config.colors.warning} />
        <Text anyLanguage preset="label" color={config.colors.warning} style={{ flex: 1 }}>
          {`${text('delivery.externalOrder')} · ${invoice_no || code}`}
        </Text>
      </Row>
      {invoice_image ? (
        <Touchable
          label={text('delivery.tapToEnlarge')}
          onPress={() => onImagePress(invoice_image)}
        >
          <Photo source={invoice_image} icon="solar:bill-list-linear" style={styles.invoice}>
            <Text size={12} weight="semiBold" color={config.colors.white} style={styles.hint}>
              {text('delivery.tapToEnlarge')}
            </Text>
          </Photo>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * `end` instead of `right` lets the hint change corners with the writing direction.
 */
const styles = StyleSheet.create({
  block: {
    gap: 12,
    padding: 12,
    borderRadius: config.radius.small,
    backgroundColor: '#FFF7ED',
  },
  invoice: { height: 220, borderRadius: config.radius.small },
  hint: {
    position: 'absolute',
    bottom: 8,
    end: 8,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: config.radius.small,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
});
