/*
 * Runs the cart hook on the real cart stores, with the dialogs mocked and the server's answers
 * made up by the test. As no dialog is drawn, the test takes the buttons that showDialog was given
 * and presses them itself, which settles the promise the hook waits for. Before each test the cart
 * is filled from business 7.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useCartStore } from '@/cart/stores/useCartStore';
import { useMultiBusinessCartStore } from '@/cart/stores/useMultiBusinessCartStore';
import { queryClient } from '@/core/api/queryClient';
import { LocaleProvider } from '@/i18n/LocaleProvider';
import { showDialog } from '@/platform/dialogs';

import { answerRequests } from '../../../testing/answerRequests';
import { readItem } from '../protocol/readPreviews';
import { useCartActions } from './useCartActions';

// The mock keeps its calls, and press finds the buttons in them.
jest.mock('@/platform/dialogs');
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ navigate: jest.fn() }) }));

const cart = () => useCartStore.getState().items.map(({ businessId }) => String(businessId));
const fillCart = (businessId: number) => {
  useCartStore.getState().clearCart();
  useCartStore.getState().addItem({ item_id: 1, businessId, price: 500 });
};

/** Answers the question that is open. */
const press = (name: string) =>
  act(async () => {
    // The last call is the question that is open now, so the presses have to follow the order in
    // which the dialogs come.
    const { buttons } = jest.mocked(showDialog).mock.lastCall![0];
    buttons.find(({ text }) => text === name)!.onPress!();
  });

// A test that needs real answers sets its own; otherwise requests fail, and the price refresh
// after an addition has nothing to work with.
beforeEach(() => {
  answerRequests(() => ({ status: 500 }));
  useMultiBusinessCartStore.getState().clearCart();
  fillCart(7);
});
afterAll(() => queryClient.clear());

// In the third case the cart becomes one of business 8 while the question is still open. The user
// agreed to lose the cart of 7, so that of 8 stays, and the chat says that the item couldn't be
// added.
test.each([
  ['kept', 'Keep current cart', undefined, ['7'], []],
  ['replaced', 'Replace cart', undefined, ['9'], [['aiAssistant.addedToCart', true]]],
  ['another one by now', 'Replace cart', 8, ['8'], [['aiAssistant.couldNotAddItem']]],
])("another business's cart that is %s", async (_, answer, meanwhile, inCart, said) => {
  const say = jest.fn();
  const { result } = renderHook(() => useCartActions(say), { wrapper: LocaleProvider });
  await act(async () => undefined);
  const kebab = readItem({ id: 3, business_id: 9, price: 5000, available: 'yes' });
  // Not awaited yet: it settles after both dialogs are answered, and waiting here would never end.
  const outcome = result.current.addItem(kebab);
  await press('Add to cart');
  if (meanwhile) fillCart(meanwhile);
  await press(answer);
  await act(async () => void (await outcome));
  expect(cart()).toEqual(inCart);
  expect(say.mock.calls).toEqual(said);
});

test('what the chat has one name for gets those of its menu, in each language', async () => {
  const names = (name: string) => ({ name, name_ar: `${name} ar`, name_ku: `${name} ku` });
  // A request for an item gets the item, and any other gets the menu of the business.
  answerRequests(({ url }) => ({
    data: url.includes('/items/')
      ? { id: 3, price: 5000, ...names('Kebab') }
      : { business: { id: 7, ...names('Grill') }, categories: [], settings: {} },
  }));
  // With an empty cart there is nothing to replace, so this test presses no button.
  useCartStore.getState().clearCart();
  const { result } = renderHook(() => useCartActions(jest.fn()), { wrapper: LocaleProvider });
  await act(async () => undefined);
  const one = { itemId: 3, itemName: 'Kebab', businessId: 7, businessName: 'Grill', price: 5000 };
  const proposal = { ...one, id: '', pricedAt: Date.now(), currency: 'IQD', quantity: 1 } as const;
  await act(async () => void (await result.current.addProposal(proposal)));
  // The line is built with one name each for item and business. The other languages come from the
  // refresh that follows the addition.
  expect(useCartStore.getState().items).toMatchObject([
    {
      names: { ar: 'Kebab ar', ku: 'Kebab ku' },
      businessNames: { ar: 'Grill ar', ku: 'Grill ku' },
    },
  ]);
});
