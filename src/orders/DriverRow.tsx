/*
 * Draws the driver's part of an order from two fields of its delivery record, the name and the
 * phone, each of which may be empty. The phone is shown whenever it is there, but the buttons that
 * use it also need the caller's word that a call still makes sense.
 */
import { StyleSheet, View } from 'react-native';

import { formatTrackingPhone } from '@/core/phone/phoneNumbers';
import type { OrderProgress } from '@/core/records/order';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { IconTile } from '@/kit/IconTile';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { openDriverWhatsApp, openPhoneNumber } from './orderContacts';

interface Props {
  order: OrderProgress;
  /** Whether there is still a reason to call. */
  reachable: boolean;
}

/** Who brings an order, with a way to reach them. */
export function DriverRow({ order, reachable }: Props) {
  const text = useText();
  // Name and phone are judged apart. With neither, the row says that nobody is assigned and adds a
  // placeholder line. A name without a phone leaves that line out, and a phone without a name
  // still shows its number.
  const { driver_name: name, driver_phone: phone } = order.delivery;
  return (
    <Row gap={12}>
      <IconTile
        icon={name ? 'solar:user-id-linear' : 'solar:user-speak-linear'}
        color={name ? ZEZ_COLORS.purple : ZEZ_COLORS.muted}
      />
      <View style={styles.words}>
        <Text preset="caption">{text('myOrders.yourDeliveryDriver')}</Text>
        <Text anyLanguage weight="semiBold">
          {name || text('myOrders.notAssignedYet')}
        </Text>
        {phone ? (
          <Text latin preset="caption">
            {formatTrackingPhone(phone)}
          </Text>
        ) : name ? null : (
          <Text preset="caption">{text('myOrders.driverPlaceholder')}</Text>
        )}
      </View>
      {phone && reachable ? (
        <>
          <RoundButton
            icon="solar:phone-bold"
            label={text('myOrders.callDriver')}
            onPress={() => void openPhoneNumber(phone)}
          />
          <RoundButton
            icon="logos:whatsapp-icon"
            label={text('myOrders.contactDriver')}
            onPress={() => void openDriverWhatsApp(phone, order.id)}
          />
        </>
      ) : null}
    </Row>
  );
}

/**
 * The button draws nothing but its icon, so the label is the one place where its purpose is put
 * into words.
 */
interface ButtonProps {
  icon: string;
  label: string;
  onPress: () => void;
}

function RoundButton({ icon, label, onPress }: ButtonProps) {
  return (
    <Touchable label={label} onPress={onPress} style={styles.button}>
      <Icon icon={icon} width={22} color={ZEZ_COLORS.purple} />
    </Touchable>
  );
}

/**
 * The words take all the width that is left, which keeps the round buttons at the row's end.
 */
const styles = StyleSheet.create({
  words: { flex: 1, alignItems: 'flex-start' },
  button: { ...circle(44), backgroundColor: ZEZ_COLORS.softPurple },
});
