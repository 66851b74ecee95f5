/*
 * Checks that `add` of `useItemOrder` lets nothing through while the cart has yet to answer, and
 * works again after that.
 */
import { act, renderHook } from '@testing-library/react-native';

import { readMenuItem } from '@/catalogue/items/readMenuItem';
import { LocaleProvider } from '@/i18n/LocaleProvider';

import { useItemOrder } from './useItemOrder';

test('two taps on "Add" add once, however long the cart takes', async () => {
  let answer = (_isAdded: boolean) => {};
  const onAdd = jest.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
  const item = readMenuItem({ id: 5, name: 'Tea', price: 500 });
  const { result } = renderHook(
    () => useItemOrder({ item, details: 'success', businessId: '7', isFashion: false, onAdd }),
    { wrapper: LocaleProvider },
  );
  // Both taps use the function of the same render, so a busy state that shows only after rendering
  // again would not stop the second.
  const { add } = result.current;
  await act(async () => void [add(), add()]);
  expect(onAdd).toHaveBeenCalledTimes(1);
  // Nothing was added, so another try has to reach the cart.
  await act(async () => answer(false));
  await act(async () => void add());
  expect(onAdd).toHaveBeenCalledTimes(2);
});
