/*
 * Runs the driver dashboard against a faked server, phone and clock. A test puts answers into
 * server under the end of a path, shows the screen and moves the clock with pass, so that timers
 * fire and answers arrive; requests then tells what was sent. What the phone permits and whether
 * it tracks live in mockPhone, and its position comes from mockPlace. Answers are looked up at the
 * moment of the request, so changing server in the middle of a test is how the world changes under
 * an open screen.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { removeSession } from '@/core/session/sessionToken';
import { showDialog } from '@/platform/dialogs';

import { answerRequests } from '../../testing/answerRequests';
import { showScreen } from '../../testing/showScreen';

import { Dashboard } from './Dashboard';
import { receiveLocations } from './location/locationUpload';
import { usePositionsCame } from './location/positionsCame';

/**
 * Jest lifts the jest.mock calls above the imports and lets their factories name outer variables
 * that begin with "mock". The factories use these constants inside functions, because they have no
 * value yet when the imports make the factories run.
 */
const mockToast = jest.fn();
const mockVibrate = jest.fn();
const mockPlace = jest.fn();
/** The user can switch the phone's location off for all apps, or refuse it to this one. */
const mockPhone = {
  locates: true,
  tracks: false,
  given: { granted: true, canAskAgain: true } as object,
  always: true,
};
jest.mock('@/core/session/AuthProvider', () => ({
  useAuth: () => ({ user: { id: 5 }, loading: false }),
}));
jest.mock('@/account/points/ZezPointsProvider', () => ({
  useZezPoints: () => ({ refreshZezPoints: jest.fn() }),
}));
jest.mock('@/platform/toast', () => ({ showToast: (toast: object) => mockToast(toast) }));
jest.mock('@/platform/dialogs', () => ({ showDialog: jest.fn() }));
jest.mock('@/platform/vibration', () => ({ vibrate: (ms: number) => mockVibrate(ms) }));
jest.mock('expo-location', () => ({
  Accuracy: {},
  ActivityType: {},
  getForegroundPermissionsAsync: async () => mockPhone.given,
  // given may itself be a promise, which keeps the phone's question open until the test settles
  // it.
  requestForegroundPermissionsAsync: async () => mockPhone.given,
  getBackgroundPermissionsAsync: async () => ({ granted: mockPhone.always, canAskAgain: false }),
  getCurrentPositionAsync: () => mockPlace(),
  // Watching fails throughout, so a position can come only from mockPlace or from a direct call of
  // receiveLocations.
  watchPositionAsync: () => Promise.reject(new Error('Location is switched off')),
  hasServicesEnabledAsync: async () => mockPhone.locates,
  hasStartedLocationUpdatesAsync: async () => mockPhone.tracks,
  startLocationUpdatesAsync: async () => void (mockPhone.tracks = true),
  stopLocationUpdatesAsync: async () => void (mockPhone.tracks = false),
}));

/** What the server has under the last words of a path, or will have; else there is an empty list. */
const server: Record<string, unknown> = {};
let requests: ReturnType<typeof answerRequests>;

beforeEach(async () => {
  jest.useFakeTimers();
  // Forgets the calls but not what mockPlace was told to give, so a test that depends on a
  // position has to set it itself.
  jest.clearAllMocks();
  for (const path of Object.keys(server)) delete server[path];
  const given = { granted: true, canAskAgain: true };
  Object.assign(mockPhone, { locates: true, tracks: false, given, always: true });
  // This state is kept outside the screen, so a position that came in one test would still count
  // in the next.
  usePositionsCame.setState(false, true);
  server['shift/current'] = { on_shift: false };
  requests = answerRequests(async ({ method, url }) => {
    const path = url.split('/driver/')[1]!;
    // Asks whether the path is listed, not whether it has a value, so that null can be an answer
    // too. A promise is awaited, which lets a test hold an answer back and release it later.
    return { data: path in server ? await server[path] : method === 'POST' ? '' : [] };
  });
});
afterEach(() => jest.useRealTimers());

