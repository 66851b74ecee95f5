/*
 * Runs the store of saved businesses against the device's key-value store: what it loads, what it
 * writes back, and how it tells ids apart. The store is shared by all tests here, so each sets the
 * state that it starts from.
 */
import { readBusiness } from '@/core/records/readBusiness';
import { keyValueStore } from '@/platform/keyValueStore';

import { useFavoritesStore } from './useFavoritesStore';

// The broken text below makes loading warn, which would clutter the output.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

test.each([
  ['nothing', null, []],
  ['a record', '{"id":1}', []],
  ['a broken text', '[{', []],
  ['a list', '[{"id":12},null]', [12]],
])('a device that holds %s', async (_, stored, ids) => {
  await (stored ? keyValueStore.set('favorites', stored) : keyValueStore.remove('favorites'));
  // While initialized is true, loadFavorites returns at once and the stored value would never be
  // read.
  useFavoritesStore.setState({ favorites: [], initialized: false });
  await useFavoritesStore.getState().loadFavorites();
  expect(useFavoritesStore.getState().favorites.map(({ id }) => id)).toEqual(ids);
});

test('the first business that is saved in a run joins those of the last one', async () => {
  await keyValueStore.set('favorites', '[{"id":12}]');
  useFavoritesStore.setState({ favorites: [], initialized: false });
  // Nothing has called loadFavorites yet; toggling has to do so itself, or writing 13 would
  // overwrite 12.
  await useFavoritesStore.getState().toggleFavorite(readBusiness({ id: 13 }));
  expect(await keyValueStore.get('favorites')).toBe('[{"id":12},{"id":13}]');
});

test('a saved business is kept, and goes by its own id only', async () => {
  const { toggleFavorite, isFavorite } = useFavoritesStore.getState();
  useFavoritesStore.setState({ favorites: [] });
  await toggleFavorite(readBusiness({ id: 12 }));
  // Ids are compared strictly, so the text '12' isn't the number 12: this adds a second entry, and
  // the next toggle takes away only that one.
  await toggleFavorite(readBusiness({ id: '12' }));
  expect(await keyValueStore.get('favorites')).toBe('[{"id":12},{"id":"12"}]');
  await toggleFavorite(readBusiness({ id: '12' }));
  expect([isFavorite(12), isFavorite('12')]).toEqual([true, false]);
});
