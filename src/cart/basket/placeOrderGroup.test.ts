import { Sender } from '@/core/api/sender';
import { queryClient } from '@/core/api/queryClient';
import { myOrdersQuery } from '@/core/api/myOrders';
import { useUserStore } from '@/core/session/useUserStore';

import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { orderGroupAttempts, placeOrderGroup } from './placeOrderGroup';

const basket = useMultiBusinessCartStore.getState;
const kebab = { item_id: 5, businessId: 12, qty: 2 };
const group = { public_code: 'G-7', grand_total: 21000, multi_business_fee: { amount: 1000 } };

const place = () => placeOrderGroup(new Sender(), { addressId: 3, language: 'en' });

/** Answers in turn, the last one again and again. Gives the keys that came in. */
function answer(...answers: Parameters<typeof answerRequests>[0][]) {
  const requests = answerRequests((request) =>
    (answers.length > 1 ? answers.shift()! : answers[0]!)(request),
  );
  return () => requests.map(({ body }) => (body as { idempotency_key: string }).idempotency_key);
}

const accept = () => ({ status: 201, data: { order_group: group } });

let userId = 0;

beforeEach(() => {
  jest.useFakeTimers();
  // Nobody who has ordered before.
  useUserStore.getState().setUser({ id: ++userId });
  basket().clearCart();
  basket().setAvailability({ enabled: true, company_fee: { rate_iqd: 1000 } });
  basket().addItem(kebab);
  basket().addItem({ item_id: 9, businessId: 7 });
});

test('a try without an answer is repeated under its key, and the basket is empty then', async () => {
  const keys = answer(refuseConnection, refuseConnection, accept);
  expect(await place()).toEqual({ kind: 'unknown' });
  expect(basket().groups).toHaveLength(2);
  expect(await place()).toEqual({
    kind: 'placed',
    publicCode: 'G-7',
    companyFee: 1000,
    total: 21000,
  });
  expect(new Set(keys()).size).toBe(1);
  expect(basket().groups).toEqual([]);

  basket().addItem(kebab);
  await place();
  expect(new Set(keys()).size).toBe(2);
});

test.each([
  ['is another', [accept], true],
  ['may be another', [refuseConnection, refuseConnection], true],
  ['is none', [() => ({ status: 409 })], false],
])('the orders are loaded anew when there %s', async (_case, answers, isInvalidated) => {
  const { queryKey } = myOrdersQuery('1');
  queryClient.setQueryData(queryKey, []);
  answer(...answers);
  await place();
  expect(queryClient.getQueryState(queryKey)).toMatchObject({ isInvalidated });
  queryClient.clear();
});

test('two taps are one order', async () => {
  const keys = answer(accept);
  const [first, second] = await Promise.all([place(), place()]);
  expect(first).toMatchObject({ kind: 'placed' });
  expect(second).toBe(first);
  expect(keys()).toHaveLength(1);
});

test('a changed basket is an order of its own, also while the first is on its way', async () => {
  const answers: ((reply: ReturnType<typeof accept>) => void)[] = [];
  const keys = answer(() => new Promise((resolve) => answers.push(resolve)));
  const first = place();
  await jest.advanceTimersByTimeAsync(0);
  basket().updateQty(kebab, 3);
  const second = place();
  await jest.advanceTimersByTimeAsync(0);
  expect(new Set(keys()).size).toBe(2);
  answers[1]!({ status: 201, data: { order_group: { ...group, public_code: 'G-8' } } });
  answers[0]!(accept());
  expect([await first, await second]).toMatchObject([{ publicCode: 'G-7' }, { publicCode: 'G-8' }]);
});

test('what the former person ordered stays in the basket of the next one', async () => {
  let accepted!: (reply: ReturnType<typeof accept>) => void;
  answer(() => new Promise((resolve) => (accepted = resolve)));
  const placed = place();
  await jest.advanceTimersByTimeAsync(0);
  useUserStore.getState().setUser({ id: ++userId });
  accepted(accept());
  expect(await placed).toMatchObject({ kind: 'placed' });
  expect(basket().groups).toHaveLength(2);
});

test('another order gets another key', async () => {
  const keys = answer(refuseConnection, refuseConnection, accept);
  await place();
  expect(await orderGroupAttempts.isInDoubt()).toBe(true);
  await orderGroupAttempts.noteDoubt();
  basket().updateQty(kebab, 3);
  expect(await place()).toMatchObject({ kind: 'placed' });
  expect(new Set(keys()).size).toBe(2);
  expect(await orderGroupAttempts.isInDoubt()).toBe(false);
});

const closed = { code: 'business_closed', business_name: 'Naz' };

test.each([
  ['the key is used up', 409, { code: 'idempotency_key_reused' }, /^This checkout changed/, 2],
  ['a business is closed', 422, closed, /^Naz is currently closed/, 1],
  ['no reason is given', 422, {}, /^Please review the grouped cart/, 1],
  ['the fee is unknown', 503, { code: 'multi_business_fee_configuration_invalid' }, /fee is/, 1],
  ['something else is wrong', 500, { message: 'Out of paper' }, /^Out of paper$/, 1],
])(
  'explains a refusal, and tries again as it should: %s',
  async (_, status, data, message, count) => {
    const keys = answer(() => ({ status, data }), accept);
    expect(await place()).toEqual({ kind: 'refused', message: expect.stringMatching(message) });
    expect(await place()).toMatchObject({ kind: 'placed' });
    expect(new Set(keys()).size).toBe(count);
  },
);

test('learns from the server that there are no such orders now', async () => {
  answer(() => ({ status: 503, data: { code: 'multi_business_checkout_disabled' } }));
  expect(await place()).toMatchObject({ kind: 'disabled' });
  expect(basket()).toMatchObject({ featureEnabled: false, groups: [{}, {}] });
});

test('sends nothing while the fee is unknown, or without an address', async () => {
  const keys = answer(accept);
  const incomplete = { kind: 'refused', message: expect.stringContaining('delivery address') };
  expect(await placeOrderGroup(new Sender(), { addressId: null, language: 'en' })).toEqual(
    incomplete,
  );
  basket().setAvailability({ enabled: true });
  expect(await place()).toEqual(incomplete);
  expect(keys()).toEqual([]);
});

test.each(['<html>', '', { ok: true }])('%j is no order', async (data) => {
  answer(() => ({ data }));
  expect(await place()).toEqual({ kind: 'unknown' });
  expect(basket().groups).toHaveLength(2);
});
