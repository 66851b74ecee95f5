import type { Business } from '@/core/records/business';
import { sourceOf } from '@/core/api/values';
import type { Id } from '@/core/records/serverRecord';
import type { MapContent, MapMarker } from '@/platform/maps/mapContent';
import { readPosition, type Position } from '@/platform/position';

const NEAR = 13;

/** All of Iraq, for a map that has nothing to show. */
const EVERYWHERE = { latitude: 33.315, longitude: 44.366, zoom: 5 };

/** By what the map names a business: its id, or its place in the whole list. */
const identityOf = ({ id }: Business, index: number): Id => id || index;

export const findOnMap = (businesses: readonly Business[], identity: Id) =>
  businesses.find((business, i) => identityOf(business, i) === identity);

/** A marker with initials for each business whose place is known. */
export const listMarkers = (businesses: readonly Business[]) =>
  businesses.flatMap((business, i): MapMarker[] => {
    const { lat, lon, name: written } = sourceOf(business);
    const position = readPosition(lat, lon);
    const name = String(written || 'Business').replace(/\n/g, ' ');
    return position
      ? [{ kind: 'initials', id: identityOf(business, i), name, sign: initialsOf(name), position }]
      : [];
  });

const initialsOf = (name: string) =>
  keepApart(
    name
      .split(' ')
      .slice(0, 2)
      .map(([letter = '']) => letter),
  );

/** Arabic letters side by side would join to a word, and some are obscene. */
export const keepApart = (letters: readonly string[]) =>
  letters.filter(Boolean).join('\u200c').toUpperCase();

/** Where the map opens: so that all markers are seen, and the user, too. */
export function overviewOf(markers: readonly MapMarker[], user?: Position): MapContent['center'] {
  const places = markers.map(({ position }) => position);
  if (user) places.push(user);
  if (places.length > 1) return places;
  return places[0] ? { ...places[0], zoom: NEAR } : EVERYWHERE;
}
