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

interface View {
  center: MapContent['center'];
  /** Whom it shows, and what they look for. */
  user?: Position;
  choice?: string;
}

interface Props extends Pick<
  Discovery,
  'shown' | 'nearby' | 'search' | 'category' | 'filter' | 'setSelected'
> {
  user?: Position;
  covered: MapContent['covered'];
}

/** The businesses on the map, gathered in circles where there are many, and the customer. */
export function DiscoveryMap({
  shown,
  nearby,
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
  const [view, setView] = useState<View>({ center: START });
  // The map goes to the customer and the nearest of what they have found, else to all of it. Their own
  // moves stay until they look for something else, and also while that finds nothing.
  const choice = markers.length ? [category, filter, search].join('\n') : view.choice;
  if (user !== view.user || choice !== view.choice) {
    const nearest = nearby.find(({ business }) => business.position)?.business.position;
    setView({
      user,
      choice,
      center: user
        ? [{ ...user, zoom: NEAR }, nearest ?? user]
        : markers.map(({ position }) => position),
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
