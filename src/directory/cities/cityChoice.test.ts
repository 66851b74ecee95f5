/*
 * Takes a stored city through a start of the app: it is restored, kept while no served cities are
 * known, then dropped from both state and storage when they don't include it.
 */
import { readCity, readProvince } from '@/core/records/readCity';
import { keyValueStore } from '@/platform/keyValueStore';

import { restoreMenusCity, settleMenusCity } from './cityChoice';
import { useMenusCity } from './menusCity';
import { loadStoredCity, rememberManualChoice, storeCity } from './storedCity';

test('a stored city that the server no longer has is forgotten once its cities are known', async () => {
  // Marks the choice as the user's own, so that dropping the city doesn't set off a search for the
  // phone's position.
  await rememberManualChoice();
  await storeCity(readCity({ id: 99, name: 'Atlantis' }));
  await restoreMenusCity();
  await settleMenusCity([]);
  expect(await loadStoredCity()).toMatchObject({ id: 99 });

  // The earlier call with no provinces returned before marking the city as settled, so this one
  // still does the comparison.
  await settleMenusCity([readProvince({ id: 1, cities: [{ id: 3, name: 'Erbil' }] })]);
  expect(useMenusCity.getState().city).toBeNull();
  expect(await keyValueStore.get('ZIRUZI_MENUS_SELECTED_CITY')).toBeNull();
});
