/*
 * Shows a small still map with a pin for an address that has coordinates, and nothing for one
 * without. The frame comes at once with a placeholder in it, and the real map replaces that after
 * the delay. Both fill the same frame of fixed height, so the content around it doesn't jump.
 */
import { StyleSheet, View } from 'react-native';

import type { SavedAddress } from '@/core/records/savedAddress';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useAfter } from '@/kit/useAfter';
import { locationPin, MapView } from '@/platform/maps/MapView';
import type { Position } from '@/platform/position';

import { getAddressCoordinates } from '../address/addressChoice';

interface Props {
  address: SavedAddress;
  /** Says over the map what it shows. */
  labelled?: boolean;
}

/** A picture of where an address is, when it was marked on the map. */
export function AddressMap({ address, labelled }: Props) {
  // Without a position not even the empty frame is drawn, so the caller needs no check of its own.
  const position = getAddressCoordinates(address);
  if (!position) return null;
  return (
    <View style={styles.map}>
      <Map key={`${position.latitude},${position.longitude}`} position={position} />
      {labelled ? <Label /> : null}
    </View>
  );
}

/** A map is heavy. It comes when the sheet around it has stopped moving. */
const MAP_DELAY_MS = 520;

/**
 * The caller keys it by its coordinates, so another position mounts a new one, which waits again
 * and begins at its own centre. An address that changes in its text alone keeps the map it has.
 */
function Map({ position }: { position: Position }) {
  const text = useText();
  const ready = useAfter(MAP_DELAY_MS);

  if (!ready) {
    return (
      <Row justify="center" style={StyleSheet.absoluteFill}>
        <Icon icon="solar:map-point-linear" width={18} color={ZEZ_COLORS.muted} />
        <Text size={13} color={ZEZ_COLORS.muted}>
          {text('addresses.loadingMap')}
        </Text>
      </Row>
    );
  }
  return (
    <MapView
      still
      label={text('addresses.savedMapLocation')}
      center={position}
      zoom={16}
      markers={[{ position, size: 42, picture: locationPin }]}
      style={StyleSheet.absoluteFill}
    />
  );
}

/**
 * Drawn after the map and placed absolutely, so it lies on top. `start` puts it on the side where
 * reading begins.
 */
function Label() {
  const text = useText();
  return (
    <Row gap={4} style={styles.label}>
      <Icon icon="solar:map-point-bold" width={14} color={ZEZ_COLORS.purple} />
      <Text size={11} weight="semiBold" color={ZEZ_COLORS.purple}>
        {text('addresses.savedMapLocation')}
      </Text>
    </Row>
  );
}

/**
 * The children are absolute and give the frame no height, so it needs one of its own. `overflow`
 * cuts the map to the rounded corners.
 */
const styles = StyleSheet.create({
  map: {
    height: 132,
    overflow: 'hidden',
    borderRadius: config.radius.small,
    backgroundColor: config.colors.skeleton,
  },
  label: {
    position: 'absolute',
    top: 8,
    start: 8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.card,
  },
});
