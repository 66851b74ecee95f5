/** @jest-environment node */
import { type Backend, startBackend } from '../server';
import { createClient } from '../testClient';

/**
 * The customer with this form expects it back as sent. The full address comes out equal because it
 * is the detected and the detailed part joined by a line break, and lat and lon survive the trip
 * from text to number and back. City 11 has to lie in province 1, or the form is refused.
 */
const FORM = {
  label: 'Home',
  address: 'Ankawa, Erbil\nStreet No: 4',
  detected_address: 'Ankawa, Erbil',
  detailed_address: 'Street No: 4',
  mobile: '+9647501234567',
  province_id: 1,
  city_id: 11,
  lat: '36.229',
  lon: '43.994',
};

let backend: Backend;
/**
 * The client gets a function, not the backend itself, because beforeEach assigns a new one for
 * each test.
 */
const { send, signIn } = createClient(() => backend);

beforeEach(async () => {
  backend = await startBackend({ port: 0 });
});
afterEach(() => backend.close());

test('addresses are kept for their owner, with one default as long as there is any', async () => {
  const sara = await signIn('+9647500000001');
  const avin = await signIn('+9647500000002');
  const list = async () =>
    (await send('GET', '/api/user/addresses', undefined, sara)).data.map(
      ({ id, is_default }: { id: number; is_default: boolean }) => [id, is_default],
    );

  const { data: first } = await send('POST', '/api/user/addresses', FORM, sara);
  const { data: second } = await send('POST', '/api/user/addresses', FORM, sara);
  expect(first).toMatchObject({ ...FORM, province: 'Erbil', is_default: true });

  const theirs = `/api/user/addresses/${second.id}`;
  // The token is valid but the address is in another customer's list, so the answer is 404, the
  // same as for an id that doesn't exist.
  expect(await send('PUT', theirs, FORM, avin)).toMatchObject({ status: 404 });
  await send('PATCH', `${theirs}/default`, undefined, sara);
  expect(await list()).toEqual([
    [first.id, false],
    [second.id, true],
  ]);
  // The second address is the default at this point, so deleting it has to hand the default back
  // to the first.
  await send('DELETE', theirs, undefined, sara);
  expect(await list()).toEqual([[first.id, true]]);
});

// "+964" has three digits where at least six are needed. A wrong lon is reported under lat, since
// both share one error.
test.each([
  ['mobile', { mobile: '+964' }],
  ['city_id', { city_id: 41 }],
  ['lat', { lat: '' }],
  ['lat', { lon: 'east' }],
])('an address with a wrong %s is refused', async (field, wrong) => {
  const token = await signIn('+9647500000001');
  expect(await send('POST', '/api/user/addresses', { ...FORM, ...wrong }, token)).toMatchObject({
    status: 422,
    errors: { [field]: [expect.any(String)] },
  });
});
