/*
 * Checks where the map opens and how markers are named, starting from raw server rows that go
 * through `readBusiness` first.
 */
import { readBusiness } from '@/core/records/readBusiness';

import { listMarkers, overviewOf } from './businessMarkers';

/**
 * Copies each row, so that `sara` listed twice becomes two records made from separate objects.
 */
const markersOf = (rows: object[]) => listMarkers(rows.map((row) => readBusiness({ ...row })));

/**
 * The latitude is text and the longitude a number, as both forms have to be read.
 */
const sara = { id: 5, name: 'Sara', lat: '33.3', lon: 44.4 };
const user = { latitude: 36, longitude: 44 };

// A single place comes with a zoom, two or more as a plain list without one, even when they
// coincide.
test.each([
  ['nothing', [], undefined, { latitude: 33.315, longitude: 44.366, zoom: 5 }],
  ['the user alone', [], user, { ...user, zoom: 13 }],
  ['one business', [sara], undefined, { latitude: 33.3, longitude: 44.4, zoom: 13 }],
  ['one business and the user', [sara], user, [{ latitude: 33.3, longitude: 44.4 }, user]],
  ['two at one place', [sara, sara], undefined, Array(2).fill({ latitude: 33.3, longitude: 44.4 })],
])('the map opens so that it shows %s', (_, businesses, position, view) => {
  expect(overviewOf(markersOf(businesses), position)).toEqual(view);
});

test('a marker needs a place, and a name only for its letters', () => {
  // Plain number conversion would turn both null and '' into 0, a real coordinate.
  const lost = [
    { ...sara, lat: null },
    { ...sara, lon: '' },
  ];
  // The nameless business gets id 2, its index in the whole list: the two lost ones before it
  // still count.
  const [nameless, ...none] = markersOf([...lost, { lat: 33, lon: 44 }]);
  expect([nameless, none]).toMatchObject([{ id: 2, name: 'Business', sign: 'B' }, []]);
  // The leading space makes an empty first word, which takes one of the two places, so "Baba"
  // gives no letter.
  expect(markersOf([{ ...sara, name: ' Ali Baba' }])[0]!.sign).toBe('A');
});

test('the letters of a marker never join to a word', () => {
  expect(markersOf([{ ...sara, name: 'كافيه سارة' }])[0]!.sign).toBe('ك\u200cس');
});
