/*
 * Runs useMenuOrder and its countdown in a bare test hook, with fake timers, a fake backend and
 * recorded dialogs. openReview mounts the checkout, presses the order button and hands back the
 * means to steer it; the tests then move the clock, change the checkout or press dialog buttons,
 * and look at the requests, the stage and the cart. A review counts down ten seconds, then the
 * prices are looked up again, then the order goes out. The cart, the user and the memory of an
 * unanswered order live outside the hook and outlast an unmount, which is why beforeEach starts
 * with a new user and a fresh cart.
 */
import { act, renderHook } from '@testing-library/react-native';

import { menuOverviewQuery } from '@/catalogue/menus/menuOverviews';
import { readMenuSettings } from '@/catalogue/menus/readMenuSettings';
import { queryClient } from '@/core/api/queryClient';
import { removeSession, saveSession } from '@/core/session/sessionToken';
import { useUserStore } from '@/core/session/useUserStore';
import { noteNextHolder } from '@/core/session/holder';
import { showDialog } from '@/platform/dialogs';
import { keyValueStore } from '@/platform/keyValueStore';
import { openWebPage } from '@/platform/links';

import { answerRequests, neverAnswer, refuseConnection } from '../../../testing/answerRequests';
import { Providers } from '../../../testing/Providers';
import { clearUpAfterUser } from '../cartLifetime';
import { useCartStore } from '../stores/useCartStore';
import { readPlaced, toWhatsAppLink } from './menuOrderApi';
import { useMenuOrder } from './useMenuOrder';
import { useReviewCountdown } from './useReviewCountdown';

/**
 * The prefix "mock" matters: babel-jest lifts jest.mock calls above the imports and rejects
 * factories that refer to an outer variable without it.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ navigate: mockNavigate }),
}));
const mockWallet = { points: 0, spendPoints: jest.fn(), refreshWallet: jest.fn() };
jest.mock('@/account/points/ZezPointsProvider', () => ({
  useZezPoints: () => mockWallet,
}));
jest.mock('@/core/session/AuthProvider', () => ({
  useAuth: () => jest.requireActual('@/core/session/useUserStore').useUserStore(),
}));
jest.mock('@/platform/dialogs');
// Has to give a promise, since the hook chains catch onto the result.
jest.mock('@/platform/links', () => ({ openWebPage: jest.fn(async () => undefined) }));

const onClose = jest.fn();
const reloadAddresses = jest.fn();

interface CheckoutProps {
  open: boolean;
  addressId?: number;
  isInFront?: boolean;
}

/** A checkout without a face: what it would draw is `order`. */
function useCheckout({ open, addressId = 3, isInFront = true }: CheckoutProps) {
  const order = useMenuOrder({
    businessId: '12',
    business: null,
    isInFront,
    settings: readMenuSettings({ is_open_now: open }),
    deliveryRules: [],
    currency: 'IQD',
    address: { id: addressId, label: 'Home' },
    readNote: () => '',
    usePoints: false,
    reloadAddresses,
    onClose,
  });
  useReviewCountdown(order.counting, order.sendNow);
  return order;
}

const tick = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
/**
 * Waits for what the action returns. Callers put void before placeOrder, which itself waits for
 * dialogs.mayOrder(), so that the test gets the chance to press a button of that dialog.
 */
const tap = (action: () => unknown) => act(async () => void (await action()));
const said = () => jest.mocked(showDialog).mock.lastCall?.[0];
/**
 * Fails with a TypeError when the last dialog has no button of exactly this text, so a press also
 * checks that the button is there.
 */
const press = (text: string) =>
  tap(() => said()!.buttons.find((button) => button.text === text)!.onPress!());

const kebab = { item_id: 5, businessId: '12', price: 6000, qty: 2 };
const placed = {
  order: { id: 77, status: 'pending', zez_points_discount_iqd: '1500' },
  whatsapp_link: 'https://wa.me/1',
};

let userId = 0;
const signIn = (id: number) => useUserStore.getState().setUser({ id });

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  queryClient.clear();
  // Both variables are declared further down; that works because this callback runs only after the
  // whole module has been evaluated.
  item = null;
  ordered = [];
  // Nobody who has ordered before.
  signIn(++userId);
  await saveSession('token');
  useCartStore.getState().clearCart();
  useCartStore.getState().addItem(kebab);
});

/** What the menu says of the kebab, if anybody can tell. */
let item: object | null;
/** What the customer has ordered so far. */
let ordered: object[];