/**
 * Promises settle between the timers, so pass(0) is enough for answers that are ready, without
 * reaching the next timed request.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('what is offered at first is no news; later offers are one, however many come', async () => {
  server['orders/available'] = [{ id: 1 }];
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  // Time for the first lists to arrive. Order 1 is in them and must not count as new.
  await pass(5000);
  expect(mockVibrate).not.toHaveBeenCalled();
  server['order-groups/available'] = [{ id: 1 }, { id: 2 }];
  await pass(15000);
  // Compares the whole list of calls: one vibration of 500 ms for two new groups, and no second
  // one when the same groups are listed again.
  expect(mockVibrate.mock.calls).toEqual([[500]]);
  expect(mockToast).toHaveBeenCalledTimes(1);
});

test('whom a message for another person leads here finds their own in the inbox', async () => {
  // Takes the place of the answers from beforeEach. Here each path is refused, so it is the person
  // who has no business on this screen.
  answerRequests(() => ({ status: 403, data: { message: 'This is for drivers only.' } }));
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  await pass(100);
  expect(screen.getByText(/^At Notifications/)).toBeVisible();
});

test('a driver who is refused a shift stays, and is asked about again', async () => {
  // Only the shift is refused, with the same status 403 as above. With an approved profile that
  // must not lead the driver away from the dashboard.
  answerRequests(({ url }) =>
    url.endsWith('/shift/current')
      ? { status: 403, data: { message: 'Not today.' } }
      : { data: url.endsWith('/profile') ? { id: 5, status: 'approved' } : [] },
  );
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  await pass(100);
  expect(screen.getByText('No delivery orders right now.')).toBeVisible();
});

test('a tab that never loaded shows no tasks of another one, and can be tried again', async () => {
  server['orders/available'] = [{ id: 1 }];
  // A page instead of a list arrives as a successful answer, yet it has to count as a failed load
  // and not as an empty history.
  server['orders/history'] = '<!doctype html>';
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  expect(screen.getByText('#1')).toBeVisible();
  fireEvent.press(screen.getByText('Delivery History'));
  await pass(0);
  expect(screen.getByText('Could not load delivery orders.')).toBeVisible();
  // Order 1 belongs to the tab shown before. Left standing here, it would pass for a past
  // delivery.
  expect(screen.queryByText('#1')).toBeNull();
  server['orders/history'] = [{ id: 2, delivery_status: 'driver_heading_to_customer' }];
  fireEvent.press(screen.getByText('Retry'));
  await pass(0);
  expect(screen.getByText('#2')).toBeVisible();
  // The past has no next step, whatever it says.
  expect(screen.queryByText('Not delivered')).toBeNull();
});

test('a stalled line is asked once, and what it says in the end brings back no finished step', async () => {
  server['orders/active'] = [{ id: 1, delivery_status: 'driver_heading_to_customer' }];
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  fireEvent.press(screen.getByText('Active Delivery'));
  await pass(0);
  // Keeps the list in which order 1 is still on its way, to be delivered later as an outdated
  // answer.
  const before = server['orders/active'];
  let arrive = () => {};
  server['orders/active'] = new Promise((resolve) => (arrive = () => resolve(before)));
  // Emptied in place, so that requests still names the array that answerRequests gave out.
  requests.length = 0;
  await pass(20000);
  // The first request hangs for the whole 20 seconds, and no further one may pile up behind it.
  expect(requests.filter(({ url }) => url.endsWith('orders/active'))).toHaveLength(1);

  // From here on the server knows that the order is done. The answer released after the press was
  // asked for before it, so it must be dropped, or order 1 would come back.
  server['orders/active'] = [];
  fireEvent.press(screen.getByText('Delivered'));
  await pass(0);
  arrive();
  await pass(0);
  expect(screen.queryByText('#1')).toBeNull();
});

test('after a step without an answer the lists say at once how things stand', async () => {
  server['orders/available'] = [{ id: 1 }];
  // An answer that can't be read leaves open whether the order was accepted.
  server['orders/1/accept'] = '<!doctype html>';
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  server['orders/available'] = [];
  fireEvent.press(screen.getByText('Accept Delivery'));
  // No time passes on the clock, so the fresh list has to come from the step itself and not from
  // the next timed request.
  await pass(0);
  expect(screen.queryByText('#1')).toBeNull();
});

// An amount of 0 is a known sum and is written as one; a missing or null amount falls back to the
// word for the status. The first case differs from the 15,000 that were due, so the sum due can't
// pass for the sum collected.
test.each([
  [{ status: 'collected', amount_collected: 14000 }, 'Amount collected', '14,000 IQD'],
  [{ status: 'collected', amount_collected: 0 }, 'Amount collected', '0 IQD'],
  [{ status: 'collected' }, 'Cash collection', 'Collected'],
  [{ status: 'pending', amount_collected: null }, 'Cash collection', 'Pending'],
])('the past tells of %j what is known of the money', async (cod, label, said) => {
  server['order-groups/history'] = [
    { id: 1, delivery_status: 'delivered', amount_due: 15000, cod },
  ];
  server['orders/history'] = [{ id: 2, delivery_status: 'delivered', total: 15000 }];
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  fireEvent.press(screen.getByText('Delivery History'));
  await pass(0);
  const group = within(screen.getByLabelText('#1'));
  expect(group.getByText(label)).toBeVisible();
  expect(group.getByText(said)).toBeVisible();
  // Of this one nobody has said what there was at the door.
  expect(within(screen.getByLabelText('#2')).getByText('Cash on delivery')).toBeVisible();
});

test('an amount that was typed is still there after a look at another screen', async () => {
  const pickups = [{ id: 1, status: 'delivery_picked' }];
  server['order-groups/active'] = [{ id: 1, amount_due: 15000, pickups }];
  const open = async () => {
    await showScreen('DeliveryDashboard', () => <Dashboard />);
    fireEvent.press(screen.getByText('Active Delivery'));
    await pass(0);
    return screen.getByLabelText('Amount collected');
  };
  // Not the 15,000 due, so that the value found later can only be the typed one.
  fireEvent.changeText(await open(), '12000');
  // Unmounting throws away the state of the components, so the amount must have been kept outside
  // them.
  screen.unmount();
  expect(await open()).toHaveProp('value', '12000');
});

test('a report that arrives late leaves the question about the next order open', async () => {
  const delivery_status = 'driver_heading_to_customer';
  server['orders/active'] = [
    { id: 1, delivery_status },
    { id: 2, delivery_status },
  ];
  let arrive = (_: unknown) => {};
  // The report about order 1 hangs until arrive is called, after its question was cancelled and
  // the one about order 2 opened. If its success closed whatever question is open, the wrong one
  // would vanish.
  server['orders/1/not-delivered'] = new Promise((resolve) => (arrive = resolve));
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  fireEvent.press(screen.getByText('Active Delivery'));
  await pass(0);
  const ask = (code: string) =>
    fireEvent.press(within(screen.getByLabelText(code)).getByText('Not delivered'));
  ask('#1');
  fireEvent.press(screen.getByText('Customer did not answer'));
  await pass(0);
  fireEvent.press(screen.getByText('Cancel'));
  await pass(1000);
  ask('#2');
  arrive('');
  await pass(1000);
  expect(screen.getByText('Why was it not delivered?')).toBeVisible();
});

test('an order that dispatch took away and gave back is asked about only when it is pressed', async () => {
  const active = [{ id: 1, delivery_status: 'driver_heading_to_customer' }];
  server['orders/active'] = active;
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  fireEvent.press(screen.getByText('Active Delivery'));
  await pass(0);
  fireEvent.press(screen.getByText('Not delivered'));
  const question = 'Why was it not delivered?';
  expect(screen.getByText(question)).toBeVisible();
  // First the order is gone, then it is back, with 6 seconds each time for the lists to be asked
  // again. A question remembered by the order's id alone would pass the first round and open by
  // itself in the second.
  for (const list of [[], active]) {
    server['orders/active'] = list;
    await pass(6000);
    expect(screen.queryByText(question)).toBeNull();
  }
});

test('who goes on tapping where "Not delivered" stood gives no reason for it', async () => {
  server['orders/active'] = [{ id: 1, delivery_status: 'driver_heading_to_customer' }];
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  fireEvent.press(screen.getByText('Active Delivery'));
  await pass(1000);
  const tap = async (name: string, timestamp: number) => {
    // The place on the screen is the same for each tap, as with a finger that goes on tapping. The
    // time is given by the event and is apart from the fake clock, which pass moves.
    const nativeEvent = { pageX: 50, pageY: 600, timestamp };
    fireEvent.press(screen.getByText(name), { nativeEvent });
    await pass(1000);
  };
  const reported = () => requests.filter(({ url }) => url.endsWith('not-delivered')).length;
  await tap('Not delivered', 5000);
  // Comes 1050 ms after the tap that opened the question, too soon to be an answer to it. The same
  // tap at 8000, 1950 ms after this one, counts.
  await tap('Customer refused the order', 6050);
  expect(reported()).toBe(0);
  await tap('Customer refused the order', 8000);
  expect(reported()).toBe(1);
});

test('what has to be collected is written as money is, or left open', async () => {
  const dollars = {
    currency: 'USD',
    customer_name: 'Lana',
    address: 'Ankawa',
    business: { name: 'Kani', address: 'Shorsh' },
  };
  // 35.577 is rounded to cents. "soon" is no number and must show as open, not as zero or as a
  // broken sum.
  server['orders/available'] = [
    { ...dollars, id: 1, total: 35.577 },
    { ...dollars, id: 2, total: 'soon' },
  ];
  server['order-groups/available'] = [{ id: 3, amount_due: 'soon', cod: { status: 'pending' } }];
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  const due = (code: string) => within(screen.getByLabelText(code));
  expect(due('#1').getByText('$35.58')).toBeVisible();
  expect(due('#2').getByText('-')).toBeVisible();
  expect(due('#3').getByText('-')).toBeVisible();
});

test('a position that never comes holds up no shift', async () => {
  // A promise that doesn't settle, unlike a refusal, gives no sign that waiting is useless; only a
  // time limit can end it.
  mockPlace.mockReturnValue(new Promise(() => undefined));
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  fireEvent.press(screen.getByText('Start'));
  await pass(9000);
  const begun = () => requests.filter(({ url }) => url.endsWith('shift/start'));
  // After 9 seconds the start still waits for a position; by 11 it has gone out with an empty
  // body, so the limit lies between the two.
  expect(begun()).toEqual([]);
  server['shift/current'] = { on_shift: true, shift: { started_at: new Date().toISOString() } };
  await pass(2000);
  expect(begun()).toMatchObject([{ body: {} }]);
  expect(screen.getByText('On shift')).toBeVisible();
});

test.each([
  ['Start', true],
  ['End', false],
])('who presses %s and leaves the screen is followed: %s', async (button, isFollowed) => {
  mockPlace.mockRejectedValue(new Error('No place'));
  // The button offered depends on the shift: Start needs one that is off, End one that is on.
  server['shift/current'] = { on_shift: !isFollowed };
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  await pass(0);
  fireEvent.press(screen.getByText(button));
  // Leaves before anything could be answered, so the rest of the start or end has to run without
  // the screen.
  screen.unmount();
  await pass(0);
  expect(mockPhone.tracks).toBe(isFollowed);
});

test('who is signed out while the phone asks for their place is not followed', async () => {
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  let answer = () => {};
  const given = mockPhone.given;
  // The phone's question stays open until answer is called, which gives time to end the session in
  // between.
  mockPhone.given = new Promise((resolve) => (answer = () => resolve(given)));
  fireEvent.press(screen.getByText('Start'));
  await pass(1000);
  await removeSession();
  // Later questions are answered at once again; the one already asked still waits for answer.
  mockPhone.given = given;
  answer();
  await pass(1000);
  expect(mockPhone.tracks).toBe(false);
});

test('a shift is neither on nor over before the server tells, and on until it says otherwise', async () => {
  // Says nothing about a shift, so neither "On shift" nor "Off shift" may be shown.
  server['shift/current'] = null;
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  await pass(2000);
  expect(screen.queryByText(/^(On|Off) shift$/)).toBeNull();
  server['shift/current'] = { on_shift: true };
  await pass(5000);
  expect(screen.getByText('On shift')).toBeVisible();
  // None of these tells of a shift, so the last known state stands. That 35 seconds are enough to
  // hear a new answer is shown by the end of the test, where the same wait brings "Off shift".
  for (const answer of [null, { data: null }, []]) {
    server['shift/current'] = answer;
    await pass(35000);
    expect(screen.getByText('On shift')).toBeVisible();
  }
  server['shift/current'] = { on_shift: false };
  await pass(35000);
  expect(screen.getByText('Off shift')).toBeVisible();
});

test('a driver who switches the location on during the shift is followed from then on', async () => {
  server['shift/current'] = { on_shift: true };
  mockPhone.locates = false;
  mockPlace.mockRejectedValue(new Error('Location is switched off'));
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  await pass(10000);
  expect(mockPhone.tracks).toBe(false);
  expect(screen.getByText('Location is off')).toBeVisible();

  // Nobody presses anything from here on: the screen has to notice by itself that the location is
  // back.
  mockPhone.locates = true;
  mockPlace.mockResolvedValue({ coords: { latitude: 36.19, longitude: 44.01 }, timestamp: 1e12 });
  const told = () => requests.filter(({ url }) => url.endsWith('/driver/location')).length;
  // The screen reports a position first; the phone's own tracking is checked only after a longer
  // wait.
  await pass(6000);
  expect(told()).toBeGreaterThan(0);
  await pass(30000);
  expect(mockPhone.tracks).toBe(true);
  expect(screen.getByText(/live even when closed$/)).toBeVisible();
  const before = told();
  // Once the phone tracks by itself, the screen must stop reporting, or positions would be sent
  // twice. The faked tracking sends nothing, so the count stands still.
  await pass(10000);
  expect(told()).toBe(before);
});

test('a driver whose phone never says where it is reads after a minute that nobody sees them', async () => {
  mockPlace.mockRejectedValue(new Error('No location service'));
  server['shift/current'] = { on_shift: true };
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  await pass(50000);
  expect(mockPhone.tracks).toBe(true);
  // Tracking has started but no position has come. Before the minute is over the screen claims
  // neither that the driver is seen nor that nobody sees them.
  expect(screen.queryByText(/live even when closed|Nobody/)).toBeNull();
  await pass(15000);
  expect(screen.getByText(/^Nobody sees you/)).toBeVisible();

  const place = { latitude: 36.19, longitude: 44.01, accuracy: 5, speed: 0, heading: 0 };
  // Hands over a position directly, as the faked tracking gives none. It has to take the warning
  // back at once.
  await act(() => receiveLocations([{ ...place, timestamp: 1e12 }]));
  expect(screen.queryByText(/^Nobody/)).toBeNull();
  expect(screen.getByText(/live even when closed$/)).toBeVisible();
});

test('a driver who was seen in the last shift reads in the next one that nobody sees them', async () => {
  mockPlace.mockRejectedValue(new Error('No location service'));
  server['shift/current'] = { on_shift: true };
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  const place = { latitude: 36.19, longitude: 44.01, accuracy: 5, speed: 0, heading: 0 };
  await act(() => receiveLocations([{ ...place, timestamp: 1e12 }]));
  for (const [button, on_shift] of [
    ['End', false],
    ['Start', true],
  ] as const) {
    // Set before the press, so that what the server says afterwards agrees with the button.
    server['shift/current'] = { on_shift };
    fireEvent.press(screen.getByText(button));
    await pass(1000);
  }
  // More than a minute of the new shift without a position. The one from the last shift must not
  // count, or the warning would not come.
  await pass(65000);
  expect(screen.getByText(/^Nobody sees you/)).toBeVisible();
});

test('a shift with an order in hand ends only when its driver means it', async () => {
  server['shift/current'] = { on_shift: true };
  server['orders/active'] = [{ id: 1, delivery_status: 'driver_heading_to_customer' }];
  const ended = () => requests.filter(({ url }) => url.endsWith('shift/end')).length;
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  fireEvent.press(screen.getByText('End'));
  await pass(1000);
  // The press alone sends nothing; it opens the dialog.
  expect(ended()).toBe(0);
  const { text, buttons } = jest.mocked(showDialog).mock.lastCall![0];
  expect(text).toBe('You still have an order to deliver.');
  // The second button is the one that goes through with the end.
  buttons[1]!.onPress!();
  await pass(1000);
  expect(ended()).toBe(1);
});

test('who lets the phone tell only the area is led to the settings, and reads what others see', async () => {
  // Granted, yet only roughly: a check of granted alone would take this for full permission.
  mockPhone.given = { granted: true, canAskAgain: true, android: { accuracy: 'coarse' } };
  mockPlace.mockRejectedValue(new Error('No place'));
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  // Changed only after the screen is shown, as Start is offered while the shift is off.
  server['shift/current'] = { on_shift: true };
  fireEvent.press(screen.getByText('Start'));
  await pass(1000);
  const said = 'Dispatch sees only roughly where you are';
  expect(showDialog).toHaveBeenCalledWith(expect.objectContaining({ title: said }));
  expect(screen.getByText(said)).toBeVisible();
});

test.each([
  [{}, 'Your location is now shared with dispatch.'],
  [
    { locates: false },
    "Your phone's location is off, so dispatch can't see you. Switch it on in your phone's settings.",
  ],
  [
    { always: false },
    'Tracking will pause when you leave the app. Change it in Settings > Location > Allow all the time.',
  ],
])('what the start of a shift says last, on a phone with %j', async (phone, hint) => {
  // Changes just the named traits; beforeEach has set the others to a phone that allows
  // everything.
  Object.assign(mockPhone, phone);
  mockPlace.mockRejectedValue(new Error('No place'));
  await showScreen('DeliveryDashboard', () => <Dashboard />);
  fireEvent.press(screen.getByText('Start'));
  await pass(0);
  // Looks at the last toast, since an earlier one may have come before it and the driver is left
  // with this one.
  expect(mockToast).toHaveBeenLastCalledWith(expect.objectContaining({ text: hint }));
});

// While the phone can still ask, OK is enough, as the next press of Start can bring the question
// up again. Once it won't ask, only the settings can change the answer, so the dialog offers the
// way there.
test.each([
  [true, ['OK']],
  [false, ['Cancel', 'Settings']],
])(
  'without the permission no shift starts; the phone would ask again: %s',
  async (canAskAgain, offered) => {
    mockPhone.given = { granted: false, canAskAgain };
    await showScreen('DeliveryDashboard', () => <Dashboard />);
    fireEvent.press(screen.getByText('Start'));
    await pass(0);
    const { buttons } = jest.mocked(showDialog).mock.lastCall![0];
    expect(buttons.map((button) => button.text)).toEqual(offered);
    expect(requests.filter(({ url }) => url.endsWith('shift/start'))).toEqual([]);
  },
);
