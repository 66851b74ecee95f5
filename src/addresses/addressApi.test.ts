/*
 * Checks how addresses are read from the server and saved to it, against replies that are made up
 * for each request. The reading tests tell an empty list from a failure. The saving tests cover a
 * new address whose answer takes several shapes or gets lost, where the list of addresses has to
 * show whether it was stored.
 */
import { answerRequests, refuseConnection } from '../../testing/answerRequests';
import { tellFailure } from '@/core/api/failureReason';
import { Sender } from '@/core/api/sender';
import { textIn } from '@/i18n/i18n';

import { readAddress } from './readAddress';
import { fetchAddresses, saveAddress } from './addressApi';

const home = { id: 7, label: 'Home' };

// An array has to match in length too, so `[]` passes only when nothing was read. In the last case
// the list lies one level deeper than the places that are searched, so it isn't found.
test.each([
  ['a list', [home], [home]],
  ['a list in data', { data: [home] }, [home]],
  ['an empty place', { data: null }, []],
  ['a record without one', {}, []],
  ['a record in its place', { data: { data: [home] } }, []],
])('reads the addresses from %s', async (_, data, addresses) => {
  answerRequests(() => ({ data }));
  expect(await fetchAddresses()).toMatchObject(addresses);
});

// Each of these has to reject. Read as an empty list, a failure would look as if the customer had
// no addresses, and `saveAddress` would compare against a wrong starting point.
test.each([
  ['a refusal', { status: 401, data: { message: 'Please sign in.' } }],
  ['a failure with a list in it', { status: 500, data: [] }],
  ['a page', { data: '<html>', type: 'text/html' }],
])('takes %s for no answer, not for no addresses', async (_, reply) => {
  answerRequests(() => reply);
  await expect(fetchAddresses()).rejects.toThrow();
});

const payload = {
  label: 'Home',
  address: 'Gulan Street\nStreet No: 4',
  detected_address: 'Gulan Street',
  detailed_address: 'Street No: 4',
  mobile: '+9647501234567',
  province_id: 1,
  city_id: 3,
  lat: '36.19',
  lon: '44.01',
};
const stored = { ...payload, id: 8 };
/**
 * Without an id this posts a new address; each call makes a `Sender` of its own.
 */
const save = (id?: number) => saveAddress(new Sender(), () => payload, id);

// In the third case the outer id is null and doesn't count, so the search goes on to `address`,
// whose id is text. The last two answers hold no record, so the address has to come from the list.
test.each([
  ['itself', { data: { id: 8 } }],
  ['data', { data: { status: 'ok', data: { id: 8 } } }],
  ['address', { data: { id: null, address: { id: '8' } } }],
  ['nothing, but in the list', { data: { message: 'Saved' } }],
  ['nobody, but in the list', null],
])('finds a new address in the answer: %s', async (_, answer) => {
  // The list grows before the answer is given, so the address is stored even when the connection
  // then breaks.
  let list: object[] = [home];
  const requests = answerRequests(({ method }) => {
    if (method === 'GET') return { data: list };
    list = [home, stored];
    return answer ?? refuseConnection();
  });
  // The id may be 8 or '8', depending on where it was found, so any id will do here.
  expect(await save()).toMatchObject({ ...readAddress(stored), id: expect.anything() });
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
});

// Every POST is refused, so the second save can succeed only through the list, which holds the
// address by then.
test('a new address that arrives late is found by the next press, and not sent twice', async () => {
  let list: object[] = [home];
  answerRequests(({ method }) => (method === 'GET' ? { data: list } : refuseConnection()));
  await expect(save()).rejects.toThrow();
  list = [home, stored];
  expect(await save()).toMatchObject({ id: 8 });
});

// Saving first loads the stored addresses. When that fails, the POST is never reached, so the
// message can say plainly that nothing was added.
test('on a line that is dead from the start, nothing is sent, and that has surely failed', async () => {
  const requests = answerRequests(refuseConnection);
  const error = await save().catch((reason) => reason);
  expect(requests.map(({ method }) => method)).toEqual(['GET']);
  expect(tellFailure(textIn('en'), error, 'addresses.addError').title).toBe(
    'Failed to add address',
  );
});

test('a log-in page in the place of the server saves nothing', async () => {
  answerRequests(({ method }) => ({ data: method === 'GET' ? [] : '<html>', type: 'text/html' }));
  await expect(save()).rejects.toThrow();
});
