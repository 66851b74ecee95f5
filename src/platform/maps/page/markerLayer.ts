import {
  divIcon,
  marker as createMarker,
  type LatLng,
  type Map as Leaflet,
  type Marker,
} from 'leaflet';

import type { Position } from '../../position';
import type { MapContent, MapMarker } from '../mapContent';

/** A marker as the page draws it. */
export interface DrawnMarker extends Omit<MapMarker, 'kind'> {
  kind?: MapMarker['kind'] | 'cluster';
}

interface Options {
  onPress: (marker: DrawnMarker) => void;
  /** Makes a pin of the first marker; called with its place when it is tapped, or dragged there. */
  onPick?: (place: LatLng) => void;
  draggable?: boolean;
}

/** Widths and heights, in points. */
const SIZES = {
  initials: 38,
  emoji: 40,
  shop: 46,
  home: 46,
  driver: 46,
  dot: 20,
  beacon: 54,
  cluster: 44,
};
const PIN_SIZE = 40;

const PIN = `<svg viewBox="0 0 48 48"><path d="M24 46C20 39 9 30 9 18a15 15 0 0 1 30 0c0 12-11 21-15 28z"
  fill="#6252A3" stroke="#fff" stroke-width="2"/><circle cx="24" cy="18" r="6" fill="#FED304"/></svg>`;

/**
 * Gives a function that shows a list of markers in place of the former one. What looks as before
 * keeps its element and only moves, so that nothing flickers.
 */
export function createMarkerLayer(map: Leaflet, options: Options) {
  let drawn = new Map<string, Marker>();
  // Where a caption stands depends on its width, and it has none before anybody sees the map.
  map.on('resize', () => {
    for (const marker of drawn.values()) marker.getTooltip()?.update();
  });
  return (wanted: DrawnMarker[]) => {
    const former = drawn;
    drawn = new Map();
    wanted.forEach((content, i) => {
      const onPick = i === 0 ? options.onPick : undefined;
      let looks = JSON.stringify([{ ...content, position: null }, !!onPick]);
      while (drawn.has(looks)) looks += ' ';
      const marker = former.get(looks) ?? drawMarker(content, { ...options, onPick }).addTo(map);
      former.delete(looks);
      drawn.set(looks, marker.setLatLng(toPoint(content.position)));
    });
    for (const marker of former.values()) marker.remove();
    return [...drawn.values()];
  };
}

/** Numbers that are none reach the page as null. */
export const isFinitePosition = ({ latitude, longitude }: Position) =>
  Number.isFinite(latitude) && Number.isFinite(longitude);

export const isPlace = ({ position }: MapMarker) => isFinitePosition(position);

export const toPoint = ({ latitude, longitude }: Position) => ({ lat: latitude, lng: longitude });

function drawMarker(content: DrawnMarker, { onPress, onPick, draggable }: Options) {
  const { kind = 'pin', id, name, position, caption } = content;
  const size = kind === 'pin' ? (content.size ?? PIN_SIZE) : SIZES[kind];
  const opensBubble = kind === 'dot' && !!caption;
  const interactive = !!onPick || id !== undefined || opensBubble;
  const marker = createMarker(toPoint(position), {
    draggable: draggable && !!onPick,
    interactive,
    keyboard: interactive,
    // The user stands above all others.
    zIndexOffset: kind === 'dot' || kind === 'beacon' ? 10000 : 0,
    icon: divIcon({
      html: kind === 'pin' ? drawPin(content.picture) : drawSign(content.sign),
      className: `marker ${kind}${id === undefined ? '' : ' clickable-marker'}`,
      iconSize: [size, size],
      iconAnchor: [size / 2, kind === 'pin' ? size : size / 2],
    }),
  });
  marker.on('add', () => {
    if (interactive) marker.getElement()?.setAttribute('aria-label', name || caption || '');
  });
  const press = () => (onPick ? onPick(marker.getLatLng()) : onPress(content));
  marker.on('click', press);
  marker.on('keypress', ({ originalEvent }) => {
    if (originalEvent.key === 'Enter') press();
  });
  marker.on('dragend', press);
  if (opensBubble) marker.bindPopup(writeText(caption), { closeButton: false });
  else if (caption) {
    const isBelow = kind === 'shop' || kind === 'home' || kind === 'driver';
    marker.bindTooltip(writeText(caption), {
      permanent: true,
      direction: isBelow ? 'bottom' : 'top',
      offset: [0, kind === 'pin' ? -size : (isBelow ? size : -size) / 2],
      className: `caption ${kind}-caption`,
    });
  }
  return marker;
}

/** Texts never become markup. */
function writeText(text: string, tag = 'span') {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
}

/** The addresses of the pictures that stand for signs. */
const pictures = new Map<string, string>();

export function addPictures(signs: NonNullable<MapContent['signs']>) {
  for (const [sign, drawing] of Object.entries(signs)) {
    if (drawing) pictures.set(sign, `data:image/svg+xml,${encodeURIComponent(drawing)}`);
  }
}

function drawSign(sign = '') {
  const address = pictures.get(sign);
  const drawn = writeText(address ? '' : sign, 'div');
  if (address) drawn.append(Object.assign(new Image(), { src: address, alt: '' }));
  return drawn;
}

function drawPin(picture?: string) {
  const pin = document.createElement('div');
  pin.innerHTML = PIN;
  if (picture) {
    const image = new Image();
    image.onload = () => pin.replaceChildren(image);
    image.src = picture;
  }
  return pin;
}
