/*
 * Plays whole visits to the cart sheet on a menu screen: filling the cart, ordering, the review
 * and its countdown, closing, signing in and out. Requests get prepared answers, in which a POST
 * counts as an order, and the reasons that the sheet gives for closing gather in `closed`. Timers
 * are fake, so the countdown and the waits move on only when a test lets time pass. The cart lives
 * in stores outside the rendered tree, so it outlasts an unmount and has to be emptied before each
 * test.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { create } from 'zustand';

import { readMenuOverview } from '@/catalogue/menus/readMenuOverview';
import { noteNextHolder } from '@/core/session/holder';
import { saveSession } from '@/core/session/sessionToken';
import { showDialog } from '@/platform/dialogs';

import { answerRequests, neverAnswer, refuseConnection } from '../../../testing/answerRequests';
import { showScreen } from '../../../testing/showScreen';
import { clearUpAfterUser } from '../cartLifetime';
import { CartLineRow } from '../lines/CartLineRow';
import { keepOneBusiness } from '../stores/keepOneBusiness';
import { useCartStore } from '../stores/useCartStore';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { MenuCartSheet } from './CartSheet';

/**
 * Jest lifts the mocks above the imports and lets their factories use outer variables only if the
 * names begin with `mock`. Being a store, it also draws the components again when a test changes
 * the user.
 */
const mockUser = create<{ id: number | null }>(() => ({ id: 1 }));
jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: mockUser() }) }));
jest.mock('@/account/points/ZezPointsProvider', () => ({
  useZezPoints: () => ({
    ...{ points: 0, balance: 'known' },
    ...{ refreshWallet: jest.fn(), spendPoints: jest.fn() },
  }),
}));
jest.mock('@/platform/maps/MapView', () => ({ MapView: 'MapView' }));
jest.mock('@/platform/location', () => ({ offersLocation: false }));
jest.mock('@/platform/dialogs');
// Wraps the real row, so the screen looks as usual while the calls tell which rows were drawn.
jest.mock('../lines/CartLineRow', () => {
  const actual = jest.requireActual('../lines/CartLineRow');
  return { CartLineRow: jest.fn(actual.CartLineRow) };
});

const closed: string[] = [];
const home = { id: 3, label: 'Home', address: 'Bakhtiari' };
/**
 * Read at the moment of the request, so a test can replace it after the answers were set up.
 */
let answerOrder: () => ReturnType<Parameters<typeof answerRequests>[0]>;
let orders: number;

const menu = readMenuOverview({
  business: { id: 12, name: 'Dukan Kebab' },
  settings: { is_open_now: true },
});

let navigation: NavigationProp<ReactNavigation.RootParamList>;

function Menu() {
  const [open, setOpen] = useState(true);
  return (
    <MenuCartSheet
      open={open}
      onClose={(reason) => {
        closed.push(reason);
        setOpen(false);
      }}
      onOpen={() => setOpen(true)}
      businessId="12"
      {...menu}
      deliveryRules={menu.delivery_rules}
    />
  );
}

const signOut = () =>
  act(async () => {
    mockUser.setState({ id: null });
    noteNextHolder();
  });
/**
 * The async form also lets promises settle between timers, so a request that a timer starts can be
 * answered within the same tick.
 */
const tick = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
const close = () => act(async () => void fireEvent.press(screen.getByLabelText('Close')));

/**
 * Fills the store before the sheet is drawn, with ids from 1 up, so `Item 5` is the fifth. A
 * second call in one test adds to what the cart still holds.
 */
async function openCart(lines = 1) {
  for (let item_id = 1; item_id <= lines; item_id++) {
    useCartStore
      .getState()
      .addItem({ item_id, businessId: 12, name: `Item ${item_id}`, price: 1000 });
  }
  await showScreen('BusinessMenu', () => {
    navigation = useNavigation();
    return <Menu />;
  });
  // Gives the first requests, such as the one for the addresses, time to be answered.
  await tick(10);
}

beforeEach(async () => {
  jest.useFakeTimers();
  mockUser.setState({ id: 1 });
  closed.length = 0;
  orders = 0;
  answerOrder = () => ({ data: { order: { id: 77 } } });
  answerRequests(({ method }) => {
    // Whatever isn't a POST gets the list with the one address.
    if (method !== 'POST') return { data: [home] };
    orders += 1;
    return answerOrder();
  });
  await saveSession('token');
  useCartStore.getState().clearCart();
});

test('a closed review sends nothing, and a closed cart says whether there was more than a look', async () => {
  await openCart();
  await press('Place Order');
  // The review is still counting down here. The ten seconds after the closing show that no timer
  // was left to send the order.
  await tick(7000);
  await close();
  await tick(10000);
  expect(orders).toBe(0);
  // The stage was the review, so the reason is 'checkout' and not 'manual'.
  expect(closed).toEqual(['checkout']);
});

test('a message that is tapped during the review ends it, and the cart stays', async () => {
  await openCart();
  await press('Place Order');
  await tick(7000);
  // The menu stays mounted under the new screen but loses its focus, and that is what ends the
  // review.
  await act(async () => navigation.navigate('Notifications'));
  await tick(10000);
  await act(async () => navigation.goBack());
  await tick(10000);
  expect(orders).toBe(0);
  // This button belongs to the editing view, so the review is over and the cart isn't empty.
  screen.getByText('Place Order');
});

