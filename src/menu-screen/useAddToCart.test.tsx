import { act, renderHook } from '@testing-library/react-native';

import { useCartStore } from '@/cart/stores/useCartStore';
import { readMenuItem } from '@/catalogue/items/readMenuItem';
import { LocaleProvider } from '@/i18n/LocaleProvider';

import { useAddToCart } from './useAddToCart';

test('two adds at once are one line', async () => {
  const { result } = renderHook(() => useAddToCart('7'), { wrapper: LocaleProvider });
  const tea = readMenuItem({ id: 5, name: 'Tea', price: 500 });
  const { quickAddItem } = result.current;
  const added = await act(() => Promise.all([quickAddItem(tea), quickAddItem(tea)]));
  expect(added).toEqual([true, false]);
  expect(useCartStore.getState().items).toMatchObject([{ item_id: 5, qty: 1 }]);
});
