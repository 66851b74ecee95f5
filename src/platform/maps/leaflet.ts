/** What the map page uses of Leaflet. The package itself comes without types. */
export interface Leaflet {
  /**
   * `id` names an element that has to be in the document already.
   */
  map(id: string, options: object): LeafletMap;
  tileLayer(address: string, options: object): LeafletTiles;
  marker(point: LeafletPoint, options: object): LeafletMarker;
  divIcon(options: object): unknown;
  Browser: { retina: boolean };
  Util: { template(text: string, values: object): string };
}

export interface LeafletPoint {
  lat: number;
  lng: number;
}

export interface LeafletLatLng extends LeafletPoint {
  /** The same place with a longitude between -180 and 180. */
  wrap(): LeafletPoint;
}

interface LeafletMap {
  setView(center: LeafletPoint, zoom: number): void;
  getZoom(): number;
  on(event: 'click', handle: (event: { latlng: LeafletLatLng }) => void): void;
  on(event: 'zoomend', handle: () => void): void;
  /**
   * Missing when the map was made with `attributionControl: false`, as a still map is.
   */
  attributionControl?: { setPrefix(text: false): void };
}

interface LeafletTiles {
  addTo(map: LeafletMap): void;
  /**
   * The page puts its own function here, to choose among several tile addresses.
   */
  getTileUrl(tile: { x: number; y: number; z: number }): string;
}

export interface LeafletMarker {
  addTo(map: LeafletMap): LeafletMarker;
  /**
   * Takes an element because Leaflet would read a string as HTML, and captions have to stay plain
   * text.
   */
  bindTooltip(text: HTMLElement, options: object): void;
  getLatLng(): LeafletLatLng;
  /**
   * Comes once, when the marker is let go, and not while it moves.
   */
  on(event: 'dragend', handle: () => void): void;
  remove(): void;
  setLatLng(point: LeafletPoint): void;
}
