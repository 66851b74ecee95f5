import { isRecord, sourceOf, valueAt } from '@/core/api/values';
import type { Business } from '@/core/records/business';
import type { City, Province } from '@/core/records/city';
import { nearestCity } from '@/core/records/nearestCity';
import { getEntityNameCandidates } from '@/core/records/readCity';
import { createLetterFolder, LETTER_FORMS } from '@/i18n/arabicLetters';
import type { Position } from '@/platform/position';

/** Names of Erbil, which geocoders, people and the server write in many ways. */
const ERBIL = ['erbil', 'arbil', 'hawler', 'hewler', 'hewer', 'هەولێر', 'هه ولێر', 'أربيل'];

/** Containing each other says nothing of names as short as "B" or "12". */
const SHORTEST_PART = 3;

/** What a geocoder says of a place. */
export interface PlaceNames {
  name?: string | null;
  city?: string | null;
  district?: string | null;
  subregion?: string | null;
  region?: string | null;
  country?: string | null;
}

export const flattenCitiesFromProvinces = (provinces: Province[]) =>
  provinces.flatMap(({ cities }) => cities);

/** The names of a place, from what tells most about the city to what tells least. */
export const listPlaceNames = ({ name, city, district, subregion, region, country }: PlaceNames) =>
  [city, district, subregion, name, region, country].filter((one): one is string => !!one?.trim());

/** The served city that a place belongs to: by its names, else the nearest one within reach. */
export function findSupportedCityByLocation(
  cities: City[],
  placeNames: string[],
  position?: Position | null,
): City | undefined {
  for (const placeName of placeNames) {
    const found = cities.find(({ names }) => shareName([placeName], names));
    if (found) return found;
  }
  return position ? nearestCity(cities, position) : undefined;
}

/** Businesses name their city by its id or, in older records, only by its name. */
export function businessMatchesCity(business: Business, city: City | null) {
  if (!city?.id) return true;
  const record = sourceOf(business);
  const places = [record.city, record.city_name, valueAt(record, 'address.city')];
  const ids = [
    record.city_id,
    ...places.map((place) => valueAt(place, 'id')),
    valueAt(record, 'address.city_id'),
  ];
  if (ids.filter(Boolean).map(String).includes(String(city.id))) return true;
  const names = [
    ...places.flatMap((place) => (isRecord(place) ? getEntityNameCandidates(place) : [place])),
    record.city_name_text,
    valueAt(record, 'address.city_name'),
  ];
  return shareName(names, city.names);
}

/** Whether one of some names is, or contains, one of the others. */
function shareName(some: unknown[], others: unknown[]) {
  const [one, other] = [some, others].map((names) => expandLocationAliases(names));
  return one!.some((name) => other!.some((candidate) => isSameName(name, candidate)));
}

function isSameName(one: string, other: string) {
  const [short, long] = one.length < other.length ? [one, other] : [other, one];
  return short === long || (short.length >= SHORTEST_PART && long.includes(short));
}

function expandLocationAliases(names: unknown[]) {
  const known = names.map(normalizeLocationName).filter(Boolean);
  const aliases = ERBIL.map(normalizeLocationName);
  const isErbil = known.some((name) => aliases.some((alias) => isSameName(name, alias)));
  return isErbil ? [...known, ...aliases] : known;
}

const foldLetters = createLetterFolder(LETTER_FORMS);

const normalizeLocationName = (name: unknown) =>
  foldLetters(typeof name === 'string' ? name : '')
    .toLowerCase()
    .normalize('NFKD')
    .replace(/[\u0300-\u036f\u064b-\u065f\u0670]/g, '')
    .replace(/[^a-z0-9_\u0600-\u06ff]+/g, ' ')
    .trim();
