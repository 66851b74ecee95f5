/*
 * Shows two select fields side by side, each with its own choice sheet. The chosen place lives in
 * the parent: `usePlaces` gets it together with `onChange`, and gives back the lists and the
 * handlers for a choice. One piece of state says which sheet is open.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { ChoiceSheet } from '@/kit/ChoiceSheet';
import { Row } from '@/kit/Row';
import { SelectField } from '@/kit/SelectField';

import type { Place } from './addressFields';
import { usePlaces } from './usePlaces';

interface Props {
  place: Place;
  errors: { province_id?: string; city_id?: string };
  /**
   * Gets a part of the place, which the parent has to merge into the rest.
   */
  onChange: (place: Partial<Place>) => void;
}

/** The province and the city of an address. */
export function PlaceSelects({ place, errors, onChange }: Props) {
  const text = useText();
  // A single value and not two flags, so both sheets can't be open at once; undefined means that
  // neither is.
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
            // An empty list may come from a load that failed, so a press asks again. The sheet
            // opens at once and shows the loading or the retry itself. The city field has no such
            // step: it stays disabled until there are cities.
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
        loading={isFetching}
        onRetry={refetch}
      />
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
