import { create } from 'zustand';

import type { CityProps } from '@/core/chrome/HeaderPanel';
import type { City } from '@/core/records/city';
import { getCityDisplayName } from '@/core/records/cityName';
import { useLocale, useText } from '@/i18n/LocaleProvider';

interface MenusCity {
  /** The city that the first tab works in; none for all cities. */
  city: City | null;
  /** The city of the last run was read, so that the tab can load its data. */
  restored: boolean;
  /** The city was compared with those that are served, and looked for where there was none. */
  settled: boolean;
  detecting: boolean;
  /** Where the phone is, when that is no served city. */
  unsupportedPlace: string;
}

export const useMenusCity = create<MenusCity>(() => ({
  city: null,
  restored: false,
  settled: false,
  detecting: false,
  unsupportedPlace: '',
}));

/** How the header shows the city, or that there is none. */
export function useCityChip(): Pick<CityProps, 'cityLabel' | 'cityStatus' | 'cityStatusLabel'> {
  const text = useText();
  const { locale } = useLocale();
  const { city, detecting, settled, unsupportedPlace } = useMenusCity();
  if (detecting) return { cityLabel: text('menus.detectingCity'), cityStatus: 'detecting' };
  if (unsupportedPlace) {
    return {
      cityLabel: unsupportedPlace,
      cityStatus: 'unsupported',
      cityStatusLabel: text('menus.cityNotActive'),
    };
  }
  if (city) return { cityLabel: getCityDisplayName(city, locale), cityStatus: 'selected' };
  return {
    cityLabel: text('menus.selectCity'),
    cityStatus: settled ? 'attention' : 'selected',
  };
}
