import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Chip } from '@/kit/Chip';
import { useIsLocked } from '@/kit/Locked';
import { config } from '@/kit/theme';
import { MapView } from '@/platform/maps/MapView';
import type { Position } from '@/platform/position';

interface Props extends Pick<ComponentProps<typeof MapView>, 'label' | 'zoom' | 'draggable'> {
  position: Position;
  /** See MapMarker. */
  size?: number;
  picture?: string;
  /** Called with each place that the pin is put on. */
  onPick: (position: Position) => void;
}

/**
 * A map to put a pin on with a tap. The form around it scrolls by a swipe, also by one over the map,
 * or that would take somebody's home along. A button gives the map the finger.
 */
export function PinMap({ label, position, size = 42, picture, onPick, ...map }: Props) {
  const text = useText();
  const isLocked = useIsLocked();
  const [moves, setMoves] = useState(false);
  return (
    <View style={[styles.map, isLocked && styles.locked]}>
      <MapView
        {...map}
        label={label}
        center={position}
        markers={[{ position, name: label, size, picture }]}
        moves={moves}
        onPick={onPick}
        style={styles.map}
      />
      <View style={styles.button}>
        <Chip
          many
          icon="solar:move-linear"
          text={text('addresses.moveMap')}
          selected={moves}
          onPress={() => setMoves(!moves)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  locked: { pointerEvents: 'none' },
  // Maps aren't mirrored: their own buttons stand to the left.
  button: {
    position: 'absolute',
    top: 10,
    right: 10,
    borderRadius: config.radius.round,
    ...config.shadow.raised,
  },
});