async function openReview(answer: Parameters<typeof answerRequests>[0] = () => ({ data: placed })) {
  const requests: ReturnType<typeof answerRequests> = [];
  answerRequests((request) => {
    // Comes before the other branches, so that a look at the order history neither gets the item
    // as its answer nor counts among the requests.
    if (request.url.includes('/user/menu-orders')) return { data: ordered };
    // Without an item the look-up fails and the order goes out at the cart's own prices. Whatever
    // is no GET is taken for an order and recorded.
    if (request.method === 'GET') return item ? { data: item } : refuseConnection();
    requests.push(request);
    return answer(request);
  });
  const { result, rerender, unmount } = renderHook(useCheckout, {
    wrapper: Providers,
    initialProps: { open: true } as CheckoutProps,
  });
  await tick(0);
  await tap(() => void result.current.placeOrder());
  return {
    requests,
    // A function, because each render replaces result.current; a value read here would stay at the
    // state of this moment.
    order: () => result.current,
    leave: () => rerender({ open: true, isInFront: false }),
    closeBusiness: () => rerender({ open: false }),
    changeAddress: () => rerender({ open: true, addressId: 4 }),
    unmount,
  };
}

test('the order is sent once after ten seconds, and the cart is empty then', async () => {
  const { requests, order } = await openReview();
  await tick(9);
  expect(requests).toEqual([]);
  await tick(1);
  // Ten more seconds show that nothing is sent a second time, and they pass the 800 ms after which
  // the WhatsApp chat opens.
  await tick(10);
  expect(requests).toHaveLength(1);
  expect(requests).toMatchObject([
    {
      method: 'POST',
      url: expect.stringMatching(/\/api\/menu\/12\/orders$/),
      authorization: 'Bearer token',
      body: {
        address_id: 3,
        use_zez_points: false,
        items: [
          {
            item_id: 5,
            qty: 2,
            price: 6000,
            variant_id: null,
            color: null,
            size: null,
            option_selections: [],
            combo_selections: [],
          },
        ],
      },
    },
  ]);
  expect(order()).toMatchObject({ stage: 'placed', placed: { order: { id: 77 } }, sending: false });
  expect(useCartStore.getState().items).toEqual([]);
  expect(await keyValueStore.get('ZIRUZI_LAST_MENU_ORDER_ADDRESS')).toContain('"id":3');
  // The backend gave the discount as the text '1500'; it reaches the wallet as a number.
  expect(mockWallet.spendPoints).toHaveBeenCalledWith(1500);
  expect(mockWallet.refreshWallet).toHaveBeenCalled();
  expect(openWebPage).toHaveBeenCalledWith('https://wa.me/1');
});

test('an order that is placed after the sign-out leaves no address on the device', async () => {
  await openReview(async () => {
    // The sign-out happens while the order is on its way. The device is cleared before the reply,
    // so an address found afterwards could only have been written by the placed order.
    noteNextHolder();
    await clearUpAfterUser();
    return { data: placed };
  });
  await tick(10);
  expect(useCartStore.getState().items).toEqual([]);
  expect(await keyValueStore.get('ZIRUZI_LAST_MENU_ORDER_ADDRESS')).toBeNull();
});

test('"Send now", tapped twice, and the countdown send one order', async () => {
  const { requests, order } = await openReview();
  await tick(3);
  // Both calls come from the same render, so no redrawn button can stop the second. The review's
  // step does: only the first call moves it from counting to checking.
  await act(async () => {
    void order().sendNow();
    void order().sendNow();
  });
  await tick(10);
  expect(requests).toHaveLength(1);
});

test('nothing is sent after going back, or once the checkout is closed', async () => {
  const { requests, order, unmount } = await openReview();
  await tick(7);
  await tap(order().backToEdit);
  await tick(10);
  await tap(() => void order().placeOrder());
  // One second short of the end of the second review, so that unmounting is what stops it.
  await tick(9);
  unmount();
  await tick(10);
  expect(requests).toEqual([]);
});

test('nothing is sent when the business closes during the review', async () => {
  const { requests, closeBusiness, order } = await openReview();
  await tick(5);
  closeBusiness();
  await tick(10);
  expect(requests).toEqual([]);
  // An obstacle found before sending leaves the review standing behind its reason; dismissing the
  // reason is what leads back to the cart.
  expect(order()).toMatchObject({ stage: 'review', restriction: { type: 'closed' } });
  await tap(order().dismissRestriction);
  expect(order()).toMatchObject({ stage: 'edit', restriction: null });
});

