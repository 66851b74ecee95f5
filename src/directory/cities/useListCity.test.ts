/*
 * Checks that choosing in a list opened with its own city replaces that city and updates the
 * shared one too, with the very same object in both places.
 */
import { act, renderHook } from '@testing-library/react-native';

import { readCity } from '@/core/records/readCity';

import { useMenusCity } from './menusCity';
import { useListCity } from './useListCity';

const erbil = readCity({ id: 3, name: 'Erbil' });

test('a city that is chosen in a list is the one of the first tab at once', async () => {
  const { result } = renderHook(() => useListCity(readCity({ id: 9 })));
  await act(async () => result.current.chooseCity(erbil));
  expect(result.current.city).toBe(erbil);
  expect(useMenusCity.getState().city).toBe(erbil);
});
