/*
 * Runs orders from the cart and the basket through the sending code against a pretended server, to
 * see that an order goes out once and that its outcome is found when the answer goes missing. A
 * GET is answered by `list`; any other request notes its key and goes to `receive`, which decides
 * whether and when `store` puts the order into `stored`. Tests replace these shared variables
 * after `beforeEach` has reset them. The timers are fake, so an order gets no further in its
 * waiting until `wait` moves the time.
 */
import { QueryObserver } from '@tanstack/react-query';

import { listMyOrders, myOrdersQuery, type OrderKind } from '@/core/api/myOrders';
import { queryClient } from '@/core/api/queryClient';
import { Sender } from '@/core/api/sender';
import { saveSession } from '@/core/session/sessionToken';
import { useUserStore } from '@/core/session/useUserStore';
import { showDialog } from '@/platform/dialogs';
import { keyValueStore } from '@/platform/keyValueStore';

import { answerRequests, neverAnswer, refuseConnection } from '../../../testing/answerRequests';
import { placeOrderGroup } from '../basket/placeOrderGroup';
import { resumeCarts } from '../cartLifetime';
import { placeMenuOrder } from '../sheet/placeMenuOrder';
import { useCartStore } from '../stores/useCartStore';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { isCartInDoubt } from './orderAttempts';
import { listOrdersBefore, noteQuestion, searchList, settleDoubts } from './ordersInDoubt';

jest.mock('@/platform/dialogs');

/**
 * Functions and not snapshots: a call reads the state of that moment, also after an order has
 * emptied the cart.
 */
const cart = useCartStore.getState;
const basket = useMultiBusinessCartStore.getState;
/**
 * Two businesses, so that the basket gets two groups; `store` uses the same ids, 12 and 7, for the
 * orders of a group.
 */
const kebab = { item_id: 5, businessId: '12', businessName: 'Kebab', price: 6000, qty: 2 };
const tea = { item_id: 9, businessId: '7', businessName: 'Naz', price: 1000, qty: 1 };

type Answer = ReturnType<Parameters<typeof answerRequests>[0]>;

/** What the server has, the newest first, and what becomes of each order that comes in. */
let stored: Record<OrderKind, object[]>;
/**
 * Storing and answering are separate, so a test can keep the order and lose the answer, or the
 * other way round.
 */
let receive: (store: () => { data: object }) => Answer;
let list: (kind: OrderKind) => Answer;
/** The keys of the orders that came in. Single ones have none. */
let keys: (string | undefined)[];

/**
 * Goes up by two for a test, because some also sign in `userId + 1`, and what is remembered of a
 * user's orders outlasts a test.
 */
let userId = 0;
const signIn = (id: number) => useUserStore.getState().setUser({ id });
/**
 * Lets waiting promises run as well, so `wait(0)` gets a request on its way without any time
 * passing.
 */
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const told = () => jest.mocked(showDialog).mock.calls.map(([{ text }]) => text);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  queryClient.clear();
  // Nobody who has ordered before.
  signIn((userId += 2));
  await saveSession('token');
  stored = { single: [{ id: 1 }], group: [{ public_code: 'G-1' }] };
  list = (kind) => ({ data: { data: stored[kind] } });
  receive = (store) => store();
  keys = [];
  answerRequests(({ method, url, key }) => {
    const kind = url.includes('order-groups') ? 'group' : 'single';
    if (method === 'GET') return list(kind);
    keys.push(key);
    return receive(() => store(kind));
  });
  cart().clearCart();
  cart().addItem(kebab);
  basket().clearCart();
  basket().setAvailability({ enabled: true, company_fee: { rate_iqd: 1000 } });
});

function store(kind: OrderKind) {
  // Counts the requests that are in when the order is stored, which includes its own: with one the
  // id is 11, with two it is 12.
  const id = keys.length + 10;
  const created_at = new Date().toISOString();
  const order =
    kind === 'single'
      ? { id, created_at, business: { name: 'Kebab' } }
      : {
          public_code: `G-${id}`,
          orders: [12, 7].map((business_id) => ({ business_id, created_at })),
        };
  stored[kind].unshift(order);
  return { data: { [kind === 'single' ? 'order' : 'order_group']: order } };
}

