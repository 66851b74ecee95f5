/*
 * Runs the address form against faked server replies, a faked device position and a bare map
 * element. Answers are held back and released by hand through `tellPosition`, `arrive` or
 * `answerSearch`, so that each test decides what comes first: the customer's action or the answer.
 * The results are read from the recorded requests and from the `center` the map is given. `Host`
 * opens and closes the form as a screen would, while `Choice` does so inside another sheet.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { answerRequests } from '../../testing/answerRequests';
import { showScreen } from '../../testing/showScreen';
import { queryClient } from '@/core/api/queryClient';
import type { SavedAddress } from '@/core/records/savedAddress';
import { FullSheet } from '@/kit/FullSheet';
import { useKeptState } from '@/kit/keptState';
import type { Position } from '@/platform/position';

import { AddressFormModal } from './AddressFormModal';
import { readAddress } from './readAddress';

// The phone is what a new address starts with. It differs from the number in `record`, so a test
// can tell which of the two was sent.
jest.mock('@/core/session/AuthProvider', () => ({
  useAuth: () => ({ user: { id: 1, phone: '+9647500000001' } }),
}));
// A bare element keeps its props in reach: tests read `center` from it and call `onPick` as a
// touch on the map would.
jest.mock('@/platform/maps/MapView', () => ({ MapView: 'MapView' }));

/** Where the device is, once it knows. */
let tellPosition: (position: Position & { accuracy?: number }) => void;
// Each request for the position replaces `tellPosition`, so calling it answers the latest request.
// It has to be called after the form or the link has asked, and an earlier request can't be
// answered any more once a later one is made.
jest.mock('@/platform/location', () => ({
  offersLocation: true,
  askToLocate: async () => true,
  getCurrentPosition: () => new Promise((resolve) => (tellPosition = resolve)),
  describePosition: async () => undefined,
}));

/**
 * Two lines of the detailed address carry no label. The first test expects them back joined as the
 * landmark: "blue gate ring twice".
 */
const record = {
  id: 7,
  label: 'Home',
  detected_address: 'Gulan Street, Erbil',
  detailed_address: 'Street Name: Gulan\nStreet No: 12\nblue gate\nring twice\nType: Home',
  mobile: '+46701234567',
  province_id: 1,
  city_id: 11,
  lat: '36.2',
  lon: '44.1',
};
const saved = readAddress(record);

const onSuccess = jest.fn();

/**
 * The state has three meanings: undefined is closed, null is a new address, and a record is one to
 * change. That is why `visible` compares with undefined and not with null.
 */
function Host() {
  const [address, setAddress] = useState<SavedAddress | null>();
  return (
    <>
      <Text onPress={() => setAddress(null)}>New</Text>
      <Text onPress={() => setAddress(saved)}>Change</Text>
      <AddressFormModal
        visible={address !== undefined}
        address={address}
        onClose={() => setAddress(undefined)}
        onSuccess={onSuccess}
      />
    </>
  );
}

/** Doesn't wait for what the press begins. */
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getAllByText(name)[0]!));

// The position is first asked for by the new address, which is then closed. Its answer comes when
// the saved address is open, and must not move that one from 36.2, 44.1 to 33.3, 44.4.
test('an address stays where it is when an earlier answer arrives, and is sent once', async () => {
  const requests = answerRequests(({ method }) => ({ data: method === 'PUT' ? {} : [record] }));
  await showScreen('Addresses', () => <Host />);
  await press('New');
  await act(async () => fireEvent.press(screen.getByLabelText('Back')));
  await press('Change');
  await act(async () => tellPosition({ latitude: 33.3, longitude: 44.4 }));
  // Both presses happen inside one `act`, before the button can be drawn as busy. The second must
  // be held back by something other than its look.
  await act(async () => {
    const button = screen.getByText('Update');
    fireEvent.press(button);
    fireEvent.press(button);
  });

  // The list of addresses is requested too, so only the PUT requests are counted.
  const sent = requests.filter(({ method }) => method === 'PUT');
  expect(sent).toHaveLength(1);
  expect(sent[0]).toMatchObject({
    url: expect.stringMatching(/\/user\/addresses\/7$/),
    body: {
      label: 'Home',
      lat: '36.2',
      lon: '44.1',
      mobile: '+46701234567',
      detected_address: 'Gulan Street, Erbil',
      detailed_address:
        'Street Name: Gulan\nStreet No: 12\nLandmark: blue gate ring twice\nType: Home',
      province_id: 1,
      city_id: 11,
    },
  });
  expect(screen.queryByText('Update')).toBeNull();
});

test('who closes the form during a save has gone on to something else, and only hears of a failure', async () => {
  // Gets its real function when the PUT is made; until then, calling it does nothing.
  let arrive = () => {};
  answerRequests(({ method }) =>
    method === 'PUT'
      ? new Promise((resolve) => (arrive = () => resolve({ data: record })))
      : { data: [record] },
  );
  await showScreen('Addresses', () => <Host />);
  // The mock is shared by the whole file, and the save in the test above has already called it.
  onSuccess.mockClear();
  // The count runs on over both rounds: it is still 0 after the round that leaves during the save,
  // and 1 after the round that stays.
  for (const isLeft of [true, false]) {
    await press('Change');
    await press('Update');
    if (isLeft) await act(async () => fireEvent.press(screen.getByLabelText('Back')));
    await act(async () => arrive());
    expect(onSuccess).toHaveBeenCalledTimes(isLeft ? 0 : 1);
  }
});

