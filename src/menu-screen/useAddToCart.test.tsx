/*
 * Checks how quick taps on the plus behave while the first one still waits for the server. A
 * helper makes three taps before there is an answer, then releases it and returns the three
 * promises. The tests compare what those resolve to with what the carts hold afterwards. Both
 * stores and the query cache outlive a test, so they are emptied before each.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useCartStore } from '@/cart/stores/useCartStore';
import { useMultiBusinessCartStore } from '@/cart/stores/useMultiBusinessCartStore';
import { readMenuItem } from '@/catalogue/items/readMenuItem';
import { queryClient } from '@/core/api/queryClient';
import { LocaleProvider } from '@/i18n/LocaleProvider';
import { showDialog } from '@/platform/dialogs';

import { answerRequests } from '../../testing/answerRequests';
import { useAddToCart } from './useAddToCart';

jest.mock('@/platform/dialogs');

const tea = readMenuItem({ id: 5, name: 'Tea', price: 500 });

/** Taps on the plus of a card, before the server says whether there are grouped orders. */
async function tapThreeTimes(availability: { status?: number; data?: object }) {
  // Replaced once a request is made, hence the empty `act` before it is called: an earlier call
  // would answer nothing.
  let answer = () => {};
  answerRequests(() => new Promise((resolve) => (answer = () => resolve(availability))));
  const { result } = renderHook(() => useAddToCart('7'), { wrapper: LocaleProvider });
  // Taken once, so that all three taps use the same function with no new render between them.
  const { quickAddItem } = result.current;
  const taps = [quickAddItem(tea), quickAddItem(tea), quickAddItem(tea)];
  await act(async () => undefined);
  await act(async () => answer());
  return taps;
}

beforeEach(() => {
  jest.clearAllMocks();
  queryClient.clear();
  useCartStore.getState().clearCart();
  useMultiBusinessCartStore.getState().clearCart();
});
afterAll(() => queryClient.clear());

test.each([
  ['of this business', []],
  ['of several', [{ item_id: 9, businessId: 12 }]],
])('each of several quick taps counts in a cart %s', async (_, basket) => {
  basket.forEach(useMultiBusinessCartStore.getState().addItem);
  const taps = await tapThreeTimes({ data: { enabled: true } });
  expect(await Promise.all(taps)).toEqual([true, true, true]);
  const { groups } = useMultiBusinessCartStore.getState();
  // The basket already holds a group for the other business, so this one's is the second. Without
  // groups, the tea is in the single cart.
  const items = groups[1]?.items ?? useCartStore.getState().items;
  expect(items).toMatchObject([{ item_id: 5, qty: 3 }]);
});

test("taps that meet the question about another business's cart add nothing", async () => {
  useCartStore.getState().addItem({ item_id: 9, businessId: 12 });
  const taps = await tapThreeTimes({ status: 500 });
  const [keep, startNew] = jest.mocked(showDialog).mock.lastCall![0].buttons;
  expect(keep!.text).toBe('Keep current cart');
  await act(async () => startNew!.onPress!());
  // The first tap waited for the dialog and was added once the cart had been replaced. The other
  // two were made before the question, so they are dropped and do not ask again.
  expect(await Promise.all(taps)).toEqual([true, false, false]);
  expect(showDialog).toHaveBeenCalledTimes(1);
  expect(useCartStore.getState().items).toMatchObject([{ item_id: 5, qty: 1 }]);
});
