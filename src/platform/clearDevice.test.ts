/*
 * Fills the storage before each test with entries of two people, of the phone and of a session,
 * clears it in one of two ways, and compares all that is left. The files are mocked, so only the
 * rule that decides which of them stay is tested.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { forgetPerson, forgetSession } from './clearDevice';
import { keyValueStore } from './keyValueStore';
import { dropFilesBut } from './pickedFiles';

jest.mock('./pickedFiles', () => ({ dropFilesBut: jest.fn() }));

const PHONES = { locale: 'ku' };
const BERIVANS = { '@menu_order_attempt:2': '[]' };
const draftsOf = (...people: number[]) =>
  JSON.stringify(Object.fromEntries(people.map((id) => [`${id}/new/docs`, `passport-${id}.jpg`])));

beforeEach(async () => {
  await AsyncStorage.clear();
  const entries = {
    ...PHONES,
    ...BERIVANS,
    '@menu_order_attempt:1': '[{"order":"To the blue gate"}]',
    '@cart_items': '{"items":[]}',
    'checkout:selectedAddress': '{}',
    drafts: draftsOf(1, 2),
    'an entry of an earlier version': 'Sara',
  };
  await AsyncStorage.multiSet(Object.entries(entries));
});

const readAll = async () =>
  Object.fromEntries(await AsyncStorage.multiGet(await keyValueStore.names()));

test('an account that is deleted leaves nothing behind, and others keep theirs', async () => {
  await forgetPerson('1');
  expect(await readAll()).toEqual({ ...PHONES, ...BERIVANS, drafts: draftsOf(2) });
  // The rule looks for a file's name in the entries that are left. Only person 2's draft still
  // names one, passport-2.jpg.
  const isNeeded = jest.mocked(dropFilesBut).mock.lastCall![0];
  expect(['passport-1.jpg', 'passport-2.jpg'].filter(isNeeded)).toEqual(['passport-2.jpg']);
});

test('a session leaves what waits for its owner, and for the next person', async () => {
  const before = await readAll();
  await forgetSession();
  // `toEqual` takes an undefined property for a missing one: this entry has to be gone.
  expect(await readAll()).toEqual({ ...before, 'checkout:selectedAddress': undefined });
});
