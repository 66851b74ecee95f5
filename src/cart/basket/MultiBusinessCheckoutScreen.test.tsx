/*
 * Runs the whole checkout screen against scripted server answers, with the real stores and query
 * cache. A test fills the basket, may hand over an address, opens the checkout and presses its
 * buttons; it then checks the texts, the dialogs and the orders that went out. The basket, the
 * cache and `menus` are shared, so the first two are reset before each test, and a test that
 * changes `menus` puts it back.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { handOverAddress, readSelectedAddress } from '@/addresses/selectedAddress';
import { queryClient } from '@/core/api/queryClient';
import { showDialog } from '@/platform/dialogs';

import { answerRequests, neverAnswer, refuseConnection } from '../../../testing/answerRequests';
import { showScreen } from '../../../testing/showScreen';
import { useCartStore } from '../stores/useCartStore';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import MultiBusinessCheckoutScreen from './MultiBusinessCheckoutScreen';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 1 } }) }));
// Automocked, so `showDialog` shows nothing and merely records its calls, which `said` and
// `answer` read.
jest.mock('@/platform/dialogs');

/**
 * With two businesses this rate makes a fee of 1000 × (2 - 1) = 1,000 dinars.
 */
const available = { enabled: true, company_fee: { rate_iqd: 1000 } };
const group = { public_code: 'ZZ-9', grand_total: 9000, multi_business_fee: { amount: 1000 } };
/**
 * Keyed by business id. Business 12 delivers for 2000, 7 counts in dollars and 8 has a minimum of
 * 25. Business 9 has no entry, so its menu and its delivery price stay unknown.
 */
const menus: Record<string, object> = {
  12: {
    business: { id: 12, name: 'Kebab' },
    delivery_rules: [{ min_order: 0, delivery_price: 2000 }],
  },
  7: { business: { id: 7, name: 'Kani' }, settings: { currency: 'USD' } },
  8: { business: { id: 8, name: 'Pizza' }, settings: { minimum_order_amount: 25 } },
};

interface Reply {
  status?: number;
  data: object;
}

/**
 * Each one replaces a default answer of `openCheckout`; what is left out keeps the default.
 */
interface Answers {
  availability?: () => Promise<never> | { data: object };
  order?: () => Promise<Reply> | Reply;
  menu?: () => Promise<never>;
}

let navigation: NavigationProp<ReactNavigation.RootParamList>;

/** Gives the keys with which orders were sent. */
async function openCheckout({ availability, order, menu: sendMenu }: Answers = {}) {
  const keys: unknown[] = [];
  // The order of the checks matters: availability and menus are recognised by their address, any
  // other request that isn't a POST gets the saved addresses, and what remains is an order. Its
  // key is noted before the reply is made, so a refused order counts as sent too.
  answerRequests(({ method, url, body }) => {
    if (url.endsWith('/availability')) return availability?.() ?? { data: available };
    const [, menu] = /\/menu\/(\d+)\/overview/.exec(url) ?? [];
    if (menu) return sendMenu?.() ?? { data: menus[menu] };
    if (method !== 'POST') return { data: [{ id: 3, label: 'Home' }] };
    keys.push((body as { idempotency_key: string }).idempotency_key);
    return order?.() ?? { data: { order_group: group } };
  });
  await showScreen('MultiBusinessCheckout', () => {
    // Taken from inside the rendered screen, so that a test can navigate the way the app would.
    navigation = useNavigation();
    return <MultiBusinessCheckoutScreen />;
  });
  // Gives answers that are still on their way one more turn to arrive and be drawn.
  await act(async () => undefined);
  return keys;
}

const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
/**
 * The first argument of the latest dialog; undefined when there was none in this test, since the
 * mocks are cleared before each.
 */
const said = () => jest.mocked(showDialog).mock.lastCall?.[0];
const answer = (button: string) =>
  act(async () =>
    said()!
      .buttons.find(({ text }) => text === button)!
      .onPress?.(),
  );

/**
 * Every item costs 12.5, so filling the same business twice brings it to 25.
 */
const fill = (...businessIds: number[]) =>
  businessIds.forEach((businessId) =>
    useMultiBusinessCartStore.getState().addItem({ item_id: 1, businessId, price: 12.5 }),
  );

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Otherwise a menu or an availability from the test before would still be fresh and no request
  // would go out.
  queryClient.clear();
  // The screen draws a skeleton until the store has loaded, so the basket is emptied and loaded
  // before anything is rendered.
  const basket = useMultiBusinessCartStore.getState();
  basket.clearCart();
  await basket.loadCart();
});
afterAll(() => queryClient.clear());

