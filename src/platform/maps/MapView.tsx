import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { readPosition, type Position } from '../position';
import { settings } from '../settings';
import type { MapContent, MapMessage, MapPage } from './mapContent';
import { frameHost, MapFrame, type MapFrameHandle } from './MapFrame';

/** The picture of a pin that the public web site has. */
export const locationPin = `${settings.webSite}/assets/location-icon.png`;

interface Props extends MapContent, Pick<MapPage, 'draggable' | 'still'> {
  /** For screen readers. */
  label: string;
  /** How near it opens; the user's own zoom stays. */
  zoom?: number;
  /** Called with each place that the user taps, or drags the marker to. */
  onPick?: (position: Position) => void;
  style?: StyleProp<ViewStyle>;
}

/** A map that fills its frame. Its markers move while the page stays. */
export function MapView({
  center,
  markers,
  zoom = 13,
  draggable,
  still,
  label,
  onPick,
  style,
}: Props) {
  const frame = useRef<MapFrameHandle>(null);
  const [page, setPage] = useState<string>();
  const [ready, setReady] = useState(false);

  const writePage = useEffectEvent((write: (page: MapPage) => string) =>
    setPage(
      write({
        center,
        markers,
        zoom,
        draggable,
        still,
        picks: !!onPick,
        tiles: settings.tileAddresses,
        host: frameHost,
      }),
    ),
  );
  useEffect(() => {
    let current = true;
    // The map library is larger than most screens, so it is loaded when a map shows.
    import('./getMapHTML').then(
      ({ getMapHTML }) => current && writePage(getMapHTML),
      (error: Error) => console.warn('Error loading the map:', error.message),
    );
    return () => {
      current = false;
    };
  }, []);

  useEffect(() => {
    if (ready) frame.current?.update({ center });
  }, [center, ready]);
  useEffect(() => {
    if (ready) frame.current?.update({ markers });
  }, [markers, ready]);

  function handleMapMessage(text: string) {
    const message = readMessage(text);
    if (message?.type === 'ready') setReady(true);
    if (message?.type !== 'mapClick') return;
    const position = readPosition(message.lat, message.lon);
    if (position) onPick?.(position);
  }

  return (
    <View style={[styles.map, style]} pointerEvents={still ? 'none' : 'auto'}>
      {page ? (
        <MapFrame ref={frame} page={page} label={label} onMessage={handleMapMessage} />
      ) : null}
      {ready ? null : <View style={[StyleSheet.absoluteFill, styles.cover]} />}
    </View>
  );
}

function readMessage(text: string): Partial<MapMessage> | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

const styles = StyleSheet.create({
  map: { overflow: 'hidden' },
  cover: { backgroundColor: '#ECE7F6' },
});