const place = {
  // The list from before is asked for at the moment of placing, unless a test hands over one that
  // it asked for earlier.
  single: (before = listOrdersBefore('single')) =>
    placeMenuOrder(new Sender(), {
      ...{ businessId: '12', address: { id: 3 }, note: '', usePoints: false, currency: 'IQD' },
      before,
      onPlaced: () => undefined,
    }),
  group() {
    const before = listOrdersBefore('group');
    return placeOrderGroup(new Sender(), { addressId: 3, before, language: 'en' });
  },
};

/** Fills the basket in place of the cart, where that is what is ordered. */
function fill(kind: OrderKind) {
  if (kind === 'single') return;
  cart().clearCart();
  basket().addItem(kebab);
  basket().addItem(tea);
}

const isEmpty = () => !cart().items.length && !basket().groups.length;

const later = (seconds: number, answer: () => Answer) => () =>
  new Promise<void>((resolve) => setTimeout(resolve, seconds * 1000)).then(answer);

/**
 * The server has the order, but the customer's side gets something else for an answer.
 */
const afterStoring = (answer: () => Answer) => (store: () => { data: object }) => {
  store();
  return answer();
};

/**
 * The number is how many seconds to wait for the outcome. One is enough where the first look at
 * the list, made at once, finds the order; 31 is just past the 30 seconds that an order has.
 */
const troubles: [string, typeof receive, number][] = [
  ['lost', afterStoring(refuseConnection), 1],
  ['never given', afterStoring(neverAnswer), 31],
  ['24 s late', (answer) => later(24, answer)(), 25],
  ['a 500', afterStoring(() => ({ status: 500, data: { message: 'Oops' } })), 1],
  ["a gateway's page", afterStoring(() => ({ status: 504, data: '<html>' })), 1],
  ["a hotel's page", afterStoring(() => ({ data: '<html>' })), 1],
  ['without the order', afterStoring(() => ({ data: { ok: true } })), 1],
  [
    'lost before the order is stored',
    (answer) => {
      // Not awaited: the connection fails at once and the order is stored 20 seconds later. The
      // list is looked at every 4 seconds, so the look at 24 finds it at the latest.
      void later(20, answer)();
      return refuseConnection();
    },
    25,
  ],
];

describe.each(['single', 'group'] as const)('an order from the cart: %s', (kind) => {
  test.each(troubles)('is placed once when the answer is %s', async (_, trouble, seconds) => {
    fill(kind);
    receive = trouble;
    const outcome = place[kind]();
    await wait(seconds);
    expect(await outcome).toMatchObject({ kind: 'placed' });
    // Finding the order must not involve sending it again.
    expect(keys).toHaveLength(1);
    expect(isEmpty()).toBe(true);
    expect(await settleDoubts()).toBe('none');
  });

  test("is found when it is its customer's first, and there was no list before", async () => {
    fill(kind);
    stored[kind] = [];
    // With no orders, the answer lacks its `data`, just as in the "no list" case further down, so
    // the time of the order has to prove it.
    list = () => ({ data: stored[kind].length ? { data: stored[kind] } : {} });
    receive = afterStoring(refuseConnection);
    const outcome = place[kind]();
    await wait(1);
    expect(await outcome).toMatchObject({ kind: 'placed' });
  });

  test('stays in doubt while the list lacks it, and leaves the cart once it comes', async () => {
    fill(kind);
    receive = refuseConnection;
    const outcome = place[kind]();
    // The looks come every 4 seconds. At 28 the 30 seconds aren't over, so the last one follows at
    // 32, which the next wait passes.
    await wait(29);
    expect(isEmpty()).toBe(false);
    await wait(5);
    expect(await outcome).toEqual({ kind: 'unknown' });
    expect(await settleDoubts()).toBe('open');
    // An order from the basket leaves the cart itself out of doubt.
    expect(await isCartInDoubt()).toBe(kind === 'single');

    // The order turns up after its sender has given up, so a dialog has to tell the customer, and
    // the lines go only now.
    store(kind);
    expect(await searchList(kind, (await listMyOrders(kind))!, `${userId}`)).toBe(false);
    expect(isEmpty()).toBe(true);
    expect(told()).toEqual([expect.stringMatching(/^Your order from Kebab.* was placed\.$/)]);
    expect(await isCartInDoubt()).toBe(false);
  });

  test('is found before the next one, which is not sent and stays', async () => {
    fill(kind);
    receive = refuseConnection;
    const outcome = place[kind]();
    await wait(35);
    await outcome;
    store(kind);
    const more = { ...kebab, item_id: 6 };
    if (kind === 'single') cart().addItem(more);
    else basket().addItem(more);
    expect(await settleDoubts()).toBe('found');
    expect(told()).toEqual([expect.stringMatching('What is in your cart now has not been sent.')]);
    // The new dish is of the same business as the kebab, so in the basket it is what remains of
    // that group, while the group of the tea goes.
    const [left] = kind === 'single' ? [cart().items] : basket().groups.map(({ items }) => items);
    expect(left).toMatchObject([{ item_id: 6 }]);
  });

  // The 500 is a refusal because of its code. The one among `troubles` has only a message, so
  // there the list is asked.
  test.each([
    [422, { message: 'No driver' }],
    [500, { code: 'business_closed' }],
  ])('that is refused is not looked for: %d %j', async (status, data) => {
    fill(kind);
    receive = () => ({ status, data });
    expect((await place[kind]()).kind).toMatch(/refused|restricted/);
    expect(isEmpty()).toBe(false);
    expect(await settleDoubts()).toBe('none');
  });
});

