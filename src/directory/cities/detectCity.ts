import type { City } from '@/core/records/city';
import { locate } from '@/platform/locate';
import { describePosition } from '@/platform/location';

import { findSupportedCityByLocation, listPlaceNames } from './cities';

/** The served city where the phone is, else the name of the place; nothing when it can't be told. */
export async function detectCity(cities: City[]) {
  const position = await locate({ last: 'otherwise' });
  if (!position) return undefined;
  const names = listPlaceNames((await describePosition(position).catch(() => undefined)) ?? {});
  const city = findSupportedCityByLocation(cities, names, position) ?? null;
  return { city, unsupportedPlace: city ? '' : (names[0] ?? '') };
}
