/*
 * Draws one line of an order: picture, localised name with quantity, then details, barcode, notes
 * and prices. Optional texts that are empty drop their line. Only a real picture can be pressed,
 * which passes its address up through onImagePress. The currency comes from the order, as
 * OrderCard hands the same one to each of its rows.
 */
import { StyleSheet, View } from 'react-native';

import type { OrderLine } from '@/core/records/order';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { Photo } from '@/kit/Photo';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { getLineVariantParts, getLocalizedItemName } from '@/orders/orderLineTexts';

interface Props {
  item: OrderLine;
  currency: Currency;
  onImagePress: (address: string) => void;
}

/** One of the things that the driver has to get from the business. */
export function ItemRow({ item, currency, onImagePress }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const name = getLocalizedItemName(item, locale);
  // No parts join to an empty string, which drops the line; two parts read as "a · b".
  const details = getLineVariantParts(item, locale).join(' · ');
  // Without a price above 0, an empty text still holds the left end of the last row. If it were
  // left out, space-between would move a lone total to the start.
  const { image, barcode, notes, price, total } = item;
  // Shared by both branches below, so the photo keeps its 56 by 56 style with or without a
  // picture, and only the press wrapper differs.
  const photo = <Photo source={image} icon="solar:bag-4-linear" style={styles.photo} />;
  return (
    <Row gap={12} align="flex-start">
      {image ? (
        <Touchable label={name} onPress={() => onImagePress(image)}>
          {photo}
        </Touchable>
      ) : (
        photo
      )}
      <View style={styles.words}>
        <Row align="flex-start" style={styles.line}>
          <Text anyLanguage size={15} weight="semiBold" numberOfLines={2} style={{ flex: 1 }}>
            {name}
          </Text>
          <Pill text={`x${item.effective_quantity}`} />
        </Row>
        {details ? (
          <Text anyLanguage preset="caption" numberOfLines={2}>
            {details}
          </Text>
        ) : null}
        {barcode ? (
          <Text preset="caption" numberOfLines={1}>
            {text('delivery.barcode')}: {barcode}
          </Text>
        ) : null}
        {notes ? (
          <Text anyLanguage size={13} color={config.colors.warning} numberOfLines={2}>
            {notes}
          </Text>
        ) : null}
        <Row justify="space-between" style={styles.line}>
          <Text latin preset="caption">
            {price > 0 ? formatMoney(price, currency) : ''}
          </Text>
          {total > 0 ? (
            <Text latin size={13} weight="semiBold">
              {formatMoney(total, currency)}
            </Text>
          ) : null}
        </Row>
      </View>
    </Row>
  );
}

/**
 * The column aligns its children to the start, which leaves them as wide as their content. The
 * rows that spread name and quantity, or price and total, need the stretch to get the full width
 * back.
 */
const styles = StyleSheet.create({
  photo: { width: 56, height: 56, borderRadius: config.radius.small },
  words: { flex: 1, alignItems: 'flex-start' },
  line: { alignSelf: 'stretch' },
});
