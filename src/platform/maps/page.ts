/** Runs inside of a map page, after Leaflet; `npm run maps` packages it. */
import type { Position } from '../position';
import type { Leaflet, LeafletLatLng, LeafletMarker, LeafletPoint } from './leaflet';
import type { MapContent, MapMarker, MapMessage, MapPage } from './mapContent';

declare const L: Leaflet;

declare global {
  interface Window {
    /** The phone's way to the app. */
    ReactNativeWebView?: { postMessage: (text: string) => void };
    /** The phone's way to the page. */
    updateMap: (changes: Partial<MapContent>) => void;
  }
}

const PIN = `<svg viewBox="0 0 48 48"><path d="M24 46C20 39 9 30 9 18a15 15 0 0 1 30 0c0 12-11 21-15 28z"
  fill="#6252A3" stroke="#fff" stroke-width="2"/><circle cx="24" cy="18" r="6" fill="#FED304"/></svg>`;

/**
 * The element stands before this script in the page, so it can be read at once. Parsing also turns
 * the escaped `<` back.
 */
const page: MapPage = JSON.parse(document.getElementById('content')!.textContent!);
const { tiles, still, picks } = page;

const map = L.map('map', {
  zoomControl: !still,
  attributionControl: !still,
  dragging: !still,
  touchZoom: !still,
  scrollWheelZoom: !still,
  keyboard: !still,
  boxZoom: !still,
  // The first tap of two would already pick a place.
  doubleClickZoom: !still && !picks,
});
// Its link would lead out of the frame.
map.attributionControl?.setPrefix(false);

const layer = L.tileLayer('', { maxZoom: 19, attribution: '© OpenStreetMap' });
const r = L.Browser.retina ? '@2x' : '';
// Spreads the tiles over the addresses, yet asks for the same tile at the same one each time: with
// three addresses, x 5 and y 3 give 8 % 3 = 2, the third. There has to be at least one address.
layer.getTileUrl = ({ x, y, z }) => L.Util.template(tiles[(x + y) % tiles.length]!, { x, y, z, r });
layer.addTo(map);

/**
 * Begins as the page's zoom and then follows the user's, so that a new center doesn't undo it.
 */
let zoom = page.zoom;
/**
 * In the order of the markers last shown; the first is the one that a tap moves.
 */
let markers: LeafletMarker[] = [];
/** What they were drawn from. */
let looks = '';

// Takes the whole page at first and later only what has changed: a field that is missing leaves
// its part of the map as it is.
window.updateMap = ({ center, markers: wanted }) => {
  if (wanted) showMarkers(wanted.filter(({ position }) => isPlace(position)));
  if (center && isPlace(center)) map.setView(toPoint(center), zoom);
};

window.updateMap(page);
map.on('zoomend', () => (zoom = map.getZoom()));
if (picks) {
  // The marker moves at once, without waiting for the app to send the new place back.
  map.on('click', ({ latlng }) => {
    markers[0]?.setLatLng(latlng);
    reportPick(latlng);
  });
}
window.addEventListener('message', ({ source, data }) => {
  if (source === window.parent) window.updateMap(JSON.parse(data));
});
// Comes last, because the app may answer at once, and `updateMap` and the listener have to be
// there by then.
send({ type: 'ready' });

function showMarkers(wanted: MapMarker[]) {
  // Places are left out of the comparison, so a marker that only moves keeps its element and its
  // loaded picture. A changed caption, size or number of markers draws all of them anew.
  const wantedLooks = JSON.stringify(wanted.map((marker) => ({ ...marker, position: null })));
  if (wantedLooks !== looks) {
    for (const marker of markers) marker.remove();
    markers = wanted.map(drawMarker);
    looks = wantedLooks;
  }
  // Equal looks mean equally many markers in the same order, so the indexes match.
  wanted.forEach(({ position }, i) => markers[i]!.setLatLng(toPoint(position)));
}

function drawMarker({ position, size, picture, caption }: MapMarker, index: number) {
  const draggable = index === 0 && !!page.draggable;
  // The anchor is the middle of the lower edge, where the pin's foot is: a size of 40 gives 20 and
  // 40.
  const icon = L.divIcon({
    html: drawPin(picture),
    className: 'pin',
    iconSize: [size, size],
    iconAnchor: [size / 2, size],
  });
  // A marker that isn't interactive lets taps through to the map, where they can pick a place.
  const marker = L.marker(toPoint(position), { icon, draggable, interactive: draggable });
  marker.on('dragend', () => reportPick(marker.getLatLng()));
  if (caption) {
    const text = document.createElement('span');
    text.textContent = caption;
    marker.bindTooltip(text, { permanent: true, direction: 'top', offset: [0, -size] });
  }
  return marker.addTo(map);
}

function drawPin(picture?: string) {
  const pin = document.createElement('div');
  pin.innerHTML = PIN;
  if (picture) {
    const image = new Image();
    // Swapped only once the picture has loaded; if it fails, the drawn pin stays.
    image.onload = () => pin.replaceChildren(image);
    image.src = picture;
  }
  return pin;
}

/**
 * Brings a longitude from a neighbouring copy of the world back into range: 404 becomes 44.
 */
function reportPick(point: LeafletLatLng) {
  // The world goes on beside itself.
  const { lat, lng } = point.wrap();
  send({ type: 'mapClick', lat, lon: lng });
}

function send(message: MapMessage) {
  const text = JSON.stringify(message);
  // On a phone the bridge is there and goes first. In a browser, only a surrounding page of the
  // origin `host` gets the message; without either, nothing is sent.
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else if (page.host) window.parent.postMessage(text, page.host);
}

/** Numbers that are none reach the page as null. */
function isPlace({ latitude, longitude }: Position) {
  // Unlike the global `isFinite`, this doesn't turn null into 0, which would put the marker on the
  // equator.
  return Number.isFinite(latitude) && Number.isFinite(longitude);
}

function toPoint({ latitude, longitude }: Position): LeafletPoint {
  return { lat: latitude, lng: longitude };
}
