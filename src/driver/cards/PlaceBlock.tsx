/*
 * Draws a place with its title, name and address, and with buttons to call and to open a map. Each
 * button appears only when its helper finds something usable in `place`. The map is searched from
 * `place` itself, so a `fullAddress` with extra directions changes what is read but not what is
 * looked up.
 */
import { StyleSheet, View } from 'react-native';

import { translateLabels } from '@/addresses/detailedAddress';
import { normalizePhoneForTel } from '@/core/phone/phoneNumbers';
import type { OrderCustomer } from '@/core/records/order';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { IconButton } from '@/kit/IconButton';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { openPhoneNumber } from '@/orders/orderContacts';
import { parted } from '@/orders/parted';

import { findMapQuery, openMap } from './openMap';

/**
 * `fullAddress` falls back to the address of `place` only when it is undefined; an empty one is
 * shown as '-'.
 */
interface Props {
  icon: string;
  title: string;
  /**
   * `phone` may be missing here, unlike in an order's customer, so that places without a number
   * fit as well.
   */
  place: Omit<OrderCustomer, 'phone'> & { phone?: string };
  /** Stands in the place of the address, with more than a map needs. */
  fullAddress?: string;
}

/** A place that the driver goes to, with the way there and whom to call. */
export function PlaceBlock({ icon, title, place, fullAddress = place.address }: Props) {
  const text = useText();
  const { name, phone } = place;
  // Customers write as much as six lines, for which there is little room beside the buttons.
  const lines = translateLabels(fullAddress || '-', text).split('\n');
  // `splice` takes the first lines out of `lines`, so what is left there is the part drawn below
  // the row; this has to run before `lines.length` is read. A name uses up one line beside the
  // buttons: for 'A\nB\nC' the address is 'A' with a name and 'A\nB' without one.
  const address = lines.splice(0, name ? 1 : 2).join('\n');
  return (
    <View style={[parted, styles.place]}>
      <Row align="flex-start">
        <Icon icon={icon} width={24} color={ZEZ_COLORS.purple} />
        <View style={styles.words}>
          <Text preset="caption">{title}</Text>
          {name ? (
            <Text anyLanguage size={16} weight="semiBold">
              {name}
            </Text>
          ) : null}
          <Text anyLanguage size={14}>
            {address}
          </Text>
        </View>
        {normalizePhoneForTel(phone) ? (
          <IconButton
            icon="solar:phone-calling-linear"
            label={text('delivery.callCustomer')}
            onPress={() => void openPhoneNumber(phone)}
            style={styles.button}
          />
        ) : null}
        {findMapQuery(place) ? (
          <IconButton
            icon="solar:map-arrow-square-linear"
            label={text('delivery.openMap')}
            onPress={() => openMap(place)}
            style={styles.button}
          />
        ) : null}
      </Row>
      {lines.length ? (
        <View style={styles.directions}>
          <Text anyLanguage size={14}>
            {lines.join('\n')}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The directions start 32 in, which is more than the 24 of the icon above them.
 */
const styles = StyleSheet.create({
  place: { paddingTop: 12 },
  words: { flex: 1, alignItems: 'flex-start' },
  directions: { alignItems: 'flex-start', paddingStart: 32 },
  button: {
    width: 52,
    height: 52,
    borderRadius: config.radius.medium,
    backgroundColor: config.colors.buttonSoft,
  },
});
