/** A point on the earth, in degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

/** Reads numbers and their texts; nothing unless both are finite. */
export function readPosition(latitude: unknown, longitude: unknown): Position | undefined {
  const position = {
    latitude: parseFloat(String(latitude)),
    longitude: parseFloat(String(longitude)),
  };
  return Object.values(position).every(Number.isFinite) ? position : undefined;
}
