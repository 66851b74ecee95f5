import { point, type LatLngLiteral, type Map } from 'leaflet';
import Supercluster from 'supercluster';

import type { MapMarker } from '../mapContent';
import type { Camera } from './camera';
import { createMarkerLayer, toPoint, type DrawnMarker } from './markerLayer';

const MAX_ZOOM = 19;
/** How far apart markers stand that lie at one place, in points. */
const SPREAD = 26;

type Index = Supercluster<MapMarker, MapMarker>;

/**
 * Gives a function that shows up to thousands of markers. Only those near the visible part are
 * drawn, and those that stand close together as one circle with their number.
 */
export function createCrowd(map: Map, camera: Camera, onPress: (marker: DrawnMarker) => void) {
  const show = createMarkerLayer(map, {
    onPress: (marker) => (marker.kind === 'cluster' ? open(marker) : onPress(marker)),
  });
  let index = createIndex([]);
  /** A circle that going nearer can't part, and its markers side by side. */
  let spread: { id: unknown; markers: MapMarker[] } | undefined;

  function draw() {
    const bounds = map.getBounds().pad(0.5);
    const found = index
      .getClusters(
        [bounds.getWest(), bounds.getSouth(), bounds.getEast(), bounds.getNorth()],
        map.getZoom(),
      )
      .map(readFeature);
    if (!spread) return void show(found);
    show([...found.filter(({ id }) => id !== spread?.id), ...spread.markers]);
  }

  function open({ id, position }: DrawnMarker) {
    const markers = index.getLeaves(id as number, Infinity).map(({ properties }) => properties);
    const partingZoom = index.getClusterExpansionZoom(id as number);
    if (partingZoom <= MAX_ZOOM) {
      camera.showAll(markers.map(placeOf), { from: partingZoom, to: MAX_ZOOM });
    } else {
      spread = { id, markers: spreadOut(map, toPoint(position), markers) };
      draw();
      const zoom = map.getZoom();
      camera.showAll(spread.markers.map(placeOf), { from: zoom, to: zoom });
    }
  }

  map.on('zoomstart', () => (spread = undefined));
  map.on('moveend', draw);
  return (markers: MapMarker[]) => {
    index = createIndex(markers);
    spread = undefined;
    map.whenReady(draw);
  };
}

const placeOf = ({ position }: MapMarker) => toPoint(position);

/** The seeds of a sunflower stand like that: however many there are, they neither touch nor stray. */
const spreadOut = (map: Map, center: LatLngLiteral, markers: MapMarker[]) =>
  markers.map((marker, i): MapMarker => {
    const [angle, distance] = [i * 2.4, SPREAD * Math.sqrt(i + 1)];
    const offset = point(Math.cos(angle) * distance, Math.sin(angle) * distance);
    const { lat, lng } = map.unproject(map.project(center).add(offset));
    return { ...marker, position: { latitude: lat, longitude: lng } };
  });

function readFeature({ properties, geometry }: ReturnType<Index['getClusters']>[number]) {
  if (!('cluster' in properties)) return properties;
  const [longitude = 0, latitude = 0] = geometry.coordinates;
  const count = String(properties.point_count);
  return {
    kind: 'cluster',
    id: properties.cluster_id,
    position: { latitude, longitude },
    sign: count,
    name: count,
  } satisfies DrawnMarker;
}

function createIndex(markers: MapMarker[]): Index {
  const index: Index = new Supercluster({
    radius: 50,
    // The map's tiles are 256 points wide.
    extent: 256,
    maxZoom: MAX_ZOOM,
  });
  return index.load(
    markers.map((properties) => ({
      type: 'Feature',
      properties,
      geometry: {
        type: 'Point',
        coordinates: [properties.position.longitude, properties.position.latitude],
      },
    })),
  );
}
