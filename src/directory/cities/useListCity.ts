import { useEffect, useState } from 'react';

import type { City } from '@/core/records/city';

import { restoreMenusCity, showCity } from './cityChoice';
import { useMenusCity } from './menusCity';

/**
 * The city of a list: the one that it was opened with, else the app's. Nothing until that was read;
 * null for all cities.
 */
export function useListCity(opened?: City) {
  const [own, setOwn] = useState<City | null | undefined>(opened);
  const { city, restored } = useMenusCity();
  useEffect(() => void restoreMenusCity(), []);

  // Not for good, as the app's own choice is: after all cities, the next start may look for one.
  function chooseCity(picked: City | null) {
    setOwn(picked);
    showCity(picked);
  }
  const shared = restored ? city : undefined;
  return { city: own === undefined ? shared : own, chooseCity };
}
