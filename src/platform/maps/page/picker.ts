import type { LatLng, Map, Marker } from 'leaflet';

import type { MapContent } from '../mapContent';

interface Options {
  findPin: () => Marker | undefined;
  onPick: (place: LatLng) => void;
}

/**
 * Lets the user pick a place: with a tap, or by moving the map. The pin comes along then and stands
 * in the middle, so that it is always where the app thinks it is.
 */
export function createPicker(map: Map, { findPin, onPick }: Options) {
  let isHeld = false;
  /** What the app knows last, and what it was told before that. */
  let last = '';
  const earlier = new Set<string>();

  function pick(point: LatLng) {
    // The world goes on beside itself.
    const place = point.wrap();
    earlier.add(last);
    last = nameOf(place.lat, place.lng);
    earlier.delete(last);
    onPick(place);
  }

  map.on('dragstart', () => (isHeld = true));
  map.on('drag', () => void findPin()?.setLatLng(map.getCenter()));
  map.on('dragend', () => {
    isHeld = false;
    pick(map.getCenter());
  });
  map.on('click', ({ latlng }) => {
    findPin()?.setLatLng(latlng);
    pick(latlng);
  });

  return {
    pick,
    /** Whether the app, which may be slow to answer, sends the map to where the user no longer is. */
    isLate(center: MapContent['center']) {
      if (Array.isArray(center)) return false;
      const name = nameOf(center.latitude, center.longitude);
      if (name === last) earlier.clear();
      return isHeld || earlier.has(name);
    },
  };
}

const nameOf = (...coordinates: number[]) => coordinates.join();
