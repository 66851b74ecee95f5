/*
 * Shows the present state of a single order or a group: a heading box with the stage in words, and
 * below it the map and the driver where they apply. The heading adds a bar of steps until the
 * delivery is done, and the remaining time while the order is active. What the state is comes from
 * the order helpers; these components choose what to show for it. Nothing is kept between two
 * drawings, so a newer order passed in is enough to update everything.
 */
import { StyleSheet, View } from 'react-native';

import type { OrderProgress } from '@/core/records/order';
import { isActiveMenuOrder, isOrderDelivered } from '@/core/records/orderFacts';
import { findDeliveryWords } from '@/core/records/orderWords';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { IconTile } from '@/kit/IconTile';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { DriverRow } from './DriverRow';
import { LiveDriverLocationCard } from './LiveDriverLocationCard';
import {
  getDeliveryStatus,
  getDeliverySupportText,
  getOrderStatusBadge,
  getTrackingSteps,
  shouldTrackDriverLocation,
} from './orderStatus';
import { formatOrderDateTime, getLastUpdate } from './orderTime';
import { RemainingTime } from './RemainingTime';

interface Props {
  /** A single order, or a group as one. */
  order: OrderProgress;
  /** Where the backend tells the driver's position. */
  locationPath: string;
  /** Whether a driver is mentioned also before there is one, and after the delivery. */
  expanded: boolean;
}

/** Where an order is: its stage, the time that remains, the driver, and the driver on the map. */
export function OrderTracking({ order, locationPath, expanded }: Props) {
  // Active decides both whether the driver row may appear and whether the driver counts as
  // reachable in it.
  const active = isActiveMenuOrder(order);
  const name = order.delivery.driver_name;
  // Collapsed, the row needs an active order and a driver's name. Expanded, one of the two will
  // do: an active order still without a driver, or a finished one whose driver is known. The
  // result can be the name itself, even an empty one, so it is used as a condition below and never
  // drawn.
  const showsDriver = expanded ? active || name : active && name;
  return (
    <View style={styles.tracking}>
      <DeliveryHeading order={order} />
      {shouldTrackDriverLocation(order) ? (
        <LiveDriverLocationCard path={locationPath} driverName={name} />
      ) : null}
      {showsDriver ? <DriverRow order={order} reachable={active} /> : null}
    </View>
  );
}

function DeliveryHeading({ order }: { order: OrderProgress }) {
  const text = useText();
  const { locale } = useLocale();
  // Done and active are asked separately, since an order may be neither. It then gets a heading
  // and the bar, but no supporting sentence and no remaining time.
  const done = isOrderDelivered(order);
  const active = isActiveMenuOrder(order);
  // A delivered order says so whatever its delivery status holds. For the others the status may be
  // missing or have no words; the heading then falls back on the badge of the order's own status.
  const status = done ? 'delivered' : getDeliveryStatus(order);
  // When this comes out empty, the whole row goes, its label included.
  const lastUpdate = formatOrderDateTime(getLastUpdate(order), locale);
  return (
    <View style={styles.heading}>
      <Row gap={12} align="flex-start">
        <IconTile
          icon={done ? 'solar:check-circle-bold' : 'solar:delivery-linear'}
          color={ZEZ_COLORS.purple}
          background={ZEZ_COLORS.card}
        />
        <View style={styles.words}>
          <Text preset="caption">
            {text(done ? 'myOrders.orderCompleted' : 'myOrders.deliveryStatus')}
          </Text>
          <Text preset="heading">
            {text(
              (findDeliveryWords(status ?? '')?.customer ?? getOrderStatusBadge(order.status))
                .label,
            )}
          </Text>
          {active || done ? (
            <Text size={13} color={ZEZ_COLORS.muted}>
              {text(getDeliverySupportText(status))}
            </Text>
          ) : null}
        </View>
      </Row>
      {done ? null : <StepsBar order={order} />}
      {active ? <RemainingTime order={order} /> : null}
      {lastUpdate ? (
        <Row gap={6} style={{ flexWrap: 'wrap', rowGap: 0 }}>
          <Text preset="caption">{text('myOrders.lastUpdate')}</Text>
          <Text preset="caption">{lastUpdate}</Text>
        </Row>
      ) : null}
    </View>
  );
}

/** The steps at a glance. Their names stand in the timeline. */
function StepsBar({ order }: { order: OrderProgress }) {
  // The bar depends on the tracking data of the order itself, so without it there is no row at
  // all. Screen readers skip the bar, which consists of colours only.
  if (!order.tracking) return null;
  return (
    <Row gap={4} aria-hidden>
      {getTrackingSteps(order).map(({ key, state }) => (
        <View
          key={key}
          style={[styles.step, { backgroundColor: STEP_COLORS[state] ?? '#DCD3EE' }]}
        />
      ))}
    </Row>
  );
}

/**
 * The current step stands out in yellow here, and a state without an entry gets the pale colour
 * given in StepsBar. The constant may stand below its user because it is read only when the bar is
 * drawn, after the module has loaded.
 */
const STEP_COLORS: Partial<Record<string, string>> = {
  completed: ZEZ_COLORS.purple,
  current: ZEZ_COLORS.yellow,
  rejected: ZEZ_COLORS.danger,
};

/**
 * Each step has a flex of 1, so however many there are, they share the width evenly. A radius of 3
 * is half the height of 6 and makes the ends round.
 */
const styles = StyleSheet.create({
  tracking: { gap: 12 },
  heading: {
    gap: 12,
    padding: 14,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  words: { flex: 1 },
  step: { flex: 1, height: 6, borderRadius: 3 },
});
