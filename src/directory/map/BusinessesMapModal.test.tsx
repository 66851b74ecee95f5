import { act, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { readBusiness } from '@/core/records/readBusiness';
import type { MapView } from '@/platform/maps/MapView';

import { showScreen } from '../../../testing/showScreen';
import { BusinessesMapModal } from './BusinessesMapModal';

/**
 * Jest lifts `jest.mock` above the imports, and its factory may use an outer variable only if the
 * name begins with `mock`.
 */
const mockMaps: ComponentProps<typeof MapView>[] = [];
jest.mock('@/platform/maps/MapView', () => ({
  MapView: (props: ComponentProps<typeof MapView>) => void mockMaps.push(props),
}));
// Without location no permission is asked for, and no position arrives to change the centre.
jest.mock('@/platform/location', () => ({ offersLocation: false }));

const businesses = [
  { id: 5, name: 'Sara', lat: 33.3, lon: 44.4 },
  { id: 6, name: 'Lana', lat: 36.2, lon: 44 },
].map(readBusiness);

test('a tap on a business shows its card, and leaves the map where the user has gone', async () => {
  await showScreen('HomeTab', () => (
    <BusinessesMapModal visible businesses={businesses} onClose={() => undefined} />
  ));
  const { center, onMarkerPress } = mockMaps.at(-1)!;
  act(() => onMarkerPress!(6, 'Lana'));
  expect(screen.getByText('Lana')).toBeTruthy();
  // `toBe` compares identity: a new array with the same two places would fail, as it would move
  // the map.
  expect(mockMaps.at(-1)!.center).toBe(center);
});
