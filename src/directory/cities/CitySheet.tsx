/*
 * Offers one city, or all of them, on top of PlaceSheet, which leads through the provinces. The
 * current city comes from the owner, and a press hands the new one straight back, with no step to
 * confirm it.
 */
import type { City } from '@/core/records/city';
import { getCityDisplayName } from '@/core/records/cityName';
import { useLocale, useText } from '@/i18n/LocaleProvider';

import { PlaceRow } from './PlaceRow';
import { PlaceSheet } from './PlaceSheet';

interface Props {
  open: boolean;
  city: City | null;
  /** Gets none for all cities. */
  onPick: (city: City | null) => void;
  /**
   * Picking a city doesn't call this. An owner that wants the sheet gone after a pick has to set
   * `open` itself.
   */
  onClose: () => void;
}

/** The choice of one city, or of all. */
export function CitySheet({ open, city, onPick, onClose }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // With null as the city no row is ticked, and the row for all cities never shows a tick, as it
  // gets no `chosen`.
  return (
    <PlaceSheet
      open={open}
      label={text('menus.selectCity')}
      title={text('menus.selectCity')}
      subtitle={getCityDisplayName(city, locale)}
      onClose={onClose}
      allCities={
        <PlaceRow
          icon="solar:global-linear"
          name={text('menus.allCities')}
          onPress={() => onPick(null)}
        />
      }
      renderCities={(cities) =>
        cities.map((one) => (
          <PlaceRow
            key={one.id}
            name={getCityDisplayName(one, locale)}
            chosen={!!city && String(one.id) === String(city.id)}
            onPress={() => onPick(one)}
          />
        ))
      }
    />
  );
}