test('what costs something else by now is shown before it is ordered', async () => {
  const { requests, order } = await openReview();
  // Changed after the review took its costs: 2 × 6,000 = 12,000 was shown, 2 × 7,500 = 15,000 is
  // found when the countdown ends, so the order is held back.
  item = { id: 5, price: 7500 };
  await tick(10);
  expect(requests).toEqual([]);
  expect(order().stage).toBe('edit');
  expect(said()).toMatchObject({
    title: 'The price has changed',
    text: expect.stringMatching(/15,000\sIQD/),
  });
  await tap(() => void order().placeOrder());
  await tick(10);
  expect(requests).toMatchObject([{ body: { items: [{ item_id: 5, price: 7500 }] } }]);
  expect(order()).toMatchObject({ stage: 'placed', shownTotal: 15000 });
});

test('the same number in another currency is another price', async () => {
  const { requests } = await openReview();
  const settings = { currency: 'USD', is_open_now: true };
  const menu = { business: { id: 12 }, settings, categories: [], delivery_rules: [] };
  // Puts a menu in dollars into the query cache. The total stays 12,000, so the currency alone has
  // to make the costs differ.
  queryClient.setQueryData(menuOverviewQuery('12').queryKey, menu);
  await tick(10);
  expect(requests).toEqual([]);
  expect(said()).toMatchObject({ text: expect.stringContaining('$12,000') });
});

test('an order waits for the prices, but not for ever, nor when its checkout has gone', async () => {
  const lookUp = jest.spyOn(queryClient, 'fetchQuery').mockImplementation(neverAnswer);
  const { requests, order, unmount } = await openReview();
  // Ten seconds of countdown and nine of waiting for prices that never come. One more second ends
  // the wait, and the order goes out without them.
  await tick(19);
  expect([requests, order().stage]).toEqual([[], 'review']);
  await tick(1);
  expect(requests).toHaveLength(1);
  unmount();

  useCartStore.getState().addItem(kebab);
  const next = await openReview();
  // Five seconds into the wait for prices. The wait would end at twenty, after the unmount, and
  // must not send anything then.
  await tick(15);
  next.unmount();
  await tick(10);
  expect(next.requests).toEqual([]);
  // clearAllMocks in beforeEach forgets calls but keeps implementations, so without this the later
  // tests would wait for prices too.
  lookUp.mockRestore();
});

test('the order goes where its review said, whatever address comes up meanwhile', async () => {
  const { requests, changeAddress } = await openReview();
  await tick(5);
  // The review keeps the address it was started with, and the sending reads it from there and not
  // from the current props.
  changeAddress();
  await tick(5);
  expect(requests).toMatchObject([{ body: { address_id: 3 } }]);
});

const cartNeedsRefresh = 'Cart needs refresh';

test.each([
  [{ code: 'cart_business_mismatch' }, { title: cartNeedsRefresh }],
  [{ message: 'No driver tonight' }, { text: 'No driver tonight' }],
  [{}, { text: 'Failed to place order. Please try again.' }],
])('says why the order was refused: %j', async (data, dialog) => {
  const { order } = await openReview(() => ({ status: 422, data }));
  await tick(10);
  expect(said()).toMatchObject(dialog);
  // Only the first case expects a title. A mismatch concerns the cart, while a plain refusal may
  // be due to a deleted address, so the addresses are loaded again.
  expect(reloadAddresses).toHaveBeenCalledTimes('title' in dialog ? 0 : 1);
  expect(order()).toMatchObject({ stage: 'edit', sending: false });
  expect(useCartStore.getState().items).toHaveLength(1);
});

test('names what has gone from the menu when the order is refused', async () => {
  item = { id: 5, price: 6000, is_available_now: false };
  useCartStore.getState().clearCart();
  // The line goes in without any word on availability; the look-up before sending is what marks
  // it. It needs a name here because the dialog says it.
  useCartStore.getState().addItem({ ...kebab, name: 'Kebab' });
  await openReview(() => ({ status: 422, data: { code: 'cart_business_mismatch' } }));
  await tick(10);
  // The line that has gone takes precedence over the mismatch dialog. The text begins with an
  // invisible left-to-right mark.
  expect(said()!.text).toBe('\u200eKebab: Unavailable right now');
});

test('explains a refusal with its own amounts', async () => {
  const refusal = { code: 'minimum_order_not_met', minimum_order_amount: 15000 };
  const { order } = await openReview(() => ({ status: 422, data: refusal }));
  await tick(10);
  expect(order()).toMatchObject({ stage: 'edit', restriction: { type: 'minimum' } });
  // The refusal's minimum of 15,000 less the cart's 2 × 6,000 leaves 3,000.
  expect(order().restriction!.message).toContain('Add 3,000 IQD more');
});

