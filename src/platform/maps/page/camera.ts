import { latLngBounds, point, type LatLngLiteral, type Map, type Marker } from 'leaflet';

import type { MapContent, MapTarget } from '../mapContent';
import { isFinitePosition, toPoint } from './markerLayer';

const MARGIN = 50;
/** Nearer to the edge, a marker is no longer seen whole. */
const EDGE = 24;
/** Where the buttons for the zoom stand, a marker would hide below them. */
const BESIDE_BUTTONS = 80;
/** What is left for places where nearly everything is covered, or the frame has no size yet. */
const SMALLEST = 40;
/** So near, places still have their surroundings. */
const CLOSEST = 16;

interface Options {
  zoom: number;
  buttons: 'topleft' | 'bottomright';
  findMarkers: () => Marker[];
}

interface View {
  center: LatLngLiteral;
  zoom: number;
}

interface ZoomLimits {
  from?: number;
  to?: number;
}

export type Camera = ReturnType<typeof createCamera>;

/**
 * Points the map at places, in the middle of the part that nothing covers. There they stay when the
 * frame gets another size, or something else covers it, until somebody moves the map.
 */
export function createCamera(map: Map, { zoom: startZoom, buttons, findMarkers }: Options) {
  const [left, right] = buttons === 'topleft' ? [BESIDE_BUTTONS, MARGIN] : [MARGIN, BESIDE_BUTTONS];
  let covered = { top: 0, bottom: 0 };
  let zoom = startZoom;
  let isOpen = false;
  /** Finds the view of what the map was sent to; nothing once somebody has moved it. */
  let findView: (() => View) | undefined;
  /** Where the map is flying to. */
  let destination: LatLngLiteral | undefined;

  function look({ smoothly = false } = {}) {
    if (!findView) return;
    const view = findView();
    zoom = view.zoom;
    // A frame can get its size long after its page has run, and nothing flies in one without.
    if (!smoothly || !map.getSize().y) map.setView(view.center, zoom, { animate: false });
    else if (zoom === map.getZoom()) map.panTo(view.center);
    else map.flyTo(view.center, zoom, { duration: 0.8 });
  }

  function lookAt(find: () => View) {
    findView = find;
    look({ smoothly: isOpen });
    isOpen = true;
  }

  function showOne(target: MapTarget) {
    const place = toPoint(target);
    const wanted = target.zoom ?? zoom;
    destination = isOpen && target.zoom ? place : undefined;
    lookAt(() => ({ center: shift(place, wanted), zoom: wanted }));
  }

  const showAll = (places: LatLngLiteral[], limits?: ZoomLimits) =>
    lookAt(() => viewOf(places, limits));

  function viewOf(places: LatLngLiteral[], { from = 0, to = CLOSEST }: ZoomLimits = {}): View {
    const bounds = latLngBounds(places);
    const size = map.getSize();
    const clear = point(
      Math.max(SMALLEST, size.x - left - right),
      Math.max(SMALLEST, size.y - covered.top - covered.bottom - 2 * MARGIN),
    );
    const fitting = map.getBoundsZoom(bounds, false, size.subtract(clear));
    const wanted = Math.max(from, Math.min(to, fitting));
    return { center: shift(bounds.getCenter(), wanted, (right - left) / 2), zoom: wanted };
  }

  function isSeen(place: LatLngLiteral) {
    const { x, y } = map.latLngToContainerPoint(place);
    const size = map.getSize();
    const isBetween = (value: number, from: number, to: number) =>
      value > from + EDGE && value < to - EDGE;
    return isBetween(x, 0, size.x) && isBetween(y, covered.top, size.y - covered.bottom);
  }

  /** The point to look at for the place to stand in the middle of what can be seen. */
  function shift(place: LatLngLiteral, atZoom: number, aside = 0) {
    const middle = point(aside, (covered.bottom - covered.top) / 2);
    return map.unproject(map.project(place, atZoom).add(middle), atZoom);
  }

  map.on('zoomend', () => (zoom = map.getZoom()));
  // A zoom by hand that was under way when the map was sent elsewhere has ended where it wanted to.
  map.on('resize zoomend', () => look());
  map.on('moveend', () => {
    const marker = findMarkers().find((one) => destination && one.getLatLng().equals(destination));
    destination = undefined;
    marker?.openPopup();
  });
  for (const touch of ['pointerdown', 'wheel', 'keydown']) {
    const letGo = () => (findView = undefined);
    map.getContainer().addEventListener(touch, letGo, { capture: true, passive: true });
  }
  return {
    to(center: MapContent['center']) {
      const places = [center].flat().filter(isFinitePosition);
      if (Array.isArray(center) && places.length) {
        const to = Math.min(CLOSEST, ...center.map(({ zoom: nearest = CLOSEST }) => nearest));
        showAll(places.map(toPoint), { to });
      } else if (places[0]) showOne(places[0]);
    },
    showAll,
    /** Keeps places that move in the picture, until somebody moves the map. */
    follow(places: LatLngLiteral[]) {
      if (!findView) return;
      findView = () => viewOf(places);
      if (!places.every(isSeen)) look({ smoothly: true });
    },
    keepClear({ top = 0, bottom = 0 }: NonNullable<MapContent['covered']>) {
      covered = { top, bottom };
      const { style } = document.documentElement;
      style.setProperty('--covered-top', `${top}px`);
      style.setProperty('--covered-bottom', `${bottom}px`);
      look({ smoothly: true });
    },
  };
}
