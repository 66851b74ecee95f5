/*
 * Reads cities and provinces, which share the reading of id, name and translations. A city's
 * position comes from its own coordinates first, and from its centre or `location` only when those
 * give none.
 */
import { firstText, isRecord, readEach, readId, valueAt } from '@/core/api/values';

import type { City, Province } from './city';
import { readPlace } from './readPlace';
import type { ServerRecord, Translations } from './serverRecord';

/** Reads a city of the server, or one that this device has kept. */
export const readCity = (city: ServerRecord): City => ({
  ...readNamedPlace(city),
  slug: firstText(city.slug) || undefined,
  province_id: readId(city.province_id),
  names: getEntityNameCandidates(city),
  position:
    readPlace(city) ??
    readPlace({
      lat: city.center_lat ?? valueAt(city, 'location.latitude'),
      lon: city.center_lng ?? valueAt(city, 'location.longitude'),
    }),
});

/**
 * A city that names no province gets the id of the one that lists it: in province 3, a city
 * without `province_id` is read with 3. The spread makes a new object, so the server's record
 * stays as it was.
 */
export const readProvince = (province: ServerRecord): Province => ({
  ...readNamedPlace(province),
  cities: readEach(province.cities, (city) =>
    readCity({ ...city, province_id: city.province_id ?? province.id }),
  ),
});

/**
 * Without a record of translations the field is undefined, not an empty object.
 */
const readNamedPlace = ({ id, name, name_translations }: ServerRecord) => ({
  id: readId(id),
  name: firstText(name),
  name_translations: isRecord(name_translations) ? readTranslations(name_translations) : undefined,
});

const readTranslations = (names: ServerRecord): Translations =>
  Object.fromEntries(Object.entries(names).map(([language, name]) => [language, firstText(name)]));

/** All names of a record of a place, without order. */
export const getEntityNameCandidates = (place: ServerRecord) =>
  [
    place.name,
    place.slug,
    place.name_en,
    place.name_ar,
    place.name_ku,
    place.name_ckb,
    ...Object.values(isRecord(place.name_translations) ? place.name_translations : {}),
  ].filter((name): name is string => !!name && typeof name === 'string');
