/*
 * Checks both ways of tying something to a served city: a geocoder's place, by names and then by
 * distance, and a business, by id and then by names.
 */
import { readBusiness } from '@/core/records/readBusiness';
import { readCity } from '@/core/records/readCity';

import { businessMatchesCity, findSupportedCityByLocation, listPlaceNames } from './cities';

const ZAKHO = readCity({ id: 3, name: 'Zakho', name_translations: { ar: 'زاخو' } });
/**
 * "B" comes first on purpose: the district "b-3" contains that letter and would lead to city 4 if
 * such short names counted as parts.
 */
const CITIES = [
  readCity({ id: 4, name: 'B' }),
  readCity({ id: 1, name: 'Erbil', lat: '36', lon: 44 }),
  readCity({ id: 2, name: 'Duhok', slug: 'duhok' }),
  ZAKHO,
];

/**
 * Shares Erbil's longitude, so only latitude makes the distance: 0.71 degrees at about 111.2 km
 * each is 78.9 km, and 0.73 is 81.2 km.
 */
const at = (latitude: number) => ({ latitude, longitude: 44 });

test.each([
  ['a town before its region', { name: '12', city: 'Zakho', region: 'Duhok Governorate' }, null, 3],
  ['a region without a known town', { city: 'Amedi', region: 'Duhok Governorate' }, null, 2],
  ['any name of Erbil, without a position', { city: 'أربيل' }, null, 1],
  [
    'no city by a house number or a letter',
    { name: '12', district: 'b-3', city: 'Kalar' },
    null,
    undefined,
  ],
  ['the nearest city, 78.9 km away', { city: 'Nowhere' }, at(36.71), 1],
  ['none, 81.2 km away', { city: 'Nowhere' }, at(36.73), undefined],
])('a place leads to %s', (_, names, position, id) => {
  expect(findSupportedCityByLocation(CITIES, listPlaceNames(names), position)?.id).toBe(id);
});

// "Zaxo" matches through its Arabic name and "Zakho Center" by containing the city's name. The "!"
// has no letters left after normalising, so it matches nothing.
test.each([
  [{ city_id: '3' }, true],
  [{ city: { id: 3 } }, true],
  [{ city_name: { name: 'Zaxo', name_translations: { ar: 'زاخو' } } }, true],
  [{ city: 'Zakho Center' }, true],
  [{ city_id: 2, city: '!' }, false],
  [{}, false],
])('%j is in Zakho: %s', (business, inCity) => {
  expect(businessMatchesCity(readBusiness(business), ZAKHO)).toBe(inCity);
});
