import { StyleSheet, View } from 'react-native';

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

interface Props {
  icon: string;
  title: string;
  place: Omit<OrderCustomer, 'phone'> & { phone?: string };
}

/** A place that the driver goes to, with the way there and whom to call. */
export function PlaceBlock({ icon, title, place }: Props) {
  const text = useText();
  const { name, address, phone } = place;
  return (
    <Row align="flex-start" style={parted}>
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
  );
}

const styles = StyleSheet.create({
  words: { flex: 1, alignItems: 'flex-start' },
  button: {
    width: 52,
    height: 52,
    borderRadius: config.radius.medium,
    backgroundColor: config.colors.buttonSoft,
  },
});
