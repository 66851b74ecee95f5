import { useEffect, useState } from 'react';

import type { City } from '@/core/records/business';

import { loadStoredCity, storeCity } from './storedCity';

/**
 * The city of a list: the one that it was opened with, else the stored one. Nothing until that was
 * read; null for all cities.
 */
export function useListCity(opened?: City) {
  const [city, setCity] = useState<City | null | undefined>(opened);
  useEffect(() => {
    if (city === undefined)
      void loadStoredCity().then((stored) => setCity((now) => (now === undefined ? stored : now)));
  }, [city]);

  function chooseCity(picked: City | null) {
    setCity(picked);
    void storeCity(picked);
  }
  return { city, chooseCity };
}
