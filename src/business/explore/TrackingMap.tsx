import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { MenuOrder } from '@/core/records/order';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { MapButton } from '@/kit/MapButton';
import { ZEZ_COLORS } from '@/kit/theme';
import type { MapContent, MapMarker } from '@/platform/maps/mapContent';
import { MapView } from '@/platform/maps/MapView';
import type { DriverLocation } from '@/orders/driverLocation';

import { useMapSigns } from './emojiPictures';

interface Props {
  order: MenuOrder;
  driver?: DriverLocation;
  covered: MapContent['covered'];
}

/** The way of an order: from the business to the customer, and where its driver is. */
export function TrackingMap({ order, driver, covered }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const signs = useMapSigns();
  const places: (Omit<MapMarker, 'position'> & { position?: MapMarker['position'] })[] = [
    {
      kind: 'shop',
      sign: '🏬',
      position: order.business.position,
      caption: order.business.name[locale] || text('explore.businessFallback'),
    },
    {
      kind: 'home',
      sign: '📍',
      position: order.customer.position,
      caption: text('explore.deliveryAddress'),
    },
    {
      kind: 'driver',
      sign: '🛵',
      position: driver ?? order.delivery.driver_position,
      caption: driver?.driverName || order.delivery.driver_name || text('explore.driver'),
    },
  ];
  const markers = places.filter((place): place is MapMarker => !!place.position);
  const route = markers.map(({ position }) => position);

  // The map shows the whole way once, and again when the driver joins in. Then only markers move.
  const scene = JSON.stringify([order.id, markers.map(({ kind }) => kind)]);
  const [view, setView] = useState({ scene, center: route });
  if (view.scene !== scene) setView({ scene, center: route });
  return (
    <>
      <MapView
        label={text('explore.trackYourOrder')}
        center={view.center.length ? view.center : START}
        signs={signs}
        markers={signs ? markers : []}
        route={route}
        covered={covered}
        style={[StyleSheet.absoluteFill, { backgroundColor: ZEZ_COLORS.softPurple }]}
      />
      <MapButton
        icon="solar:full-screen-linear"
        label={text('explore.showWholeWay')}
        // A new list each time: the map stays where it was moved to until it is given another.
        onPress={() => setView({ scene, center: route.slice() })}
        style={{ left: 12, bottom: (covered?.bottom ?? 0) + 12 }}
      />
    </>
  );
}

const START = { latitude: 36.19, longitude: 44.01 };
