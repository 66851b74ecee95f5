import type { Position } from '../position';

export interface MapMarker {
  /** Where its foot stands. */
  position: Position;
  /** The width and height, in points. */
  size: number;
  /** The address of a picture. The usual pin stands in until it is there, and without one. */
  picture?: string;
  /** A text above it. */
  caption?: string;
}

/** What a map shows. It can change while the page stays. */
export interface MapContent {
  /** Another object brings the map there, also when it names the same place as before. */
  center: Position;
  markers: MapMarker[];
}

/** What a map page is written with. */
export interface MapPage extends MapContent {
  zoom: number;
  /** The addresses of the tiles, with {z}, {x} and {y}, and {r} where there are sharper ones. */
  tiles: string[];
  /** A tap moves the first marker there, and the app is told. */
  picks?: boolean;
  /** The first marker can be dragged as well. */
  draggable?: boolean;
  /** A picture of a place: nothing on it reacts. */
  still?: boolean;
  /** The origin of the page around the frame, in a browser. */
  host?: string;
}

/** What a map page tells the app. */
export type MapMessage = { type: 'ready' } | MapClickMessage;

export interface MapClickMessage {
  type: 'mapClick';
  lat: number;
  lon: number;
}
