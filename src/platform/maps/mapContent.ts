import type { Position } from '../position';

/**
 * What a marker looks like:
 * - `pin`: its foot stands on the place, its caption above it
 * - `initials`, `emoji`: a tile with a business's `sign`
 * - `shop`, `home`, `driver`: a larger tile with a `sign`, for an order's way; its caption below it
 * - `dot`: the user; its caption is a bubble that opens when it is tapped or the map flies to it
 * - `beacon`: the user among many businesses, its caption above it
 */
type MarkerKind = 'pin' | 'initials' | 'emoji' | 'shop' | 'home' | 'driver' | 'dot' | 'beacon';

export interface MapMarker {
  position: Position;
  /** A pin, unless it says something else. */
  kind?: MarkerKind;
  /** The app is told of a tap on a marker that has one. */
  id?: string | number;
  /** Of what stands there: screen readers say it, and the app hears it with a tap. */
  name?: string;
  /** One or two letters, or an emoji. `signs` can hold a picture of it. */
  sign?: string;
  caption?: string;
  /** The width and height of a pin, in points. */
  size?: number;
  /** The address of a pin's picture. The usual pin stands in until it is there, and without one. */
  picture?: string;
}

/**
 * A place to look at. With a `zoom`, the map flies there, however near the user has gone; among
 * several, it doesn't go nearer than that.
 */
export interface MapTarget extends Position {
  zoom?: number;
}

/** What a map shows. It can change while the page stays. */
export interface MapContent {
  /** SVG texts to draw in place of signs. Markers that are there already keep theirs. */
  signs?: Record<string, string | undefined>;
  /**
   * A place, or several that are all to be seen. Another object brings the map there, also when it
   * names the same place as before.
   */
  center: MapTarget | MapTarget[];
  markers: MapMarker[];
  /** Up to thousands of markers, which gather in counted circles where they stand close. */
  crowd?: MapMarker[];
  /** A dashed line through these places. They stay in the picture until the user moves the map. */
  route?: Position[];
  /** How much of the map lies under other things, in points. What it shows keeps clear of them. */
  covered?: { top?: number; bottom?: number };
  /**
   * For a map that places are picked on: whether a finger and a wheel move it. Otherwise they scroll
   * what it stands in.
   */
  moves?: boolean;
}

/** What a map page is written with. */
export interface MapPage extends MapContent {
  zoom: number;
  /** The addresses of the tiles, with {z}, {x} and {y}, and {r} where there are sharper ones. */
  tiles: string[];
  /** A tap moves the first marker there, it comes along when the map is moved, and the app is told. */
  picks?: boolean;
  /** The first marker can be dragged as well, while the map moves. */
  draggable?: boolean;
  /** A picture of a place: nothing on it reacts. */
  still?: boolean;
  /** The origin of the page around the frame, in a browser. */
  host?: string;
}

/** What a map page tells the app. */
export type MapMessage = { type: 'ready' } | MapClickMessage | MarkerClickMessage;

export interface MapClickMessage {
  type: 'mapClick';
  lat: number;
  lon: number;
}

export interface MarkerClickMessage {
  type: 'MARKER_CLICK';
  businessId: string | number;
  businessName: string;
}
