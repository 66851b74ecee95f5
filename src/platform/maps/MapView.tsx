import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { readPosition, type Position } from '../position';
import { settings } from '../settings';
import type { MapContent, MapMessage, MapPage } from './mapContent';
import { frameHost, MapFrame, type MapFrameHandle } from './MapFrame';

/** The picture of a pin that the public web site has. */
export const locationPin = `${settings.webSite}/assets/location-icon.png`;

const NONE: never[] = [];

interface Props extends MapContent, Pick<MapPage, 'draggable' | 'still'> {
  /** For screen readers. */
  label: string;
  /** How near it opens; the user's own zoom stays. */
  zoom?: number;
  /** Called with each place that the user taps, or drags the marker to. */
  onPick?: (position: Position) => void;
  /** Called when a marker that has an id is tapped. */
  onMarkerPress?: (id: string | number, name: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** A map that fills its frame. What it shows can change while the page stays. */
export function MapView({
  signs,
  center,
  markers,
  crowd = NONE,
  route = NONE,
  covered,
  moves,
  zoom = 13,
  draggable,
  still,
  label,
  onPick,
  onMarkerPress,
  style,
}: Props) {
  const frame = useRef<MapFrameHandle>(null);
  const shown = useRef<MapContent>(null);
  const [page, setPage] = useState<string>();
  const [ready, setReady] = useState(false);

  const writePage = useEffectEvent((write: (page: MapPage) => string) => {
    const content = { signs, center, markers, crowd, route, covered, moves };
    shown.current = content;
    setPage(
      write({
        ...content,
        zoom,
        draggable,
        still,
        picks: !!onPick,
        tiles: settings.tileAddresses,
        host: frameHost,
      }),
    );
  });
  useEffect(() => {
    let current = true;
    loadPage().then(
      ({ getMapHTML }) => current && writePage(getMapHTML),
      (error: Error) => console.warn('Error loading the map:', error.message),
    );
    return () => {
      current = false;
    };
  }, []);

  useEffect(() => {
    if (!ready) return;
    const content: MapContent = { signs, center, markers, crowd, route, covered, moves };
    const changes = Object.entries(content).filter(
      ([name, value]) => value !== shown.current?.[name as keyof MapContent],
    );
    shown.current = content;
    if (changes.length) frame.current?.update(Object.fromEntries(changes));
  }, [ready, signs, center, markers, crowd, route, covered, moves]);

  function handleMapMessage(text: string) {
    const message = readMessage(text);
    if (message?.type === 'ready') {
      setReady(true);
      // A page that has begun anew knows only what it was written with.
      if (ready && shown.current) frame.current?.update(shown.current);
    }
    if (message?.type === 'mapClick') {
      const position = readPosition(message.lat, message.lon);
      if (position) onPick?.(position);
    }
    if (message?.type === 'MARKER_CLICK') {
      const { businessId: id, businessName: name } = message;
      if (typeof id === 'number' || typeof id === 'string') onMarkerPress?.(id, String(name));
    }
  }

  return (
    <View style={[styles.map, still && styles.still, style]}>
      {page ? (
        <MapFrame
          ref={frame}
          page={page}
          label={label}
          takesSwipes={moves !== false}
          onMessage={handleMapMessage}
        />
      ) : null}
      {ready ? null : <View style={[StyleSheet.absoluteFill, styles.cover]} />}
    </View>
  );
}

/** The map library is larger than most screens, so it is loaded when a map shows. */
const loadPage = () => import('./getMapHTML');

function readMessage(text: string): Partial<MapMessage> | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

const styles = StyleSheet.create({
  map: { overflow: 'hidden' },
  still: { pointerEvents: 'none' },
  cover: { backgroundColor: '#ECE7F6' },
});
