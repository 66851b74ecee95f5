/*
 * Runs whole orders against answers made up for each test, and looks at the outcome, the requests
 * and the basket's store. Before each test the basket is filled anew with one item from each of
 * two businesses and a known company fee, so that an order can go out unless the test takes
 * something away.
 */
import { Sender } from '@/core/api/sender';
import { useUserStore } from '@/core/session/useUserStore';

import { answerRequests } from '../../../testing/answerRequests';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { placeOrderGroup } from './placeOrderGroup';

const basket = useMultiBusinessCartStore.getState;
const kebab = { item_id: 5, businessId: 12, qty: 2 };
const group = { public_code: 'G-7', grand_total: 21000, multi_business_fee: { amount: 1000 } };

/**
 * The empty list stands for a customer without earlier orders.
 */
const place = (addressId: number | null = 3) =>
  placeOrderGroup(new Sender(), { addressId, before: Promise.resolve([]), language: 'en' });

/**
 * Counts on through all tests, so each one runs as another user.
 */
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

test('tells what the order is called and what it costs', async () => {
  const requests = answerRequests(() => ({ status: 201, data: { order_group: group } }));
  expect(await place()).toEqual({
    kind: 'placed',
    publicCode: 'G-7',
    companyFee: 1000,
    total: 21000,
  });
  // The key goes out twice, in the body and beside it, and both must be the same.
  const body = requests[0]!.body as { idempotency_key: string };
  expect(requests[0]!.key).toBe(body.idempotency_key);
});

const closed = { code: 'business_closed', business_name: 'Naz' };

// The first two rows share status 422: with a known code the text names the business, without one
// the general text is used. The last row shows the server's own message passing through.
test.each([
  ['a business is closed', 422, closed, /^Naz is currently closed/],
  ['no reason is given', 422, {}, /^Please review the grouped cart/],
  ['the fee is unknown', 503, { code: 'multi_business_fee_configuration_invalid' }, /fee is/],
  ['something else is wrong', 400, { message: 'Out of paper' }, /^Out of paper$/],
])('explains a refusal: %s', async (_, status, data, message) => {
  answerRequests(() => ({ status, data }));
  expect(await place()).toEqual({ kind: 'refused', message: expect.stringMatching(message) });
});

test('learns from the server that there are no such orders now', async () => {
  answerRequests(() => ({ status: 503, data: { code: 'multi_business_checkout_disabled' } }));
  expect(await place()).toMatchObject({ kind: 'disabled' });
  // The feature is switched off, but both groups stay in the basket.
  expect(basket()).toMatchObject({ featureEnabled: false, groups: [{}, {}] });
});

test('sends nothing while the fee is unknown, or without an address', async () => {
  const requests = answerRequests(() => ({}));
  const incomplete = { kind: 'refused', message: expect.stringContaining('delivery address') };
  // The fee is still known here, so the missing address alone stops the order. Below it is the
  // other way round.
  expect(await place(null)).toEqual(incomplete);
  basket().setAvailability({ enabled: true });
  expect(await place()).toEqual(incomplete);
  expect(requests).toEqual([]);
});