test('a point chosen by hand outranks the position of the device', async () => {
  answerRequests(() => ({ data: [] }));
  await showScreen('Addresses', () => <Host />);
  await press('New');
  const picked = { latitude: 36.25, longitude: 44 };
  const map = () => screen.UNSAFE_getByType('MapView' as never).props;
  // The pick comes while the device is still being asked, so the answer that follows is a late one
  // and must be ignored.
  await act(async () => map().onPick(picked));
  await act(async () => tellPosition({ latitude: 33.3, longitude: 44.4 }));
  expect(map().center).toEqual(picked);

  // Pressing the link is a newer wish than the pick, so this time the device's answer does move
  // the pin.
  await press('My Location');
  await act(async () => tellPosition({ latitude: 33.3, longitude: 44.4 }));
  expect(map().center).toEqual({ latitude: 33.3, longitude: 44.4 });
});

/**
 * The longitude is the same for all cities, so the latitude alone decides which one is nearest.
 */
const city = (id: number, name: string, lat: number) => ({ id, name, lat, lon: 44 });
const PROVINCES = [
  { id: 1, name: 'Erbil', cities: [city(11, 'Hawler', 36.2), city(12, 'Soran', 36.6)] },
  { id: 2, name: 'Baghdad', cities: [city(21, 'Karrada', 33.3)] },
];

// At 36.3, Hawler (36.2) is 0.1 away and Soran (36.6) 0.3, yet the saved Soran, 12, stays. At
// 33.4, Karrada (33.3) is nearest and lies in another province, so the place becomes 2 and 21.
test.each([
  ['stays near the same city', 36.3, { province_id: 1, city_id: 12 }],
  ['is moved to another one', 33.4, { province_id: 2, city_id: 21 }],
])('a saved address keeps its city as long as its pin %s', async (_, latitude, place) => {
  // Its own city isn't the nearest one.
  const soran = { ...record, city_id: 12 };
  const requests = answerRequests(({ url }) => ({
    data: url.includes('province') ? PROVINCES : [soran],
  }));
  // The client outlives a test. Emptied, it has to fetch the provinces from the replies given here
  // instead of using what earlier tests left.
  queryClient.clear();
  await showScreen('Addresses', () => (
    <AddressFormModal visible address={readAddress(soran)} onClose={() => undefined} />
  ));
  const { onPick } = screen.UNSAFE_getByType('MapView' as never).props;
  await act(async () => onPick({ latitude, longitude: 44 }));
  await press('Update');
  expect(requests.find(({ method }) => method === 'PUT')?.body).toMatchObject(place);
});

// The pin leads the city first to Karrada (33.4), then to Hawler (36.3). Soran is then chosen by
// hand, and moving the pin back to 33.4 no longer changes it: 12 is sent, not 21.
test('a new address has the number of the customer, and the city around its point until they choose', async () => {
  const requests = answerRequests(({ url }) => ({
    data: url.includes('province') ? PROVINCES : [],
  }));
  queryClient.clear();
  await showScreen('Addresses', () => <Host />);
  await press('New');
  await act(async () => tellPosition({ latitude: 33.4, longitude: 44 }));
  screen.getByText('Karrada');
  const { onPick } = screen.UNSAFE_getByType('MapView' as never).props;
  await act(async () => onPick({ latitude: 36.3, longitude: 44 }));
  // The first press opens the choice on the city that is shown, the second takes another from it.
  await press('Hawler');
  await press('Soran');
  await act(async () => onPick({ latitude: 33.4, longitude: 44 }));

  fireEvent.changeText(screen.getByPlaceholderText('Street Name *'), 'Gulan');
  fireEvent.changeText(screen.getByPlaceholderText('Street No. *'), '12');
  await press('Save');
  expect(requests.find(({ method }) => method === 'POST')?.body).toMatchObject({
    mobile: '+9647500000001',
    province_id: 1,
    city_id: 12,
  });
});

test('whose position is known only roughly is asked to check the pin', async () => {
  answerRequests(() => ({ data: [] }));
  await showScreen('Addresses', () => <Host />);
  await press('New');
  const rough = { latitude: 36.2, longitude: 44 };
  // An accuracy of 200 counts as rough, and 199 further down doesn't: the two sides of the limit.
  // The map moves to a rough position all the same, but saving is refused until the customer
  // confirms it.
  await act(async () => tellPosition({ ...rough, accuracy: 200 }));
  expect(screen.UNSAFE_getByType('MapView' as never).props.center).toEqual(rough);
  screen.getByText(/only know roughly where you are/);
  await press('Save');
  const complaint = 'Please select your location on the map.';
  screen.getByText(complaint);

  // Picking the very same point is enough. What counts is that the customer chose it, not that it
  // moved, and both the hint and the complaint go.
  await act(async () => screen.UNSAFE_getByType('MapView' as never).props.onPick(rough));
  expect(screen.queryByText(/roughly/)).toBeNull();
  expect(screen.queryByText(complaint)).toBeNull();
  await press('My Location');
  await act(async () => tellPosition({ ...rough, accuracy: 199 }));
  expect(screen.queryByText(/roughly/)).toBeNull();
});

