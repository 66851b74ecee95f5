import { StyleSheet } from 'react-native';

import { config } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { openMapSearch } from '@/platform/links';
import { locationPin, MapView } from '@/platform/maps/MapView';
import type { Position } from '@/platform/position';

import { ignoreFailure } from './waysToContact';

interface Props {
  position: Position;
  /** What screen readers call it. */
  label: string;
}

/** A picture of where a business is. A press opens a map that can be moved. */
export const PlaceMap = ({ position, label }: Props) => (
  <Touchable
    label={label}
    onPress={() => ignoreFailure(openMapSearch(`${position.latitude},${position.longitude}`))}
    style={styles.map}
  >
    <MapView
      still
      label={label}
      center={position}
      zoom={15}
      markers={[{ position, size: 60, picture: locationPin }]}
      style={{ flex: 1 }}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  map: { height: 288, borderRadius: config.radius.large, overflow: 'hidden' },
});
