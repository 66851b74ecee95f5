import { CHANGES } from '../local-backend/routes';
import { expect, test } from './app';
import { readTried } from './triedChanges';

/** A browser gets no push messages, and doesn't go on in the background. */
const ON_PHONES = [
  'POST /user/push-token',
  'DELETE /user/push-token',
  'POST /driver/location/batch',
];

test('every change was tried on a line that loses its answer', () => {
  const done = [...readTried(), ...ON_PHONES];
  expect(CHANGES.filter((change) => !done.includes(change))).toEqual([]);
});
