/*
 * Exercises placeMenuOrder against a fake backend whose answers each test releases by hand, so
 * that two orders can be on their way at once. place() starts an order and returns while it is
 * still pending; settle[n] then answers request n, counted in the order of sending, repeats
 * included. What is checked is which orders share a request and its key, and what is left in the
 * cart and in doubt afterwards.
 */
import { Sender } from '@/core/api/sender';
import { saveSession } from '@/core/session/sessionToken';
import { useUserStore } from '@/core/session/useUserStore';
import { keyValueStore } from '@/platform/keyValueStore';

import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { useCartStore } from '../stores/useCartStore';
import { menuOrderAttempts, placeMenuOrder } from './placeMenuOrder';

const cart = useCartStore.getState;
const kebab = { item_id: 5, businessId: '12', price: 6000, qty: 2 };
const coffee = { item_id: 9, businessId: '7', price: 2000, qty: 1 };

let userId = 0;
const signIn = (id: number) => useUserStore.getState().setUser({ id });

/** Answers each order when the test says so; gives their keys. */
let settle: ((answer: ReturnType<typeof placed> | ReturnType<typeof refuseConnection>) => void)[];
let requests: ReturnType<typeof answerRequests>;
const placed = (id: number) => ({ status: 201, data: { order: { id } } });

beforeEach(async () => {
  jest.useFakeTimers();
  // Steps by two because some tests sign in userId + 1 as the next person: with 2 in one test and
  // 4 in the following, that 3 never meets a later test's person.
  signIn((userId += 2));
  await saveSession('token');
  settle = [];
  requests = answerRequests(() => new Promise((resolve) => settle.push(resolve)));
  cart().clearCart();
  cart().addItem(kebab);
});

async function place(businessId = '12') {
  const outcome = placeMenuOrder(new Sender(), {
    businessId,
    address: { id: 3 },
    note: '',
    usePoints: false,
    onPlaced: () => undefined,
  });
  await jest.advanceTimersByTimeAsync(0);
  // Wrapped in an object, because an async function that returned the promise itself would wait
  // for it, and the test couldn't answer the request meanwhile.
  return { outcome };
}

test('the same order of the same person is sent once, and shares its outcome', async () => {
  const first = await place();
  const second = await place();
  settle[0]!(placed(77));
  expect(await first.outcome).toMatchObject({ placed: { order: { id: 77 } } });
  expect(await second.outcome).toBe(await first.outcome);
  expect(requests).toHaveLength(1);
  expect(cart().items).toEqual([]);
});

test.each([
  ['of another business', () => cart().addItem(coffee), '7'],
  ['of more', () => cart().addItem(kebab), '12'],
  ['of the next person', () => signIn(userId + 1), '12'],
])('an order %s has its own outcome, while the first is on its way', async (_, change, id) => {
  const first = await place();
  change();
  const wanted = cart().items;
  const second = await place(id);
  // The business id is the last part but one of the path, as in /api/menu/12/orders.
  expect(requests.map(({ url }) => url.split('/').at(-2))).toEqual(['12', id]);
  expect(requests[1]!.key).not.toBe(requests[0]!.key);

  settle[1]!(placed(78));
  expect(await second.outcome).toMatchObject({ placed: { order: { id: 78 } } });
  expect(cart().items).toEqual([]);
  cart().addItem(wanted[0]!);
  settle[0]!(refuseConnection());
  await jest.advanceTimersByTimeAsync(0);
  // Sent again, unless somebody else would send it.
  settle[2]?.(refuseConnection());
  expect(await first.outcome).toEqual({ kind: 'unknown' });
  expect(cart().items).toHaveLength(1);
  // The doubt is stored under the person's id, so in the third case the first person has to be
  // back before asking.
  signIn(userId);
  expect(await menuOrderAttempts.isInDoubt()).toBe(true);
});

test('what the former person ordered stays in the cart of the next one', async () => {
  const { outcome } = await place();
  signIn(userId + 1);
  settle[0]!(placed(77));
  await outcome;
  expect(cart().items).toMatchObject([kebab]);
});

test('an order whose outcome another tab has heard of is no longer in doubt', async () => {
  const { outcome } = await place();
  settle[0]!(refuseConnection());
  await jest.advanceTimersByTimeAsync(0);
  settle[1]!(refuseConnection());
  await outcome;
  expect(await menuOrderAttempts.isInDoubt()).toBe(true);
  await keyValueStore.remove(`@menu_order_attempt:${userId}`);
  expect(await menuOrderAttempts.isInDoubt()).toBe(false);
  await place();
  // Requests 0 and 1 are the first try and its repeat, so 2 is the new order.
  expect(requests[2]!.key).not.toBe(requests[0]!.key);
});
