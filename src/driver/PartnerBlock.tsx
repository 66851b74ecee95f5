/*
 * Marks an order as external, with its invoice number and, if there is one, a picture of the
 * invoice. It only displays: a tap on the picture passes its address up through onImagePress, and
 * the dashboard keeps that address to open the large preview.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Photo } from '@/kit/Photo';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { SingleDelivery } from './deliveryTasks';

interface Props {
  partner: NonNullable<SingleDelivery['partner']>;
  onImagePress: (address: string) => void;
}

/** An order from a partner's own shop, whose invoice the driver may have to show. */
export function PartnerBlock({ partner, onImagePress }: Props) {
  const text = useText();
  // Taken out as a constant, so that the check for a picture below also holds inside the press
  // handler, which needs a string.
  const { invoiceNumber, invoiceImage } = partner;
  return (
    <View style={styles.block}>
      <Row>
        <Icon icon="solar:bill-list-linear" color={config.colors.warning} />
        <Text anyLanguage preset="label" color={config.colors.warning} style={{ flex: 1 }}>
          {`${text('delivery.externalOrder')} · ${invoiceNumber}`}
        </Text>
      </Row>
      {invoiceImage ? (
        <Touchable label={text('delivery.tapToEnlarge')} onPress={() => onImagePress(invoiceImage)}>
          <Photo source={invoiceImage} icon="solar:bill-list-linear" style={styles.invoice}>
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
 * The hint lies over the corner of the picture. Its dark, translucent ground keeps the white words
 * readable on an invoice that is itself mostly white.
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
