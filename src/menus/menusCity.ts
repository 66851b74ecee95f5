import { create } from 'zustand';

import type { City, Province } from '@/core/records/business';

import {
  findSupportedCityByLocation,
  flattenCitiesFromProvinces,
  getEntityNameCandidates,
} from './cities';
import { loadStoredCity, rememberManualChoice, storeCity } from './storedCity';

interface MenusCity {
  /** The city that the first tab works in; none for all cities. */
  city: City | null;
  /** The city of the last run was read, so that the tab can load its data. */
  restored: boolean;
  /** The city was compared with those that are served. */
  settled: boolean;
  /** Where the phone is, when that is no served city. */
  unsupportedPlace: string;
}

export const useMenusCity = create<MenusCity>(() => ({
  city: null,
  restored: false,
  settled: false,
  unsupportedPlace: '',
}));

const { getState, setState } = useMenusCity;

/** Takes the city of the last run as it was stored, before the server has named its cities. */
export async function restoreMenusCity() {
  const stored = await loadStoredCity();
  if (!getState().restored) setState({ city: stored, restored: true });
  return getState().city;
}

/** The user chose a city, or all of them. */
export function chooseCity(city: City | null) {
  setState({ city, unsupportedPlace: '' });
  void rememberManualChoice();
  void storeCity(city);
}

/**
 * Once the served cities are known, gives up a stored city that isn't among them any more. Happens
 * once.
 */
export function settleMenusCity(provinces: Province[]) {
  if (getState().settled || !provinces.length) return;
  const cities = flattenCitiesFromProvinces(provinces);
  const { city: stored } = getState();
  const city = stored && findServedCity(cities, stored);
  setState({ city, settled: true });
}

const findServedCity = (cities: City[], stored: City) =>
  cities.find(({ id }) => String(id) === String(stored.id)) ??
  findSupportedCityByLocation(cities, getEntityNameCandidates(stored)) ??
  null;
