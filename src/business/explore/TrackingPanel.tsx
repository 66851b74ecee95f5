/*
 * Lays out what is known of one tracked order: a choice between orders when there are several, the
 * present stage, the driver, the steps and the buttons. Taps on a chip go back through `follow`,
 * while the failure note and the refresh button both call `refresh`. The live driver record and
 * the delivery fields of the order overlap. `Stage` and `Driver` prefer the live record field by
 * field, so what it lacks is filled in from the order.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { MenuOrder } from '@/core/records/order';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { formatMoney } from '@/i18n/money';
import { Button } from '@/kit/Button';
import { Chip } from '@/kit/Chip';
import { FailureNote } from '@/kit/FailureNote';
import { Icon } from '@/kit/Icon';
import { IconButton } from '@/kit/IconButton';
import { IconTile } from '@/kit/IconTile';
import { useWords } from '@/kit/language';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { ScrollRow } from '@/kit/ScrollRow';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import type { DriverLocation } from '@/orders/driverLocation';
import { openPhoneNumber } from '@/orders/orderContacts';

import { getFullOrderName, getOrderName } from './orderNames';
import { getOrderStageTitle } from './orderStages';
import { StageSteps } from './StageSteps';
import type { useTrackedOrder } from './useTrackedOrder';
import { nameVehicle } from './vehicleName';

/**
 * Takes the result of the tracking hook as it is, so a change to the hook shows up here as a type
 * error. The order is required: the panel can only be drawn once there is one.
 */
interface Props extends ReturnType<typeof useTrackedOrder> {
  order: MenuOrder;
}

/** Below the map: how far an order is, and who brings it. */
export function TrackingPanel({ order, orders, driver, failed, loading, follow, refresh }: Props) {
  const text = useText();
  const words = useWords();
  const navigation = useNavigation();
  const { locale } = useLocale();
  // `order` has to be the same object as in `orders`, because `indexOf` and `===` compare
  // identity. With a copy, no chip would be selected and the row would be told to show index -1.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <SectionHead
        title={text('explore.trackYourOrder')}
        subtitle={getFullOrderName(order, locale)}
      >
        <Pill tone="warning" text={text('explore.activeOrders')} />
      </SectionHead>
      {failed ? <FailureNote text={text('explore.trackingUnavailable')} onRetry={refresh} /> : null}
      {orders.length > 1 ? (
        <ScrollRow inset={0} shown={orders.indexOf(order)}>
          {orders.map((one) => (
            <Chip
              key={one.id}
              text={getOrderName(one, locale)}
              selected={one === order}
              onPress={() => follow(one)}
            />
          ))}
        </ScrollRow>
      ) : null}
      <Stage order={order} driver={driver} />
      <Driver order={order} driver={driver} />
      <StageSteps order={order} />
      {order.business.position ? null : (
        <Text preset="caption">{text('explore.businessLocationUnavailable')}</Text>
      )}
      <Row gap={8}>
        <Button
          icon="solar:bag-4-bold"
          text={text('explore.viewOrderDetails')}
          onPress={() => navigation.navigate('MyOrders')}
          style={{ flex: 1 }}
        />
        <IconButton
          icon="solar:refresh-linear"
          label={words.refresh}
          busy={loading}
          onPress={refresh}
        />
      </Row>
    </ScrollView>
  );
}

/**
 * Without `driver`, both parts below rely on the delivery fields of the order alone.
 */
interface PartProps {
  order: MenuOrder;
  driver?: DriverLocation;
}

/**
 * The caption goes by how much is known: a position, from either source; else a driver's name,
 * with the position still awaited; else not even a driver.
 */
function Stage({ order, driver }: PartProps) {
  const text = useText();
  // Holds an object or nothing, and only whether it is there counts. The map chooses the place of
  // its driver marker from the same two sources.
  const isKnown = driver || order.delivery.driver_position;
  // With `||` an empty live name gives way to the one in the order, which `??` would not do.
  const name = driver?.driverName || order.delivery.driver_name;
  // Only an undefined total is left out; an order of 0 still shows its sum.
  return (
    <Row gap={12} style={styles.card}>
      <IconTile icon="solar:route-linear" color={ZEZ_COLORS.purple} />
      <View style={{ flex: 1 }}>
        <Text preset="label" weight="bold">
          {text(getOrderStageTitle(order))}
        </Text>
        <Text preset="caption">
          {text(
            isKnown
              ? 'explore.liveDriverLocationAvailable'
              : name
                ? 'explore.waitingForDriverLocation'
                : 'explore.waitingForDriver',
          )}
        </Text>
      </View>
      {order.total === undefined ? null : (
        <Text latin preset="label" weight="bold">
          {formatMoney(order.total, order.currency)}
        </Text>
      )}
    </Row>
  );
}

/**
 * A missing name changes the tile and gives the "not assigned" text, but the other fields are
 * judged by themselves: a phone number without a name still brings the call button.
 */
function Driver({ order, driver }: PartProps) {
  const text = useText();
  const name = driver?.driverName || order.delivery.driver_name;
  // Used twice: it decides between the call button and the plain scooter icon, and it fills the
  // second line when no vehicle can be named.
  const phone = driver?.driverPhone || order.delivery.driver_phone;
  const vehicle = driver?.driverVehicle || order.delivery.vehicle;
  return (
    <Row gap={12} style={[styles.card, styles.wrapped]}>
      <IconTile
        icon={name ? 'solar:user-id-bold' : 'solar:user-speak-rounded-linear'}
        color={ZEZ_COLORS.purple}
      />
      <View style={styles.driver}>
        <Text preset="caption">{text('explore.deliveryDriver')}</Text>
        <Text anyLanguage preset="label" weight="bold" numberOfLines={1}>
          {name || text('explore.notAssignedYet')}
        </Text>
        <Text anyLanguage preset="caption" numberOfLines={2}>
          {nameVehicle(vehicle, text) || phone || text('explore.driverWillAppear')}
        </Text>
      </View>
      {phone ? (
        <Button
          icon="solar:phone-calling-rounded-bold"
          text={text('explore.callDriver')}
          onPress={() => void openPhoneNumber(phone)}
          style={{ flexGrow: 1 }}
        />
      ) : (
        <Icon icon="solar:scooter-linear" width={22} color={ZEZ_COLORS.muted} />
      )}
    </Row>
  );
}

/**
 * The basis of 130 decides when the driver's row wraps: once tile, 130 points of text and button
 * no longer fit side by side, the button moves to a line of its own and grows to fill it.
 */
const styles = StyleSheet.create({
  content: { gap: 10, padding: 12 },
  // On a narrow screen, the button stands below the name, and doesn't leave it a letter's width.
  wrapped: { flexWrap: 'wrap' },
  driver: { flexGrow: 1, flexShrink: 1, flexBasis: 130 },
  card: {
    padding: 10,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.background,
  },
});
