/*
 * Lays out one stop of a delivery: icon and caption, name and address, then buttons for the map
 * and the phone. Parts whose data is missing are left out, so one block serves shops and customers
 * alike, with the icon and title supplied by the caller.
 */
import { StyleSheet, View } from 'react-native';

import { normalizePhoneForTel } from '@/core/phone/phoneNumbers';
import type { OrderCustomer } from '@/core/records/order';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { openPhoneNumber } from '@/orders/orderContacts';
import { parted } from '@/orders/parted';

import { findMapQuery, openMap } from './openMap';

interface Props {
  icon: string;
  title: string;
  /**
   * The phone is optional here because OrderCard builds a shop's place without one.
   */
  place: Omit<OrderCustomer, 'phone'> & { phone?: string };
}

/** A place that the driver goes to, with the way there and whom to call. */
export function PlaceBlock({ icon, title, place }: Props) {
  const text = useText();
  // An empty name loses its line, but an empty address becomes "-". The two helpers decide while
  // rendering whether a button appears, so that the driver isn't offered one with nothing to open.
  // A button left alone stretches over the whole row.
  const { name, address, phone } = place;
  return (
    <View style={[styles.block, parted]}>
      <Row gap={12} align="flex-start">
        <Icon icon={icon} width={24} color={ZEZ_COLORS.purple} />
        <View style={styles.words}>
          <Text preset="caption">{title}</Text>
          {name ? (
            <Text anyLanguage size={16} weight="semiBold">
              {name}
            </Text>
          ) : null}
          <Text anyLanguage size={14}>
            {address || '-'}
          </Text>
        </View>
      </Row>
      <Row>
        {findMapQuery(place) ? (
          <Button
            kind="soft"
            icon="solar:map-point-linear"
            text={text('delivery.openMap')}
            onPress={() => openMap(place)}
            style={styles.button}
          />
        ) : null}
        {normalizePhoneForTel(phone) ? (
          <Button
            kind="soft"
            icon="solar:phone-calling-linear"
            text={text('delivery.callCustomer')}
            onPress={() => void openPhoneNumber(phone)}
            style={styles.button}
          />
        ) : null}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  words: { flex: 1, alignItems: 'flex-start' },
  button: { flex: 1, paddingHorizontal: 8 },
});
