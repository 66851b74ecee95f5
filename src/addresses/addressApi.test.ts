import { answerRequests } from '../../testing/answerRequests';
import { fetchAddresses, readSavedAddress } from './addressApi';

const home = { id: 7, label: 'Home' };

test.each([
  ['a list', [home], [home]],
  ['a list in data', { data: [home] }, [home]],
  ['a list deeper down', { data: { data: [home] } }, []],
])('reads the addresses from %s', async (_, data, addresses) => {
  answerRequests(() => ({ data }));
  expect(await fetchAddresses()).toEqual(addresses);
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
  ['nowhere', { message: 'Saved' }, undefined],
  ['nowhere, since it is no JSON', null, undefined],
])('finds the saved record in the reply: %s', (_, reply, record) =>
  expect(readSavedAddress(reply)).toBe(record),
);