test('an order that arrives while its customer reviews another one keeps that from going out', async () => {
  receive = refuseConnection;
  void place.single();
  await wait(35);
  // Stands for a customer who was asked about the doubt and wants to order all the same.
  await noteQuestion();
  // This list is asked for before the first order is stored, as it is when a checkout stays open
  // for a while. The search right before sending has to notice the order.
  const before = listOrdersBefore('single');
  await wait(5);
  store('single');
  expect(await place.single(before)).toEqual({ kind: 'found' });
  expect(keys).toHaveLength(1);
  expect(isEmpty()).toBe(true);
});

// The sent order is from Kebab, business 12, and the list from before has only id 1. A new order
// counts unless something in it speaks against that, so the bare id 2 is enough.
test.each<[string, object, boolean]>([
  ['came since', { id: 2 }, true],
  ['belongs to a group', { id: 2, order_group_id: 4 }, false],
  ['names another business', { id: 2, business: { name: 'Naz' } }, false],
  ['names the id of another business', { id: 2, business_id: 7 }, false],
  ['was there before', { id: 1 }, false],
])('an order that %s is the one that was sent: %#', async (_, order, isIt) => {
  receive = refuseConnection;
  const outcome = place.single();
  // Gives the list from before time to load. An order added sooner would count as known already.
  await wait(1);
  stored.single.unshift(order);
  await wait(35);
  expect(await outcome).toMatchObject({ kind: isIt ? 'placed' : 'unknown' });
});

test.each([
  ['no answer', refuseConnection],
  ['no list', () => ({ data: {} })],
])('without a list from before (%s), only its time proves an order', async (_, answer) => {
  const listNow = list;
  // Holds only while the list from before is loaded; later looks get the real one again.
  list = answer;
  receive = refuseConnection;
  const outcome = place.single();
  await wait(1);
  list = listNow;
  stored.single.unshift(
    // The last one, by somebody who is quick.
    { id: 2, created_at: new Date(Date.now() - 7000).toISOString() },
    { id: 3 },
  );
  // The look at 4 seconds sees both orders. The first was made 6 seconds before the sending and
  // the second has no time, so neither proves anything, though both are new.
  await wait(5);
  expect(isEmpty()).toBe(false);
  store('single');
  await wait(5);
  expect(await outcome).toMatchObject({ kind: 'placed', placed: { order: { id: 11 } } });
});

/** Answers when the test says so. */
function answerLater() {
  // One entry for each request, in the order they came. The order is stored only when its entry is
  // called.
  const answers: (() => void)[] = [];
  receive = (store) => new Promise((resolve) => answers.push(() => resolve(store())));
  return answers;
}

