import type { City } from '@/core/records/city';
import {
  askToLocate,
  describePosition,
  getCurrentPosition,
  getLastPosition,
  offersLocation,
} from '@/platform/location';

import { findSupportedCityByLocation, listPlaceNames } from './cities';

const LONGEST_SEARCH_MS = 10000;

/** The served city where the phone is, else the name of the place. Rejects when it can't be told. */
export async function detectCity(cities: City[]) {
  if (!offersLocation || !(await askToLocate())) return undefined;
  const position = await getCurrentPosition(LONGEST_SEARCH_MS).catch(getLastPosition);
  if (!position) return undefined;
  const names = listPlaceNames((await describePosition(position).catch(() => undefined)) ?? {});
  const city = findSupportedCityByLocation(cities, names, position) ?? null;
  return { city, unsupportedPlace: city ? '' : (names[0] ?? '') };
}
