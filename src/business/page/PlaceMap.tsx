import { StyleSheet } from 'react-native';

import { config } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useAfter } from '@/kit/useAfter';
import { openMapPlace } from '@/platform/mapLinks';
import { locationPin, MapView } from '@/platform/maps/MapView';
import type { Position } from '@/platform/position';

import { ignoreFailure } from './waysToContact';

interface Props {
  position: Position;
  /** What screen readers call it. */
  label: string;
}

/** The page is there before its map, which is below all else and the heaviest thing on it. */
const MAP_DELAY_MS = 800;

/** A picture of where a business is. A press opens a map that can be moved. */
export function PlaceMap({ position, label }: Props) {
  const isReady = useAfter(MAP_DELAY_MS);
  return (
    <Touchable
      label={label}
      onPress={() => ignoreFailure(openMapPlace(position))}
      style={styles.map}
    >
      {isReady ? (
        <MapView
          still
          label={label}
          center={position}
          zoom={15}
          markers={[{ position, size: 60, picture: locationPin }]}
          style={{ flex: 1 }}
        />
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  map: {
    height: 288,
    borderRadius: config.radius.large,
    overflow: 'hidden',
    backgroundColor: config.colors.skeleton,
  },
});
