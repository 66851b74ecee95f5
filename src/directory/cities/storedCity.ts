import { isRecord } from '@/core/api/values';
import type { City } from '@/core/records/city';
import { readCity } from '@/core/records/readCity';
import { keyValueStore } from '@/platform/keyValueStore';

const CITY_ENTRY = 'ZIRUZI_MENUS_SELECTED_CITY';
const MANUAL_ENTRY = 'ZIRUZI_MENUS_CITY_MANUAL';

/** Keeps the city for the next start; none stands for all cities. */
export async function storeCity(city: City | null) {
  const { id, name, slug, name_translations, province_id } = city ?? {};
  await (
    id
      ? keyValueStore.set(
          CITY_ENTRY,
          JSON.stringify({ id, name, slug, name_translations, province_id }),
        )
      : keyValueStore.remove(CITY_ENTRY)
  ).catch(ignore);
}

/** The city of an earlier start. What can't be read counts as none. */
export async function loadStoredCity(): Promise<City | null> {
  try {
    const city: unknown = JSON.parse((await keyValueStore.get(CITY_ENTRY)) ?? 'null');
    return isRecord(city) ? readCity(city) : null;
  } catch {
    return null;
  }
}

/** From then on, the app never looks for the city by itself. */
export const rememberManualChoice = () => keyValueStore.set(MANUAL_ENTRY, '1').catch(ignore);

export const wasChosenByHand = async () => !!(await keyValueStore.get(MANUAL_ENTRY).catch(ignore));

const ignore = () => undefined;
