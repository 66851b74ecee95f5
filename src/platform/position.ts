/** A point on the earth, in degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

/** Where the device is, and how far off that can be, in metres. */
export interface LocatedPosition extends Position {
  accuracy?: number | null;
}

/** A position as the device measured it. What it doesn't know is null or below 0. */
export interface PositionFix extends LocatedPosition {
  accuracy: number | null;
  /** In metres a second. */
  speed: number | null;
  /** In degrees from the north. */
  heading: number | null;
  /** In milliseconds. */
  timestamp: number;
}

/** Reads numbers and their texts; nothing for what is no point on the earth: maps freeze at it. */
export function readPosition(north: unknown, east: unknown): Position | undefined {
  const latitude = readCoordinate(north);
  const longitude = readCoordinate(east);
  const isOnEarth = Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
  return isOnEarth ? { latitude, longitude } : undefined;
}

/** Texts also come with a comma for the point. What can't be read is no number. */
export function readCoordinate(value: unknown) {
  const text = String(value ?? '').trim();
  return text ? Number(text.replace(',', '.')) : NaN;
}

const EARTH_DIAMETER_KM = 12742;

/** As a bird flies. */
export function kilometresBetween(one: Position, other: Position) {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const half = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2;
  const chord =
    half(one.latitude, other.latitude) +
    Math.cos(radians(one.latitude)) *
      Math.cos(radians(other.latitude)) *
      half(one.longitude, other.longitude);
  return EARTH_DIAMETER_KM * Math.asin(Math.sqrt(chord));
}
