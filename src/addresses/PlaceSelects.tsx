import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { SelectField } from '@/core/chrome/SelectField';
import type { City } from '@/core/records/business';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Spinner } from '@/kit/Spinner';
import { TextLink } from '@/kit/TextLink';
import { getCityDisplayName } from '@/menus/cities';
import { menusQueries } from '@/menus/menusData';

import type { AddressFormValues } from './addressForm';
import { ChoiceSheet } from './ChoiceSheet';

type Place = Pick<AddressFormValues, 'province_id' | 'province_name' | 'city_id' | 'city_name'>;

interface Props {
  place: Place;
  errors: { province_id?: string; city_id?: string };
  onChange: (place: Partial<Place>) => void;
}

/** The province and the city of an address. */
export function PlaceSelects({ place, errors, onChange }: Props) {
  const text = useText();
  const [open, setOpen] = useState<'province' | 'city'>();
  const { provinces, cities, refetch, isFetching, choose } = usePlaces(place, onChange);
  return (
    <Row gap={12} align="flex-start">
      <View style={{ flex: 1 }}>
        <SelectField
          placeholder={text('addresses.selectProvince')}
          value={place.province_name}
          open={open === 'province'}
          onPress={() => {
            if (!provinces.length) refetch();
            setOpen('province');
          }}
          error={errors.province_id}
        />
      </View>
      <View style={{ flex: 1 }}>
        <SelectField
          placeholder={text('addresses.selectCity')}
          value={place.city_name}
          open={open === 'city'}
          onPress={() => setOpen('city')}
          disabled={!cities.length}
          error={errors.city_id}
        />
      </View>

      <ChoiceSheet
        open={open === 'province'}
        onClose={() => setOpen(undefined)}
        title={text('addresses.selectProvince')}
        choices={provinces}
        selected={place.province_id}
        onSelect={choose.province}
      >
        {provinces.length ? null : (
          <View style={{ minHeight: 120, alignItems: 'center', justifyContent: 'center' }}>
            {isFetching ? (
              <Spinner size="large" />
            ) : (
              <TextLink icon="solar:refresh-linear" text={text('common.retry')} onPress={refetch} />
            )}
          </View>
        )}
      </ChoiceSheet>
      <ChoiceSheet
        open={open === 'city'}
        onClose={() => setOpen(undefined)}
        title={text('addresses.selectCity')}
        choices={cities}
        selected={place.city_id}
        onSelect={choose.city}
      />
    </Row>
  );
}

/** The provinces and the cities of the chosen one, as choices in the app's language. */
export function usePlaces(place: Place, onChange: Props['onChange']) {
  const { locale } = useLocale();
  const { data = [], refetch, isFetching } = useQuery(menusQueries.provinces());
  const toChoices = (places: City[]) =>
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
      city: (id: string) => onChange({ city_id: id, city_name: labelOf(cities, id) }),
    },
  };
}
