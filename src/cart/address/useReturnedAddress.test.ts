/*
 * Tests that an address handed over by another screen reaches the callback once, and only when the
 * screen is in front.
 */
import { act, renderHook } from '@testing-library/react-native';

import { CHECKOUT_SELECTED_ADDRESS_KEY, handOverAddress } from '@/addresses/selectedAddress';
import { keyValueStore } from '@/platform/keyValueStore';

import { useReturnedAddress } from './useReturnedAddress';

/**
 * Jest lets a mock factory use an outer variable only if its name starts with "mock".
 */
let mockFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocused }));

test('takes a chosen address once, when its screen is in front', async () => {
  const returned: unknown[] = [];
  const { rerender } = renderHook(() => useReturnedAddress(({ id }) => returned.push(id)));
  async function show(focused: boolean) {
    mockFocused = focused;
    await act(async () => rerender({}));
  }

  await show(false);
  await handOverAddress({ id: 3 });
  expect(returned).toEqual([]);
  await show(true);
  await show(false);
  await show(true);
  expect(returned).toEqual([3]);

  await show(false);
  // Half a JSON object must neither reach the callback nor raise an error.
  await keyValueStore.set(CHECKOUT_SELECTED_ADDRESS_KEY, '{"id":');
  await show(true);
  expect(returned).toEqual([3]);
});
