/*
 * Checks which replies yield a position, which yield null, and where the driver's name is found.
 */
import { normalizeDriverLocation } from './driverLocation';

// A comma may stand for the decimal point, 0 is a valid coordinate, and a location with only a
// latitude is passed over for the driver's full pair.
test.each([
  [{ data: { location: { lat: '33,5', lng: 44.25 } } }, 33.5, 44.25],
  [{ latitude: 0, longitude: 0 }, 0, 0],
  [{ location: { lat: 1 }, driver: { lat: 36.1, lng: 44 } }, 36.1, 44],
])('%j is a place', (reply, latitude, longitude) => {
  expect(normalizeDriverLocation(reply)).toMatchObject({ latitude, longitude, driverName: '' });
});

test.each([
  [{ latitude: '', lat: 'abc', lng: 44 }],
  [{ location: { lat: 1 }, lng: 2 }],
  ['<html>'],
  [{}],
])('%j is none', (reply) => expect(normalizeDriverLocation(reply)).toBeNull());

test("the driver's name stands beside the place, or with the driver", () => {
  const place = { lat: 1, lng: 2 };
  const nameIn = (reply: object) => normalizeDriverLocation(reply)?.driverName;
  expect(nameIn({ location: { ...place, driver_name: ' Ali ' } })).toBe('Ali');
  // A blank name counts as none, so the next source is asked.
  expect(nameIn({ location: { ...place, driver_name: ' ' }, driver: { name: 'Omar' } })).toBe(
    'Omar',
  );
});