test('after silence, the customer looks at the orders before trying again', async () => {
  const { unmount } = await openReview(refuseConnection);
  // Ten seconds of review, then enough time for the sending to give up without an answer.
  await tick(10 + 35);
  expect(said()).toMatchObject({ title: 'Did your order arrive?' });
  expect(said()!.buttons.map(({ text }) => text)).toEqual(['Close', 'My orders']);
  expect(useCartStore.getState().items).toHaveLength(1);

  unmount();
  const { requests, order } = await openReview();
  // The same user with the same cart is asked about the silent order first, so no review has begun
  // yet.
  expect(order().stage).toBe('edit');
  await press('My orders');
  expect(onClose).toHaveBeenCalled();
  expect(mockNavigate).toHaveBeenCalledWith('MyOrders');
  await tap(() => void order().placeOrder());
  await tick(10);
  expect(requests).toHaveLength(1);
});

test('two taps ask one question, and it leads to one order', async () => {
  await openReview(refuseConnection);
  await tick(10 + 35);
  // Drops the dialog about the silence, so that the count below covers only the question of the
  // new checkout.
  jest.mocked(showDialog).mockClear();
  const { requests, order } = await openReview();
  await tap(() => void order().placeOrder());
  expect(showDialog).toHaveBeenCalledTimes(1);
  await press('Order again');
  await tick(10);
  // The first ten seconds send the order; these would reveal a second review started by the other
  // tap.
  await tick(10);
  expect(requests).toHaveLength(1);
});

test('an order that has arrived after all is told in place of the next review', async () => {
  await openReview(refuseConnection);
  await tick(10 + 35);
  // Set only now: the list was empty when the first review started, which is how order 78 can be
  // told to be the silent one.
  ordered = [{ id: 78, business: { name: 'Kebab' } }];
  const { requests, order } = await openReview();
  expect(said()).toMatchObject({
    title: 'Order Placed!',
    text: 'Your order from Kebab was placed.',
  });
  expect(order().stage).toBe('edit');
  await tick(20);
  expect(requests).toEqual([]);
});

test('whoever has left the checkout meanwhile reads that the order was placed', async () => {
  // A placeholder until the request comes in and puts its resolver here, so answer may be called
  // only after the countdown has ended.
  let answer = (_reply: object) => {};
  const { order, leave } = await openReview(() => new Promise((resolve) => (answer = resolve)));
  await tick(10);
  // The checkout stays mounted but is no longer in front. The stage still becomes placed, and the
  // dialog is added because nobody sees that.
  leave();
  await act(async () => answer({ data: placed }));
  expect(order().stage).toBe('placed');
  expect(said()).toMatchObject({ title: 'Order Placed!' });
});

test('an order is in the currency that its menu had at the press, unless it says so itself', () => {
  const currencyOf = (order: object) =>
    readPlaced({ order: { id: 77, ...order } }, 'USD').order.currency;
  expect([currencyOf({}), currencyOf({ currency: 'IQD' })]).toEqual(['USD', 'IQD']);
});

test('what came into the cart while the order was on its way stays there', async () => {
  let answer = (_reply: object) => {};
  await openReview(() => new Promise((resolve) => (answer = resolve)));
  await tick(10);
  // Two kebabs are on order and one is added; placing the order takes away two, so one stays. Item
  // 6 wasn't ordered and keeps its two.
  useCartStore.getState().addItem({ ...kebab, qty: 1 });
  useCartStore.getState().addItem({ ...kebab, item_id: 6 });
  await act(async () => answer({ data: placed }));
  expect(useCartStore.getState().items).toMatchObject([
    { item_id: 5, qty: 1 },
    { item_id: 6, qty: 2 },
  ]);
});

test('asks a guest to sign in, and refuses the cart of another business', async () => {
  await removeSession();
  const { order } = await openReview();
  await press('Login');
  const returnToParams = expect.objectContaining({ businessId: '12', openCart: true });
  const cart = { returnToRoute: 'BusinessMenu', returnToParams };
  expect(mockNavigate).toHaveBeenCalledWith('Auth', cart);
  // Still signed out, yet the cart dialog comes: placeOrder checks the cart's business before it
  // looks for a token.
  useCartStore.getState().addItem({ item_id: 9, businessId: 13 });
  await tap(() => void order().placeOrder());
  expect(said()).toMatchObject({ title: cartNeedsRefresh });
  expect(order().stage).toBe('edit');
});

test.each([
  ['https://wa.me/9647500000001?text=Hi', true],
  ['https://api.whatsapp.com/send?phone=1', true],
  ['whatsapp://send?phone=1', true],
  ['http://wa.me/1', false],
  ['https://wa.me.example.com/1', false],
  ['https://wa.me@example.com/1', false],
  ['javascript:alert(1)//https://wa.me/', false],
  [['https://wa.me/1'], false],
])('opens %s by itself: %s', (link, opened) =>
  expect(toWhatsAppLink(link)).toBe(opened ? link : null),
);
