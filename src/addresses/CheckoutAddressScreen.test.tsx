/*
 * Drives the checkout address screen by its texts and placeholders, with session, map, location
 * and server answers replaced. The reply to a save is held back by keeping its resolver in
 * `arrive`, so a test can cover the screen or open it anew while the save is running. Results are
 * read from the screen shown afterwards and from the stored selection.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { answerRequests } from '../../testing/answerRequests';
import { showScreen } from '../../testing/showScreen';
import { queryClient } from '@/core/api/queryClient';
import { keyValueStore } from '@/platform/keyValueStore';

import CheckoutAddressScreen from './CheckoutAddressScreen';
import { readAddress } from './readAddress';
import { forgetSelectedAddress, readSelectedAddress } from './selectedAddress';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 1 } }) }));
jest.mock('@/platform/maps/MapView', () => ({ MapView: 'MapView' }));
jest.mock('@/platform/location', () => ({
  offersLocation: true,
  askToLocate: async () => true,
  // The form locates the device when it opens, so a point is chosen without touching the map; its
  // latitude returns in the payload as the text "36.2".
  getCurrentPosition: async () => ({ latitude: 36.2, longitude: 44 }),
  // Without a description the first line of the address has to come from the chosen city and
  // province.
  describePosition: async () => undefined,
}));

const home = { id: 1, label: 'Home', is_default: true };
const garden = { id: 2, label: 'Garden' };
const provinces = [{ id: 1, name: 'Erbil', cities: [{ id: 11, name: 'Soran' }] }];

const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
const type = (placeholder: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByPlaceholderText(placeholder), text));

/**
 * Enters all that submit asks for except the point, which the mocked location supplies. The
 * province is pressed before the city nested in it.
 */
async function fillForm() {
  await type('0770 123 4567', '0750 123 4567');
  await press('Erbil');
  await press('Soran');
  await type('Building, floor, apartment, nearby landmark', 'Blue gate\nring twice');
}

// A selection stored by one test would otherwise still be there in the next.
beforeEach(() => forgetSelectedAddress());

test.each(['a device', 'a full device'])('the chosen address waits on %s', async (device) => {
  const setting = jest.spyOn(keyValueStore, 'set');
  // Makes a single write fail; the choice must be readable afterwards all the same.
  if (device === 'a full device') setting.mockRejectedValueOnce(new Error('full'));
  answerRequests(() => ({ data: [home, garden] }));
  await showScreen('CheckoutAddress', () => <CheckoutAddressScreen />);
  await press('Garden');
  expect(screen.getByText(/^At Main/)).toBeTruthy();
  expect(await readSelectedAddress()).toEqual(readAddress(garden));
  await forgetSelectedAddress();
  expect(await readSelectedAddress()).toBeNull();
});

test('a list that fails to load is no empty one', async () => {
  answerRequests(() => ({ status: 500 }));
  await showScreen('CheckoutAddress', () => <CheckoutAddressScreen />);
  expect(screen.getByText('Could not load addresses')).toBeTruthy();
  // Takes the place of the failing answer, so the retry gets a list.
  answerRequests(() => ({ data: [home] }));
  await press('Retry');
  expect(screen.getByText('Home')).toBeTruthy();
});

test.each([
  ['', false],
  [', also behind another screen', true],
])(
  'a first address is handed over, although the reply to its save says nothing%s',
  async (_where, isCovered) => {
    let saved: object[] = [];
    let arrive = () => {};
    const requests = answerRequests(({ method, url }) => {
      if (method !== 'POST') return { data: url.includes('province') ? provinces : saved };
      // The server has the address from here on, while the reply comes later and carries only an
      // empty text. It is the garden, not the "Home" that was typed, so finding the garden at the
      // end proves that the address handed over was read from the server's list.
      saved = [garden];
      return new Promise((resolve) => (arrive = () => resolve({ data: '' })));
    });
    let navigation!: NavigationProp<ReactNavigation.RootParamList>;
    await showScreen('CheckoutAddress', () => {
      navigation = useNavigation();
      return <CheckoutAddressScreen />;
    });
    await fillForm();
    await press('Save Address');
    // As a tapped message does.
    if (isCovered) await act(async () => navigation.navigate('MyOrders'));
    await act(async () => arrive());
    // The handover waits for focus, so the covered screen has to come to the front before the
    // checks.
    if (isCovered) await act(async () => navigation.goBack());

    expect(requests.find(({ method }) => method === 'POST')!.body).toMatchObject({
      label: 'Home',
      address: 'Soran, Erbil\nBlue gate\nring twice',
      mobile: '+9647501234567',
      city_id: 11,
      lat: '36.2',
    });
    expect(screen.getByText(/^At Main/)).toBeTruthy();
    expect(await readSelectedAddress()).toMatchObject(garden);
  },
);

test('who leaves during the save of a first address, and returns, finds it in the list', async () => {
  let saved: object[] = [];
  let arrive = () => {};
  answerRequests(({ method, url }) => {
    if (method !== 'POST') return { data: url.includes('province') ? provinces : saved };
    return new Promise((resolve) => {
      // Here the list gains the address only together with the reply, so a screen opened during
      // the save still finds it empty.
      arrive = () => {
        saved = [garden];
        resolve({ data: garden });
      };
    });
  });
  let reopen = () => {};
  function Host() {
    const [visit, setVisit] = useState(0);
    // A new key makes React drop the old screen and mount a fresh one, as leaving and returning
    // would.
    reopen = () => setVisit(visit + 1);
    return <CheckoutAddressScreen key={visit} />;
  }
  queryClient.clear();
  await showScreen('CheckoutAddress', () => <Host />);
  await fillForm();
  await press('Save Address');
  await act(async () => reopen());
  // The form belongs to the second visit, yet it is locked by the save that the first one started.
  expect(screen.getByPlaceholderText('0770 123 4567')).toBeDisabled();
  await act(async () => arrive());
  // Nothing is handed over by itself after the return: the form has given way to the list, and the
  // address is chosen there by hand.
  await press('Garden');
  expect(await readSelectedAddress()).toMatchObject(garden);
});
