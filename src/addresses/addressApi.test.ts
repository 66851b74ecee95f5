import { answerRequests, refuseConnection } from '../../testing/answerRequests';
import { Sender } from '@/core/api/sender';

import { readAddress } from './readAddress';
import { fetchAddresses, readSavedAddress, saveAddress } from './addressApi';

const home = { id: 7, label: 'Home' };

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

test.each([
  ['a refusal', { status: 401, data: { message: 'Please sign in.' } }],
  ['a failure with a list in it', { status: 500, data: [] }],
  ['a page', { data: '<html>', type: 'text/html' }],
])('takes %s for no answer, not for no addresses', async (_, reply) => {
  answerRequests(() => reply);
  await expect(fetchAddresses()).rejects.toThrow();
});

test.each([
  ['itself', home, home],
  ['data', { status: 'ok', data: home }, home],
  ['address', { id: null, address: home }, home],
])('finds the saved record in the reply: %s', (_, reply, record) =>
  expect(readSavedAddress(reply)).toMatchObject(record),
);

test.each([{ message: 'Saved' }, null])('finds no saved record in %j', (reply) =>
  expect(readSavedAddress(reply)).toBeUndefined(),
);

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
const stored = { ...payload, id: 8, lat: '36.1900000', lon: 44.01 };

test('a new address whose answer is lost is looked up in the list before it counts as failed', async () => {
  let list: object[] = [];
  answerRequests(({ method }) => (method === 'GET' ? { data: list } : refuseConnection()));
  await expect(saveAddress(new Sender(), payload)).rejects.toThrow();
  list = [{ ...stored, mobile: '+9647500000000' }, stored];
  expect(await saveAddress(new Sender(), payload)).toEqual(readAddress(stored));
});

test('a log-in page in the place of the server saves nothing', async () => {
  answerRequests(({ method }) => ({ data: method === 'GET' ? [] : '<html>', type: 'text/html' }));
  await expect(saveAddress(new Sender(), payload)).rejects.toThrow();
});