test('a place is asked for its name once the map rests', async () => {
  const requests = answerRequests(() => ({ data: { display_name: 'Gulan, Azadi, Erbil, Iraq' } }));
  await showScreen('Addresses', () => <Host />);
  await press('Change');
  // Three picks follow each other without a pause. Only the last, 36.23, may lead to a request for
  // a name.
  for (const latitude of [36.21, 36.22, 36.23]) {
    const { onPick } = screen.UNSAFE_getByType('MapView' as never).props;
    await act(async () => onPick({ latitude, longitude: 44 }));
  }
  // Waits for the name to appear; the requests are complete only then.
  await screen.findByText('Gulan, Azadi, Erbil, Iraq');
  const asked = requests.filter(({ url }) => url.includes('/reverse'));
  // Cuts the latitude out of each address, so the comparison shows which picks were asked for and
  // in what order.
  expect(asked.map(({ url }) => /36\.\d+/.exec(url)?.[0])).toEqual(['36.23']);
});

test('a search that answers late leaves the map where the device is', async () => {
  let answerSearch!: (answer: { data: unknown }) => void;
  answerRequests(({ url }) =>
    url.includes('/search') ? new Promise((resolve) => (answerSearch = resolve)) : { data: [] },
  );
  await showScreen('Addresses', () => <Host />);
  await press('New');
  await act(async () => tellPosition({ latitude: 36.1, longitude: 44 }));
  const search = screen.getByPlaceholderText('Search street or post code');
  fireEvent.changeText(search, 'Ankawa');
  await act(async () => void fireEvent(search, 'submitEditing'));
  // Asked for after the search was sent, the device's position is the newer wish. The search
  // result of 36.3 comes last and must not replace 36.2.
  await press('My Location');
  const here = { latitude: 36.2, longitude: 44 };
  await act(async () => tellPosition(here));
  await act(async () => answerSearch({ data: [{ lat: '36.3', lon: '44.1' }] }));
  expect(screen.UNSAFE_getByType('MapView' as never).props.center).toEqual(here);
});

test('what was filled in is there after a look at another screen', async () => {
  answerRequests(() => ({ data: [] }));
  let navigation!: NavigationProp<ReactNavigation.RootParamList>;
  await showScreen('Addresses', () => {
    // Taken out during the render, since the hook works only inside a component; the test
    // navigates with it from outside.
    navigation = useNavigation();
    return <Host />;
  });
  await press('New');
  const picked = { latitude: 36.25, longitude: 44 };
  await act(async () => screen.UNSAFE_getByType('MapView' as never).props.onPick(picked));
  fireEvent.changeText(screen.getByPlaceholderText('Floor'), '3');
  await act(async () => navigation.navigate('MyOrders'));
  // Proves that the form really left the screen, without which the checks after coming back would
  // show nothing.
  expect(screen.queryByPlaceholderText('Floor')).toBeNull();
  await act(async () => navigation.goBack());
  expect(screen.getByPlaceholderText('Floor').props.value).toBe('3');
  expect(screen.UNSAFE_getByType('MapView' as never).props.center).toEqual(picked);
});

// The save is still on its way when the form is covered and shown again. The second press on the
// button must not send another PUT, and the answer that arrives during the second absence must
// still close the form.
test('an address that is on its way when another screen covers its form is sent once', async () => {
  let arrive = () => {};
  const requests = answerRequests(({ method }) =>
    method === 'PUT'
      ? new Promise((resolve) => (arrive = () => resolve({ data: {} })))
      : { data: [record] },
  );
  let navigation!: NavigationProp<ReactNavigation.RootParamList>;
  await showScreen('Main', () => {
    navigation = useNavigation();
    return (
      <FullSheet open onClose={() => undefined} label="Cart">
        <Choice />
      </FullSheet>
    );
  });
  const look = () => act(async () => navigation.navigate('MyOrders'));
  const comeBack = () => act(async () => navigation.goBack());
  // A sheet above another one comes a moment after it.
  fireEvent.press(await screen.findByText('Update'));
  await look();
  await comeBack();
  fireEvent.press(await screen.findByRole('button', { name: 'Update' }));
  expect(requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);
  await look();
  // The answer comes while the form is covered, so the closing has to work without the form being
  // on the screen.
  await act(async () => arrive());
  await comeBack();
  await screen.findByText('Closed');
});

/**
 * The state is a kept one, so closing the form while another screen covers it is still known on
 * return, when "Closed" takes its place.
 */
function Choice() {
  const [isOpen, setOpen] = useKeptState('is open', true);
  if (!isOpen) return <Text>Closed</Text>;
  return <AddressFormModal visible address={saved} onClose={() => setOpen(false)} />;
}
