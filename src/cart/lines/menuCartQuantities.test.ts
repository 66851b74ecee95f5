/*
 * Checks which of the two carts answers for a line, a product and the totals, and which one a step
 * changes. Both stores outlive a test, so each test starts by clearing them and filling the cart
 * of one business with two lines of the same item.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useCartStore } from '../stores/useCartStore';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import {
  adjustLatestMenuCartLineQuantity,
  getLatestMenuCartLine,
  useMenuCartLineQuantity,
  useMenuCartProductQuantity,
  useMenuCartTotals,
} from './menuCartQuantities';

const kebab = { businessId: '12', itemId: '5' };
const inRed = { ...kebab, color: 'red' };

beforeEach(() => {
  jest.useFakeTimers();
  useMultiBusinessCartStore.getState().clearCart();
  const cart = useCartStore.getState();
  cart.clearCart();
  cart.addItem({ item_id: 5, businessId: 12, price: 1000, qty: 2, currency: 'USD' });
  cart.addItem({ item_id: 5, businessId: 12, price: 1500, color: 'red' });
});

test('the cart of one business answers until the business has a part in the basket', () => {
  const { result } = renderHook(() => ({
    line: useMenuCartLineQuantity(kebab),
    product: useMenuCartProductQuantity(kebab),
    ...useMenuCartTotals(),
  }));
  // 2 plain and 1 red make 3 units, at 2 × 1000 + 1500 = 3500.
  expect(result.current).toEqual({
    line: 2,
    product: 3,
    cartCount: 3,
    cartSubtotal: 3500,
    cartCurrency: 'USD',
    hasMultiBusinessCart: false,
  });
  const { addItem } = useMultiBusinessCartStore.getState();
  act(() => void addItem({ item_id: 9, businessId: 7, price: 100, qty: 4 }));
  // The totals follow the basket as soon as it holds anything, but business 12 has no part in it,
  // so its line is still read from the single cart.
  expect(result.current).toMatchObject({ line: 2, cartCount: 4, cartCurrency: 'IQD' });
  act(() => void addItem({ item_id: 6, businessId: 12, price: 1000 }));
  // Now 12 has a part without item 5. That gives 0 and not null, so the single cart's 2 no longer
  // shows. The subtotal is 4 × 100 + 1000.
  expect(result.current).toMatchObject({ line: 0, product: 0, cartCount: 5, cartSubtotal: 1400 });
});

test('steps the line where it is', () => {
  expect(adjustLatestMenuCartLineQuantity(inRed, -1)).toBe(true);
  // The step before took red from 1 to 0, and a step doesn't bring back a line that is gone.
  expect(adjustLatestMenuCartLineQuantity(inRed, 1)).toBe(false);
  expect(adjustLatestMenuCartLineQuantity(kebab, 200)).toBe(true);
  expect(getLatestMenuCartLine(kebab)).toMatchObject({ cart: 'single', quantity: 202 });

  useMultiBusinessCartStore.getState().addItem({ item_id: 5, businessId: 12, qty: 99 });
  // True says that the line was found, not that its quantity moved: it stays at 99.
  expect(adjustLatestMenuCartLineQuantity(kebab, 1)).toBe(true);
  expect(getLatestMenuCartLine(kebab)).toMatchObject({ cart: 'multi', quantity: 99 });
});
