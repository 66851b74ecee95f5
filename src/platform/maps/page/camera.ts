import { latLngBounds, point, type LatLngExpression, type Map, type Marker } from 'leaflet';

import type { MapContent, MapTarget } from '../mapContent';
import { isFinitePosition, toPoint } from './markerLayer';

const MARGIN = 50;
/** Where the buttons for the zoom stand, a marker would hide below them. */
const BESIDE_BUTTONS = 80;

interface Options {
  zoom: number;
  buttons: 'topleft' | 'bottomright';
  findMarkers: () => Marker[];
}

/** Points the map at places, in the middle of the part that nothing covers. */
export function createCamera(map: Map, { zoom: startZoom, buttons, findMarkers }: Options) {
  const [left, right] = buttons === 'topleft' ? [BESIDE_BUTTONS, MARGIN] : [MARGIN, BESIDE_BUTTONS];
  let covered = { top: 0, bottom: 0 };
  let zoom = startZoom;
  let isOpen = false;

  function showOne(target: MapTarget) {
    const place = toPoint(target);
    if (!isOpen || !target.zoom) {
      zoom = target.zoom ?? zoom;
      return void map.setView(shift(place, zoom), zoom);
    }
    map.flyTo(shift(place, target.zoom), target.zoom, { duration: 1, easeLinearity: 0.25 });
    map.once('moveend', () => {
      const marker = findMarkers().find((one) => one.getLatLng().equals(place));
      marker?.openPopup();
    });
  }

  function showAll(places: LatLngExpression[]) {
    // A frame can get its size only after its page has run.
    if (!map.getSize().y) return void map.once('resize', () => showAll(places));
    map.fitBounds(latLngBounds(places), {
      // A map on its way to another zoom ignores where else it is sent.
      animate: false,
      paddingTopLeft: [left, MARGIN + covered.top],
      paddingBottomRight: [right, MARGIN + covered.bottom],
    });
  }

  /** The point to look at for the place to stand in the middle of what can be seen. */
  function shift(place: LatLngExpression, atZoom: number) {
    const middle = point(0, (covered.bottom - covered.top) / 2);
    return map.unproject(map.project(place, atZoom).add(middle), atZoom);
  }

  map.on('zoomend', () => (zoom = map.getZoom()));
  return {
    to(center: MapContent['center']) {
      const places = [center].flat().filter(isFinitePosition);
      if (!places.length) return;
      if (places.length === 1 || !isOpen) showOne(places[0]!);
      isOpen = true;
      if (places.length > 1) showAll(places.map(toPoint));
    },
    keepClear({ top = 0, bottom = 0 }: NonNullable<MapContent['covered']>) {
      covered = { top, bottom };
      const { style } = document.documentElement;
      style.setProperty('--covered-top', `${top}px`);
      style.setProperty('--covered-bottom', `${bottom}px`);
    },
  };
}