test("the next user finds the cart, and nothing of the last one's addresses", async () => {
  await openCart();
  await tick(10);
  screen.getByText('Home');
  // The second user gets no addresses at all, so a 'Home' on the screen could only be left from
  // the first.
  answerRequests(refuseConnection);
  await signOut();
  await act(async () => mockUser.setState({ id: 2 }));
  await tick(10);
  screen.getByText('Item 1');
  expect(screen.queryByText('Home')).toBeNull();
});

test('a note stays when it turns out who has written it, and goes with them', async () => {
  mockUser.setState({ id: null });
  await openCart();
  await act(async () => void fireEvent.changeText(screen.getByLabelText(/^Notes/), 'No nuts'));
  // Learning who the user is must not remount the sheet, because the note lives in its state.
  await act(async () => mockUser.setState({ id: 1 }));
  await tick(10);
  screen.getByText('Home');
  screen.getByDisplayValue('No nuts');
  await signOut();
  expect(screen.queryByDisplayValue('No nuts')).toBeNull();
});

test('an order that still waits for its prices can be given up', async () => {
  await openCart();
  await press('Place Order');
  // From here the prices never arrive, so the order is being sent but isn't locked yet and can
  // still be stopped.
  answerRequests(neverAnswer);
  await press('Send now');
  await press('Back to edit');
  await press('Place Order');
  await press('Send now');
  await close();
  // Closing steps back to editing first, yet the reason is worked out from the stage that was on
  // the screen, the review.
  expect(closed).toEqual(['checkout']);
  // Collects what is asked from now on. An empty list after thirty seconds shows that neither
  // round goes on in secret.
  const requests = answerRequests(neverAnswer);
  await tick(30000);
  expect(requests).toEqual([]);
});

test('an order that was refused is not called placed', async () => {
  // The request itself succeeds; it is the status inside the answer that says no.
  const order = { id: 77, status: 'rejected', rejection_reason: 'No bread left' };
  answerOrder = () => ({ data: { order } });
  await openCart();
  await press('Place Order');
  await press('Send now');
  screen.getByText('Rejected');
  expect(screen.queryByText('Order Placed!')).toBeNull();
});

test('nothing closes the cart while its order is on its way', async () => {
  answerOrder = neverAnswer;
  await openCart();
  await press('Place Order');
  await press('Send now');
  await close();
  // The order is locked by now, so the close button returns before it reports a reason.
  expect(closed).toEqual([]);
  screen.getByText('Your order is being sent.');
  expect(screen.queryByText(/Sending in/)).toBeNull();
  // After the longest wait, and a look at the orders, nobody knows.
  await tick(40000);
  expect(jest.mocked(showDialog).mock.lastCall![0].title).toBe('Did your order arrive?');
  await close();
  // The lock is gone and the cart is back in editing, hence 'manual'. The count below shows that
  // nothing was sent a second time.
  expect(closed).toEqual(['manual']);
  expect(orders).toBe(1);
});

test('a guest is asked to sign in, with or without an address', async () => {
  mockUser.setState({ id: null });
  await saveSession('');
  await openCart();
  await press('Place Order');
  expect(jest.mocked(showDialog).mock.lastCall![0].title).toBe('Login Required');
});

test('a note outlasts the sign-in that an order asks for, and no closing by hand', async () => {
  await saveSession('');
  await openCart();
  const field = screen.getByLabelText('Notes (optional)');
  await act(async () => void fireEvent.changeText(field, 'Ring twice'));
  await press('Place Order');
  const { buttons } = jest.mocked(showDialog).mock.lastCall![0];
  // The last button goes on to the sign-in, and on this way out the note is carried over to the
  // next opening.
  await act(async () => buttons.at(-1)!.onPress!());
  screen.unmount();

  await openCart();
  screen.getByDisplayValue('Ring twice');
  // The second opening has used up the carried note, and closing by hand carries none, so the
  // third begins empty.
  await close();
  screen.unmount();

  await openCart();
  expect(screen.queryByDisplayValue('Ring twice')).toBeNull();
});

test('of a hundred lines, a tap on plus draws one again', async () => {
  await openCart(100);
  const drawn = jest.mocked(CartLineRow);
  // Forgets the hundred rows of the first drawing, so that what follows is due to the tap.
  drawn.mockClear();
  await act(async () => void fireEvent.press(screen.getAllByLabelText('Increase quantity')[4]!));
  expect(drawn.mock.calls.map(([{ line }]) => [line.item_id, line.qty])).toEqual([[5, 2]]);
  // 100 lines of 1,000 make 100,000, and the fifth, now with 2, adds another 1,000. The sum stands
  // in two places, and both must follow.
  expect(screen.getAllByText('101,000 IQD')).toHaveLength(2);
});

test('a note from the basket is in the cart that one business of it became, for its writer', async () => {
  const basket = useMultiBusinessCartStore.getState();
  // Writes a note in the basket of several businesses, then turns business 12 of it into the cart
  // that the sheet opens.
  function keep(note: string) {
    basket.addItem({ item_id: 1, businessId: 12, price: 1000 });
    basket.setBusinessNote(12, note);
    keepOneBusiness('12');
  }
  keep('Ring twice');
  await openCart();
  screen.getByDisplayValue('Ring twice');
  screen.unmount();

  keep('Call my mother');
  // Clears up as after a user who leaves, so the note must not reach whoever opens the cart next.
  await clearUpAfterUser();
  await openCart();
  expect(screen.queryByDisplayValue('Call my mother')).toBeNull();
});
