/** @jest-environment node */
import { answerGeocoder } from './geocoder';
import { distance, findRoute, pointAlong } from './streets';
import { drawTile } from './tiles';

/**
 * Calls the geocoder directly, without a server. The type merges both kinds of answer: a search
 * returns an array, a reverse lookup a single object.
 */
const ask = (path: string, query: Record<string, string>) =>
  answerGeocoder(path, { query: new URLSearchParams(query) }).body as Record<string, unknown> & {
    display_name: string;
    length: number;
    0: { lat: string; lon: string; display_name: string };
  };

test('a found place is called by the same names at its position', () => {
  // The question is in Arabic, with an Arabic comma, yet the answer follows the language asked
  // for.
  const { 0: hit, length } = ask('/search', { q: 'عنكاوا، أربيل', 'accept-language': 'en' });
  expect(length).toBe(1);
  expect(hit.display_name).toBe('Ankawa, Erbil, Erbil Governorate, Iraq');
  const there = ask('/reverse', { lat: hit.lat, lon: hit.lon, 'accept-language': 'ckb' });
  // Only the end is compared, since a street name may come first.
  expect(there.display_name).toMatch(/عەنکاوە، هەولێر، پارێزگای هەولێر، عێراق$/);
  const city = ask('/search', { q: 'Sulaymaniyah, Iraq', 'accept-language': 'en' });
  expect(city[0].display_name).toBe('Sulaymaniyah, Sulaymaniyah Governorate, Iraq');
  // No single place lies in both cities, and every word has to match.
  expect(ask('/search', { q: 'Sulaymaniyah, Erbil, Iraq' })).toEqual([]);
  expect(ask('/search', { q: 'nowhere at all' })).toEqual([]);
  expect(ask('/search', { q: ' ' })).toEqual([]);
  expect(ask('/reverse', { lat: '52.5', lon: '13.4' })).toEqual({ error: 'Unable to geocode' });
});

test('a driver leaves at the start, arrives at the goal, and takes no detour', () => {
  const shop = { lat: 36.1912, lon: 44.0094 };
  const home = { lat: 36.229, lon: 43.994 };
  const route = findRoute(shop, home);
  expect(pointAlong(route, 0)).toEqual(shop);
  // The distance is in kilometres, so the end may be off by less than a metre.
  expect(distance(pointAlong(route, 1), home)).toBeLessThan(0.001);
  const left = [0, 0.25, 0.5, 0.75, 1].map((share) => distance(pointAlong(route, share), home));
  // Sorting from far to near must change nothing, so the distance to the goal never grows between
  // these samples.
  expect(left).toEqual([...left].sort((one, other) => other - one));
});

test('tiles differ by place, and exist only on the map', () => {
  expect(drawTile('/15/20390/12830.png')).not.toBe(drawTile('/15/20391/12830.png'));
  // In turn: zoom 2 has only columns 0 to 3, zoom 25 is too deep, a row is negative, and a row is
  // missing.
  for (const path of ['/2/4/0.png', '/25/1/1.png', '/15/20390/-1.png', '/15/20390.png']) {
    expect(drawTile(path)).toBeUndefined();
  }
});
