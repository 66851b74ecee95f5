/*
 * Checks how a point gets its name and how a text gets its point, with no real device or network.
 * Each case first sets what describePosition and the geocoder answer, then compares the returned
 * text or position, or the requests that were recorded.
 */
import { answerRequests, refuseConnection } from '../../testing/answerRequests';
import { describePosition } from '@/platform/location';

import { findPlace, findPlaceNear, reverseGeocode } from './geocoding';

jest.mock('@/platform/location');

const point = { latitude: 36.2, longitude: 44 };
/**
 * Four parts with no bare number in front are the least that looksLikeShortAddress lets through.
 * The parts below join to the same text.
 */
const full = 'Gulan Street, Bakhtiari, Erbil, Iraq';
const address = { road: 'Gulan Street', suburb: 'Bakhtiari', city: 'Erbil', country: 'Iraq' };
const reply = (display_name: string, parts?: object) => () => ({
  data: { display_name, address: parts },
});

// '12-3, Gulan, Erbil, Iraq' has four parts too, but the first is only digits and a hyphen, so the
// name is built from the address parts.
test.each([
  [
    'the device, when it knows enough',
    { name: '7', ...device('Gulan') },
    refuseConnection,
    '7, Gulan, Erbil, Iraq',
  ],
  ['the geocoder, when the device says little', { city: 'Erbil' }, reply(full), full],
  ['the geocoder, when the device fails', new Error('No geocoder'), reply(full), full],
  [
    'the parts, behind a house number alone',
    null,
    reply('12-3, Gulan, Erbil, Iraq', address),
    full,
  ],
  ['what little there is', null, reply('Erbil, Iraq'), 'Erbil, Iraq'],
  ['the device, when nobody else answers', { city: 'Erbil' }, refuseConnection, 'Erbil'],
  ['nobody', null, () => ({ status: 500, data: { display_name: full } }), ''],
])('a point is named by %s', async (_, place, answer, name) => {
  jest.mocked(describePosition).mockImplementation(async () => {
    if (place instanceof Error) throw place;
    return (place ?? undefined) as never;
  });
  answerRequests(answer);
  expect(await reverseGeocode(point)).toBe(name);
});

test('a search asks for one place, in the content language', async () => {
  const requests = answerRequests(() => ({
    data: [{ lat: '36.2', lon: '44', display_name: full }],
  }));
  expect(await findPlace('Gulan, Iraq', 'ku')).toEqual({ position: point, name: full });
  expect(requests[0]).toMatchObject({
    url: expect.stringMatching(
      /search\?format=json&limit=1&q=Gulan%2C%20Iraq&accept-language=ckb$/,
    ),
    authorization: undefined,
  });
  // A hit without coordinates counts as no place, even though it has a name.
  answerRequests(() => ({ data: [{ display_name: full }] }));
  expect(await findPlace('Nowhere', 'en')).toBeNull();
});

test.each([
  ['near the city', 'Gulan', 'Erbil', ['Gulan, Erbil, Iraq']],
  ['then anywhere', 'Salim', 'Erbil', ['Salim, Erbil, Iraq', 'Salim, Iraq']],
  ['nowhere else without a city', 'Salim', '', ['Salim, Iraq']],
])('looks for a place %s', async (_, query, city, asked) => {
  // Salim finds nothing, so a request without the city follows. An empty city drops out of the
  // first request, and no second one is made.
  const requests = answerRequests(({ url }) => ({
    data: url.includes('Gulan') ? [{ lat: '36.2', lon: '44' }] : [],
  }));
  await findPlaceNear(query, city, 'en');
  expect(requests.map(({ url }) => new URL(url).searchParams.get('q'))).toEqual(asked);
});

function device(street: string) {
  return { street, city: 'Erbil', country: 'Iraq' };
}
