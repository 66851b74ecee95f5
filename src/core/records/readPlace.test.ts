/*
 * Checks that `readPlace` takes decimal commas and spaces, passes over 0 and empty text to the
 * next field name, and gives nothing unless both coordinates are usable.
 */
import { readPlace } from './readPlace';

test.each([
  [{ latitude: '36,1912', longitude: ' 44,0092 ' }, [36.1912, 44.0092]],
  [{ latitude: 0, lat: 36.19, longitude: '', lng: '44.01' }, [36.19, 44.01]],
  [{ latitude: 0, longitude: 0 }, undefined],
  [{ lat: 36.19, lon: 'east' }, undefined],
  [{ lat: 36.19, lon: null }, undefined],
  [{ lat: 36.19, lon: 1e15 }, undefined],
])('%j is at %j', (record, place) => {
  const found = readPlace(record);
  expect(found && [found.latitude, found.longitude]).toEqual(place);
});
