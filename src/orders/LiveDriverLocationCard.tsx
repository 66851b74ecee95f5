/*
 * Shows the driver's position on a small map, or a box of the same size while there is none. The
 * hook is given the path and returns the position and whether the backend has been asked. These
 * two choose between map, spinner and a note that the position can't be had. The hook belongs to
 * the card, so the caller starts and ends the watch by drawing the card or leaving it out.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { usePackagedIcon } from '@/kit/icons/usePackagedIcon';
import { Row } from '@/kit/Row';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { MapView } from '@/platform/maps/MapView';

import { useDriverLocation, type DriverLocation } from './driverLocation';

interface Props {
  /** Where the backend tells the driver's position. */
  path: string;
  /** Stands in where the position comes without a name. */
  driverName?: string | null;
}

/** Where the driver is, for as long as it is drawn. */
export function LiveDriverLocationCard({ path, driverName }: Props) {
  const text = useText();
  // A position wins whatever "asked" says. The name that came with it goes before the caller's,
  // and a general word for the driver is the last resort, so the marker has a caption even when
  // both are empty.
  const { location, asked } = useDriverLocation(path);
  return (
    <View style={{ gap: 8 }}>
      <Row>
        <Icon icon="ion:navigate-outline" color={ZEZ_COLORS.purple} />
        <View style={{ flex: 1 }}>
          <Text preset="label">{text('myOrders.liveDriverLocation')}</Text>
          <Text preset="caption">{text('myOrders.liveDriverLocationHint')}</Text>
        </View>
      </Row>
      {location ? (
        <DriverLocationMap
          location={location}
          driverName={location.driverName || driverName || text('myOrders.driver')}
        />
      ) : (
        <NoLocation asked={asked} />
      )}
    </View>
  );
}

/** Stands where the map will be. */
function NoLocation({ asked }: { asked: boolean }) {
  const text = useText();
  return (
    <View style={[styles.frame, styles.empty]}>
      {asked ? <Icon icon="ion:map-outline" width={28} color={ZEZ_COLORS.muted} /> : <Spinner />}
      <Text size={13} color={ZEZ_COLORS.muted} align="center">
        {text(asked ? 'myOrders.driverLocationUnavailable' : 'myOrders.driverLocationWaiting')}
      </Text>
    </View>
  );
}

interface MapProps {
  location: DriverLocation;
  driverName: string;
}

function DriverLocationMap({ location, driverName }: MapProps) {
  const text = useText();
  // May be empty, and the marker then goes without a picture of its own. Otherwise the icon's
  // markup is set into a pin drawn on a 52 by 52 field, the same as the marker's size. The pin's
  // tip starts at (18, 40), runs 16 across, then 8 back and 12 down, and so ends at (26, 52), the
  // middle of the lower edge. The whole is URI-encoded because a bare # in a colour would end the
  // data address.
  const scooter = usePackagedIcon('solar:scooter-bold');
  return (
    <View style={styles.frame}>
      <MapView
        // A finger on it scrolls the list.
        still
        label={text('myOrders.liveDriverLocation')}
        center={location}
        zoom={15}
        markers={[
          {
            position: location,
            size: 52,
            caption: driverName,
            picture: scooter ? drawPin(scooter) : undefined,
          },
        ]}
        style={{ flex: 1 }}
      />
    </View>
  );
}

/** A scooter on a round badge, whose point marks the place. */
const drawPin = (scooter: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 52 52">
<linearGradient id="g" x2="1" y2="1"><stop stop-color="#111827"/><stop offset="1" stop-color="#16A34A"/></linearGradient>
<path d="M18 40h16l-8 12z" fill="#fff"/><circle cx="26" cy="23" r="21.5" fill="url(#g)" stroke="#fff" stroke-width="3"/>
<svg x="13" y="10" width="26" height="26" color="#fff">${scooter}</svg></svg>`)}`;

const styles = StyleSheet.create({
  frame: {
    height: 210,
    overflow: 'hidden',
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  empty: { alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 24 },
});
