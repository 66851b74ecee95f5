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

const map = createMap('map', {
  zoomControl: false,
  dragging: !still,
  touchZoom: !still,
  scrollWheelZoom: !still,
  keyboard: !still,
  boxZoom: !still,
  // The first tap of two would already pick a place.
  doubleClickZoom: !still && !picks,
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
const showMarkers = createMarkerLayer(map, { onPress: reportPress, onDrag: reportPick });
const showCrowd = createCrowd(map, camera, reportPress);
const route = polyline([], { color: '#6252A3', weight: 4, opacity: 0.82, dashArray: '8 10' });
route.addTo(map);
let markers: Marker[] = [];

window.updateMap = ({ signs, center, markers: wanted, crowd, route: way, covered }) => {
  if (signs) addPictures(signs);
  if (wanted) markers = showMarkers(wanted.filter(isPlace), draggable);
  if (crowd) showCrowd(crowd.filter(isPlace));
  if (way) route.setLatLngs(way.map(toPoint));
  if (covered) camera.keepClear(covered);
  if (center) camera.to(center);
};

window.updateMap(page);
if (picks) {
  map.on('click', ({ latlng }) => {
    markers[0]?.setLatLng(latlng);
    reportPick(latlng);
  });
}
window.addEventListener('message', ({ source, data }) => {
  if (source === window.parent) window.updateMap(JSON.parse(data));
});
send({ type: 'ready' });

function reportPress({ id, name }: DrawnMarker) {
  if (id !== undefined) send({ type: 'MARKER_CLICK', businessId: id, businessName: name ?? '' });
}

function reportPick(point: LatLng) {
  // The world goes on beside itself.
  const { lat, lng } = point.wrap();
  send({ type: 'mapClick', lat, lon: lng });
}

function send(message: MapMessage) {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else if (page.host) window.parent.postMessage(text, page.host);
}
