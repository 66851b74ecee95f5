import type { City, Province } from '@/core/records/city';

import { findSupportedCityByLocation, flattenCitiesFromProvinces } from './cities';
import { detectCity } from './detectCity';
import { useMenusCity } from './menusCity';
import { loadStoredCity, rememberManualChoice, storeCity, wasChosenByHand } from './storedCity';

const { getState, setState } = useMenusCity;

/** Takes the city of the last run as it was stored, before the server has named its cities. */
export async function restoreMenusCity() {
  if (!getState().restored) {
    const stored = await loadStoredCity();
    if (!getState().restored) setState({ city: stored, restored: true });
  }
  return getState().city;
}

/** The user chose a city, or all of them, for good. */
export function chooseCity(city: City | null) {
  void rememberManualChoice();
  showCity(city);
}

/** Every screen shows this city from now on, and so does the next start. */
export function showCity(city: City | null) {
  setState({ city, restored: true, unsupportedPlace: '', detecting: false });
  void storeCity(city);
}

/**
 * Once the served cities are known: gives up a stored city that isn't among them any more, and
 * looks for the phone's city when there is none and the user has never chosen. Happens once.
 */
export async function settleMenusCity(provinces: Province[]) {
  if (getState().settled || !provinces.length) return;
  const cities = flattenCitiesFromProvinces(provinces);
  const { city: stored } = getState();
  const city = stored && findServedCity(cities, stored);
  setState({ city, settled: true });
  // An id that the server no longer has would leave every list empty at the next start too.
  if (stored && city?.id !== stored.id) void storeCity(city);
  if (city || (await wasChosenByHand())) return;

  setState({ detecting: true });
  const found = await detectCity(cities);
  setState({ detecting: false });
  // A choice made in the meantime is the newer wish.
  if (!found || getState().city || (await wasChosenByHand())) return;
  setState(found);
  if (found.city) void storeCity(found.city);
}

const findServedCity = (cities: City[], stored: City) =>
  cities.find(({ id }) => String(id) === String(stored.id)) ??
  findSupportedCityByLocation(cities, stored.names) ??
  null;
