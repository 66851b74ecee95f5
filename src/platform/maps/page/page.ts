/** Runs inside of a map page; `npm run maps` packages it. */
import {
  Browser,
  control,
  map as createMap,
  polyline,
  tileLayer,
  Util,
  type LatLng,
  type Marker,
} from 'leaflet';

import type { MapContent, MapMessage, MapPage } from '../mapContent';
import { createCamera } from './camera';
import { createCrowd } from './crowd';
import { addPictures, createMarkerLayer, isPlace, toPoint, type DrawnMarker } from './markerLayer';
import { createPicker } from './picker';

declare global {
  interface Window {
    /** The phone's way to the app. */
    ReactNativeWebView?: { postMessage: (text: string) => void };
    /** The phone's way to the page. */
    updateMap: (changes: Partial<MapContent>) => void;
  }
}

const page: MapPage = JSON.parse(document.getElementById('content')!.textContent!);
const { tiles, still, picks, draggable } = page;

// Where a place is picked, the map zooms around its pin. The first tap of two would pick one, too.
const isFree = !still && !picks;
const zooms = picks ? 'center' : !still;
const map = createMap('map', {
  zoomControl: false,
  dragging: !still,
  touchZoom: zooms,
  scrollWheelZoom: zooms,
  keyboard: isFree,
  boxZoom: isFree,
  doubleClickZoom: isFree,
  // A pin that glides on would be elsewhere by the time that its form is saved.
  inertia: !picks,
});
const buttons = page.covered ? 'bottomright' : 'topleft';
if (!still) control.zoom({ position: buttons }).addTo(map);
// Its link would lead out of the frame.
map.attributionControl.setPrefix(false);

// A frame can get its size after its page has run, and the browser tells nobody of the first one.
new ResizeObserver(() => map.invalidateSize(false)).observe(map.getContainer());

const layer = tileLayer('', { maxZoom: 19, attribution: '© OpenStreetMap' });
const r = Browser.retina ? '@2x' : '';
layer.getTileUrl = ({ x, y, z }) => Util.template(tiles[(x + y) % tiles.length]!, { x, y, z, r });
layer.addTo(map);

const camera = createCamera(map, { zoom: page.zoom, buttons, findMarkers: () => markers });
const picker = picks ? createPicker(map, { findPin: () => markers[0], onPick: reportPick }) : null;
const showMarkers = createMarkerLayer(map, {
  onPress: reportPress,
  onPick: picker?.pick,
  draggable,
});
const showCrowd = createCrowd(map, camera, reportPress);
const route = polyline([], { color: '#6252A3', weight: 4, opacity: 0.82, dashArray: '8 10' });
route.addTo(map);
let markers: Marker[] = [];
let isMoving = false;

window.updateMap = ({ signs, center, markers: wanted, crowd, route: way, covered, moves }) => {
  if (center && picker?.isLate(center)) return;
  if (signs) addPictures(signs);
  if (wanted) markers = showMarkers(wanted.filter(isPlace));
  if (picks) letMove((isMoving = moves ?? isMoving));
  if (crowd) showCrowd(crowd.filter(isPlace));
  if (way) route.setLatLngs(way.map(toPoint));
  if (covered) camera.keepClear(covered);
  if (center) camera.to(center);
  else if (way?.length) camera.follow(way.map(toPoint));
};

window.updateMap(page);
window.addEventListener('message', ({ source, data }) => {
  if (source === window.parent) window.updateMap(JSON.parse(data));
});
send({ type: 'ready' });

function letMove(isAllowed: boolean) {
  for (const part of [map.dragging, map.scrollWheelZoom, draggable && markers[0]?.dragging]) {
    if (part) part[isAllowed ? 'enable' : 'disable']();
  }
}

function reportPress({ id, name }: DrawnMarker) {
  if (id !== undefined) send({ type: 'MARKER_CLICK', businessId: id, businessName: name ?? '' });
}

function reportPick({ lat, lng }: LatLng) {
  send({ type: 'mapClick', lat, lon: lng });
}

function send(message: MapMessage) {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else if (page.host) window.parent.postMessage(text, page.host);
}