// The amounts come from the reply, not from the estimate on the screen. The pattern is anchored at
// both ends, so a further line in the dialog would fail it. The basket is empty before OK is
// pressed; OK then opens the orders.
test('what was ordered is told, with its cost, and leads to the orders', async () => {
  fill(12, 9);
  await handOverAddress({ id: 3, label: 'Home' });
  const keys = await openCheckout();
  expect(screen.getByText('Home')).toBeTruthy();
  // The order takes the address; it isn't chosen for the next one as well.
  expect(await readSelectedAddress()).toBeNull();
  await press('Place grouped order');
  expect(keys).toHaveLength(1);
  expect(said()).toMatchObject({
    title: 'Grouped order created',
    text: expect.stringMatching(/^ZZ-9\n.* fee: \u200e1,000\sIQD\nFinal total: \u200e9,000\sIQD$/),
  });
  expect(screen.getByText('Your multi-business cart is empty.')).toBeTruthy();
  await answer('OK');
  expect(screen.getByText('At MyOrders {}')).toBeTruthy();
});

// Business 12 has a minimum of 0, so the one message is about business 8: 12.5 of 25. The second
// `fill` brings it to exactly 25, which is enough.
test('what is missing to the minimum of a business is said before the order', async () => {
  fill(12, 8);
  await openCheckout();
  expect(screen.getAllByText(/minimum/i)).toHaveLength(1);
  await act(async () => fill(8));
  expect(screen.queryByText(/minimum/i)).toBeNull();
});

test('a business that opens while the basket is looked at no longer counts as closed', async () => {
  fill(9);
  menus[9] = { business: { id: 9, name: 'Naz' }, settings: { is_open_now: false } };
  await openCheckout();
  expect(screen.getByText(/currently closed/)).toBeTruthy();
  menus[9] = { business: { id: 9, name: 'Naz' }, settings: { is_open_now: true } };
  // A minute on the fake clock is enough for the screen to ask for the menu again by itself.
  await act(() => jest.advanceTimersByTimeAsync(60000));
  expect(screen.queryByText(/currently closed/)).toBeNull();
  delete menus[9];
});

test('from the press on, nothing can be changed until the order has its outcome', async () => {
  fill(12);
  await handOverAddress({ id: 3, label: 'Home' });
  // Gets its value when the order is requested, so it can't be called before the press.
  let refuse!: (reply: { status: number; data: object }) => void;
  await openCheckout({ order: () => new Promise((resolve) => (refuse = resolve)) });
  const note = () => screen.getByPlaceholderText('Note for this business');
  // A function, so that the controls are looked up again in what is drawn after each change.
  const controls = () => [
    screen.getByLabelText('Increase quantity'),
    screen.getByLabelText('Delete'),
    screen.getByText('Home'),
  ];
  await press('Place grouped order');
  for (const control of controls()) expect(control).toBeDisabled();
  expect(note().props.editable).toBe(false);

  await act(async () => refuse({ status: 422, data: {} }));
  for (const control of controls()) expect(control).toBeEnabled();
  expect(note().props.editable).toBe(true);
});

// The first press finds dollars where dinars were shown, and the second finds dinars again;
// neither sends anything, as `keys` proves. The third sends the order. The screen had shown 12.5 +
// 2000 = 2012.5, rounded to 2,013, with no fee for a single business, so the dialog names that sum
// beside the reply's 12,000.
test('what became dearer elsewhere is seen before it is ordered, or said after', async () => {
  fill(12);
  await handOverAddress({ id: 3, label: 'Home' });
  const dearer = { ...group, grand_total: 12000 };
  const keys = await openCheckout({ order: () => ({ data: { order_group: dearer } }) });
  const { settings } = menus[12] as { settings?: object };
  menus[12] = { ...menus[12], settings: { currency: 'USD' } };
  await press('Place grouped order');
  expect(said()!.text).toMatch('Some prices are in another currency now.');
  menus[12] = { ...menus[12], settings };
  await press('Place grouped order');
  expect(keys).toEqual([]);
  await press('Place grouped order');
  expect(keys).toHaveLength(1);
  expect(said()!.text).toMatch(/You were shown 2,013 IQD/);
});

// The reply carries a name of its own, but the text uses the one that the menu gives for the same
// id.
test('a refusal calls the business what the screen calls it', async () => {
  fill(12);
  await handOverAddress({ id: 3, label: 'Home' });
  const refusal = { code: 'business_closed', business_id: 12, business_name: 'Kebab House Ltd.' };
  await openCheckout({ order: () => ({ status: 422, data: refusal }) });
  await press('Place grouped order');
  expect(said()!.text).toBe('Kebab is currently closed.');
});

