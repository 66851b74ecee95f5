import { getJson } from '@/core/api/getJson';
import { isRecord, valueAt } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';
import { toContentLanguage, type AppLanguage } from '@/i18n/languages';
import { describePosition, type DevicePlace } from '@/platform/location';
import { readPosition, type Position } from '@/platform/position';
import { settings } from '@/platform/settings';

import { buildAddressFromParts, cleanAddressPart } from './detailedAddress';

const REST_MS = 500;

/**
 * While somebody looks for the right spot, nobody is asked about each one on the way: rejects when
 * the point has moved on meanwhile.
 */
export async function waitForRest(signal: AbortSignal) {
  await new Promise((resolve) => setTimeout(resolve, REST_MS));
  if (signal.aborted) throw new Error('The point has moved on');
}

/** What a point is called, or an empty text. Never rejects. */
export async function reverseGeocode(
  { latitude, longitude }: Position,
  language: AppLanguage = 'en',
): Promise<string> {
  const place = await describePosition({ latitude, longitude }).catch(() => undefined);
  const deviceText = place ? buildDeviceAddress(place) : '';
  if (!looksLikeShortAddress(deviceText)) return deviceText;
  try {
    const reply = await askGeocoder('reverse', { lat: latitude, lon: longitude }, language);
    const display = cleanAddressPart(valueAt(reply, 'display_name'));
    if (!looksLikeShortAddress(display)) return display;
    const address = valueAt(reply, 'address');
    return (isRecord(address) && buildNominatimAddress(address)) || display || deviceText;
  } catch {
    return deviceText;
  }
}

interface FoundPlace {
  position: Position;
  /** What the geocoder calls it. */
  name: string;
}

/** The place that a text names; nothing when there is none. Rejects when nobody answers. */
export async function findPlace(query: string, language: AppLanguage): Promise<FoundPlace | null> {
  const reply = await askGeocoder('search', { limit: 1, q: query }, language);
  const found = Array.isArray(reply) ? reply[0] : undefined;
  const position = readPosition(valueAt(found, 'lat'), valueAt(found, 'lon'));
  return position ? { position, name: cleanAddressPart(valueAt(found, 'display_name')) } : null;
}

/** The same for a place in Iraq: near a city, if there is one of that name, else anywhere. */
export async function findPlaceNear(query: string, city: string, language: AppLanguage) {
  const find = (...parts: string[]) =>
    findPlace(buildAddressFromParts([...parts, 'Iraq']), language);
  return (await find(query, city)) ?? (city ? find(query) : null);
}

/** What the map itself calls a point in a language, unshortened. Rejects when nobody answers. */
export async function nameOnMap(
  { latitude, longitude }: Position,
  language: AppLanguage,
  signal?: AbortSignal,
) {
  const params = { format: 'jsonv2', lat: latitude, lon: longitude };
  return cleanAddressPart(
    valueAt(await askGeocoder('reverse', params, language, signal), 'display_name'),
  );
}

const askGeocoder = (
  what: string,
  params: ServerRecord,
  language: AppLanguage,
  signal?: AbortSignal,
) =>
  getJson(
    `${settings.geocoder}/${what}`,
    { format: 'json', ...params, 'accept-language': toContentLanguage(language) },
    { auth: false, signal },
  );

const buildDeviceAddress = (place: DevicePlace) =>
  buildAddressFromParts([
    place.name,
    buildAddressFromParts([place.streetNumber, place.street]),
    place.district,
    place.subregion,
    place.city,
    place.region,
    place.country,
  ]);

const buildNominatimAddress = (address: ServerRecord) =>
  buildAddressFromParts([
    address.road,
    address.neighbourhood || address.suburb || address.quarter || address.city_district,
    address.city || address.town || address.village,
    address.state || address.province,
    address.postcode,
    address.country,
  ]);

/** Whether a text says too little of a place: fewer than four parts, or a bare house number first. */
function looksLikeShortAddress(text: string) {
  const parts = text.split(/[,،]/).filter((part) => part.trim());
  return parts.length < 4 || (parts.length === 4 && /^\s*\d[\d\s-]*$/.test(parts[0]!));
}
