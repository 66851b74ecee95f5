import { useQuery } from '@tanstack/react-query';

import { provincesQuery } from '@/core/api/provinces';
import type { City, Province } from '@/core/records/city';
import { getCityDisplayName } from '@/core/records/cityName';
import { nearestCity } from '@/core/records/nearestCity';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { Id } from '@/core/records/serverRecord';
import { useLocale } from '@/i18n/LocaleProvider';
import type { Position } from '@/platform/position';

import { getSavedPlace, type Place } from './addressFields';

type NamedPlaces = Pick<SavedAddress, 'province_id' | 'province' | 'city_id' | 'city'>;

/** The names of an address's places in the app's language; as they were written where nobody knows. */
export function usePlaceNames({ province_id, province, city_id, city }: NamedPlaces) {
  const { locale } = useLocale();
  const { data = [] } = useQuery(provincesQuery);
  const nameOf = (places: (City | Province)[], wanted: Id | undefined, written?: string) => {
    const place = places.find(({ id }) => wanted && String(id) === String(wanted));
    return place ? getCityDisplayName(place, locale) : written;
  };
  return {
    province: nameOf(data, province_id, province),
    city: nameOf(
      data.flatMap(({ cities }) => cities),
      city_id,
      city,
    ),
  };
}

/** Tells whether a text is the name of a served city, in any language. */
export function useCityNames() {
  const { data = [] } = useQuery(provincesQuery);
  const names = data.flatMap(({ cities }) => cities.flatMap((city) => city.names));
  return (text: string) => names.some((name) => name.toLowerCase() === text.trim().toLowerCase());
}

/**
 * Completes what a form holds: until somebody chooses a province, it is the one that the point on the
 * map lies in, with its nearest city. A saved address keeps its own while the point stays near the
 * same city.
 */
export function usePlaceOfPoint(point: Position | null, saved?: SavedAddress) {
  const { locale } = useLocale();
  const { data = [] } = useQuery(provincesQuery);
  const all = data.flatMap(({ cities }) => cities);
  const city = point ? nearestCity(all, point) : undefined;
  const province = city && data.find(({ cities }) => cities.includes(city));
  const found = city?.id &&
    province?.id && {
      province_id: String(province.id),
      province_name: getCityDisplayName(province, locale),
      city_id: String(city.id),
      city_name: getCityDisplayName(city, locale),
    };
  const own = getSavedPlace(saved);
  const former = saved?.position
    ? nearestCity(all, saved.position)
    : all.find(({ id }) => String(id) === own.city_id);
  const stays = own.province_id && own.city_id && city === former;
  const place = (!stays && found) || own;
  return <Values extends Place>(values: Values): Values =>
    values.province_id ? values : { ...values, ...place };
}

/** The provinces and the cities of the chosen one, as choices in the app's language. */
export function usePlaces(place: Place, onChange: (place: Partial<Place>) => void) {
  const { locale } = useLocale();
  const { data = [], refetch, isFetching } = useQuery(provincesQuery);
  const toChoices = (places: (City | Province)[]) =>
    places.flatMap((one) =>
      one.id ? [{ value: String(one.id), label: getCityDisplayName(one, locale) }] : [],
    );
  const provinces = toChoices(data);
  const cities = toChoices(data.find(({ id }) => String(id) === place.province_id)?.cities ?? []);
  const labelOf = (choices: typeof cities, id: string) =>
    choices.find(({ value }) => value === id)?.label ?? '';
  return {
    provinces,
    cities,
    refetch: () => void refetch(),
    isFetching,
    choose: {
      province: (id: string) =>
        onChange({
          province_id: id,
          province_name: labelOf(provinces, id),
          city_id: '',
          city_name: '',
        }),
      // The province can be one that nobody has chosen yet.
      city: (id: string) =>
        onChange({
          province_id: place.province_id,
          province_name: place.province_name,
          city_id: id,
          city_name: labelOf(cities, id),
        }),
    },
  };
}