test('nobody returns to the emptied basket, also after a tapped message opened a screen above', async () => {
  fill(12, 9);
  await handOverAddress({ id: 3, label: 'Home' });
  await openCheckout();
  await press('Place grouped order');
  // Puts a screen above the checkout while the dialog still waits. OK must then take the checkout
  // out from underneath and not just replace the topmost screen.
  await act(async () => navigation.navigate('Notifications'));
  await answer('OK');
  expect(navigation.getState()!.routes.map(({ name }) => name)).toEqual([
    'Notifications',
    'MyOrders',
  ]);
});

// In the first case the rules are an object instead of a list, in the second the answer has
// nothing of a menu. Either way the price of delivery is unknown, and unknown must not be added as
// free.
test.each([
  { business: { id: 12, name: 'Kebab' }, delivery_rules: { delivery_price: 2000 } },
  { ok: true },
])('the total says so when nobody knows what delivery costs: %j', async (menu) => {
  fill(12);
  const rules = menus[12]!;
  menus[12] = menu;
  await openCheckout();
  expect(screen.queryByText('Estimated total')).toBeNull();
  screen.getByText('Total without delivery');
  menus[12] = rules;
});

// Two at 1500 make 3,000, and the unit price must not appear. The second item lifts the sum of the
// business to 4,000; without it 3,000 would stand there twice and `getByText` would throw.
test('a line shows what all of it costs, as in the cart of one business', async () => {
  const { addItem } = useMultiBusinessCartStore.getState();
  addItem({ item_id: 1, businessId: 12, price: 1500, qty: 2 });
  addItem({ item_id: 2, businessId: 12, price: 1000 });
  await openCheckout();
  expect(screen.getByText('3,000 IQD')).toBeVisible();
  expect(screen.queryByText('1,500 IQD')).toBeNull();
});

// 12.5 is shown as $12.50 for business 7 and rounded to 13 IQD for business 12. Sums across both
// are dashes, among them the subtotal and delivery for which `Payment` passes null.
test('dollars are neither shown as dinars nor added to them', async () => {
  fill(12, 7);
  await openCheckout();
  // Each as a price, and as what its business gets.
  expect(screen.getAllByText('$12.50')).toHaveLength(2);
  expect(screen.getAllByText('13 IQD')).toHaveLength(2);
  expect(screen.getByText(/Kani uses a currency that is not supported/)).toBeTruthy();
  expect(screen.getAllByText('-')).toHaveLength(3);
});

// `fill` stores no business name, so the name has to come from the menu. With undefined the
// default answers apply.
test.each([
  ['as its menu says', undefined, 'Kebab'],
  ['nothing yet while that is on its way', neverAnswer, '…'],
  ['by its number when there is no menu', refuseConnection, 'Business #12'],
])('a business without a name is called %s', async (_, menu, name) => {
  fill(12);
  await openCheckout({ menu });
  screen.getByText(name);
});

// A failed question is not a no: the dialog says so, but the basket and its order button stay.
test('the checkout stays when nobody can tell whether there are such orders', async () => {
  fill(12, 9);
  await openCheckout({ availability: refuseConnection });
  expect(said()!.text).toBe('Multi-business checkout is not available right now.');
  await answer('OK');
  screen.getByText('Place grouped order');
});

test('while there are no such orders, one business of the basket can have its own', async () => {
  fill(12, 9);
  await openCheckout({ availability: () => ({ data: { enabled: false } }) });
  screen.getByText('Multi-business checkout is not available right now.');
  // Both businesses have this button, so `press` would find two. Index 1 is business 9, the second
  // one filled.
  await act(async () => {
    fireEvent.press(screen.getAllByText('Order from this business only')[1]!);
  });
  screen.getByText('At BusinessMenu {"businessId":"9","openCart":true,"fromGlobalCart":true}');
  expect(useMultiBusinessCartStore.getState().groups).toEqual([]);
  expect(useCartStore.getState()).toMatchObject({ businessId: '9', items: [{ item_id: 1 }] });
});

// The screen starts as a normal checkout, and the refusal's code turns it into the choice of one
// business. 'Clear cart' is the button at the foot of that choice.
test('an order that is refused since there are none now leaves the same choice', async () => {
  fill(12, 9);
  await handOverAddress({ id: 3, label: 'Home' });
  const refusal = { status: 503, data: { code: 'multi_business_checkout_disabled' } };
  await openCheckout({ order: () => refusal });
  await press('Place grouped order');
  await press('Clear cart');
  screen.getByText('Your multi-business cart is empty.');
});
