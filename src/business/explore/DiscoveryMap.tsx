import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import type { MapContent, MapMarker } from '@/platform/maps/mapContent';
import { MapView } from '@/platform/maps/MapView';
import type { Position } from '@/platform/position';

import { useMapSigns } from './emojiPictures';
import type { ExploreBusiness } from './exploreBusiness';
import type { Discovery } from './useDiscovery';

/** All of Iraq's Kurdish cities, for a map that has nothing to show yet. */
const START: MapContent['center'] = { latitude: 36.19, longitude: 44.01, zoom: 7 };
const NEAR = 13;

interface Props extends Pick<
  Discovery,
  'shown' | 'search' | 'category' | 'filter' | 'setSelected'
> {
  user?: Position;
  covered: MapContent['covered'];
}

/** The businesses on the map, gathered in circles where there are many, and the customer. */
export function DiscoveryMap({
  shown,
  search,
  category,
  filter,
  setSelected,
  user,
  covered,
}: Props) {
  const text = useText();
  const signs = useMapSigns();
  const markers = listMarkers(shown);
  const [view, setView] = useState<{ of: unknown; center: MapContent['center'] }>({
    of: undefined,
    center: START,
  });
  // The map goes to the customer, else to what they have found. Their own moves stay until they look
  // for something else, and also while that finds nothing.
  const wanted = user ?? (markers.length ? [category, filter, search].join('\n') : view.of);
  if (wanted !== view.of) {
    setView({
      of: wanted,
      center: user ? { ...user, zoom: NEAR } : markers.map(({ position }) => position),
    });
  }
  return (
    <MapView
      label={text('explore.mapTitle')}
      signs={signs}
      center={view.center}
      zoom={7}
      markers={user ? [{ kind: 'beacon', position: user, caption: 'You' }] : []}
      crowd={signs ? markers : undefined}
      covered={covered}
      onMarkerPress={(key) => setSelected(String(key))}
      style={StyleSheet.absoluteFill}
    />
  );
}

const listMarkers = (businesses: readonly ExploreBusiness[]) =>
  businesses.flatMap(({ key, name, emoji, position }): MapMarker[] =>
    position ? [{ kind: 'emoji', id: key, name: name || 'Business', sign: emoji, position }] : [],
  );