test('while an order is on its way, the same shares its outcome and another one stays', async () => {
  const answers = answerLater();
  const outcomes = [place.single(), place.single()];
  await wait(0);
  // Makes it another order than the one on its way, so it is refused as busy instead of sharing
  // that outcome.
  cart().addItem({ ...kebab, item_id: 6 });
  basket().addItem(tea);
  expect(await place.single()).toEqual({ kind: 'busy' });
  expect(await place.group()).toEqual({ kind: 'busy' });
  answers[0]!();
  const [first, second] = await Promise.all(outcomes);
  expect(first).toMatchObject({ kind: 'placed' });
  expect(second).toEqual(first);
  expect(keys).toHaveLength(1);
  // Only the lines that were sent are taken out; what was added meanwhile stays in both carts.
  expect(cart().items).toMatchObject([{ item_id: 6 }]);
  expect(basket().groups).toHaveLength(1);
});

test('an order from the basket leaves the same dish in the cart', async () => {
  basket().addItem(kebab);
  basket().addItem(tea);
  await place.group();
  expect([cart().items.length, basket().groups.length]).toEqual([1, 0]);
});

test('the next person has a cart and orders of their own', async () => {
  const answers = answerLater();
  const first = place.single();
  await wait(0);
  // An order on its way blocks its own user only, so the second one is sent and not busy.
  signIn(userId + 1);
  const second = place.single();
  await wait(0);
  answers[0]!();
  await first;
  // The end of the first order must not empty the cart of whoever is signed in by then.
  expect(isEmpty()).toBe(false);
  answers[1]!();
  expect(await second).toMatchObject({ placed: { order: { id: 12 } } });
  expect(isEmpty()).toBe(true);
});

test('a basket keeps its key until it is placed, and asks about one that is used up', async () => {
  fill('group');
  // The 422 closes the attempt but its key is kept. The 409 says that the server knows the key,
  // yet the list has no such order, so the attempt stays open.
  const refusals = [
    { status: 422, data: {} },
    { status: 409, data: { code: 'idempotency_key_reused' } },
  ];
  receive = (store) => refusals.shift() ?? store();
  expect(await place.group()).toMatchObject({ kind: 'refused' });
  expect(await place.group()).toMatchObject({ message: expect.stringMatching('Review the cart') });
  expect(await settleDoubts()).toBe('open');
  // Without this, the open attempt would end the next try as unknown before anything is sent.
  await noteQuestion();
  expect(await place.group()).toMatchObject({ kind: 'placed' });
  // The same basket as before, but its attempt went when it was placed, so the fourth request gets
  // a new key.
  fill('group');
  await place.group();
  const [key] = keys;
  expect(keys).toEqual([key, key, key, expect.not.stringMatching(key!)]);
});

test('a basket whose key is used up was placed before', async () => {
  fill('group');
  // The same 409 as above, but here the list has the order, which makes it placed and not refused.
  receive = afterStoring(() => ({ status: 409, data: { code: 'idempotency_key_reused' } }));
  expect(await place.group()).toMatchObject({ kind: 'placed', publicCode: 'G-11' });
});

test('an order that was on its way when the app was closed is found by its next run', async () => {
  receive = neverAnswer;
  void place.single();
  await wait(1);
  // The attempt is written to the device before the request leaves, so it is there although no
  // answer ever comes.
  const kept = await keyValueStore.get(`@menu_order_attempt:${userId}`);
  // For this run, it is still on its way.
  const ofNextRun = kept!.replace('mobile-group', 'another');
  // Goes to another user, because for the first one an order is still being sent in this run.
  await keyValueStore.set(`@menu_order_attempt:${userId + 1}`, ofNextRun);
  signIn(userId + 1);
  // The start loads the orders before the carts are there.
  const orders = new QueryObserver(queryClient, myOrdersQuery(`${userId + 1}`));
  const leave = orders.subscribe(() => undefined);
  await wait(0);
  // Stored after the query had its chance to load, so `resumeCarts` has to find an order that the
  // earlier list lacked.
  store('single');
  await resumeCarts();
  leave();
  expect(told()).toEqual(['Your order from Kebab was placed.']);
  expect(isEmpty()).toBe(true);
});
