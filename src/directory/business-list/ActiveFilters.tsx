/*
 * Turns the filters in force into a row of chips. Each chip pairs a name with the change that
 * undoes its filter, and removing it hands that change to the caller, who owns the filters. The
 * names of categories and places come from two queries, so such a chip appears only once its
 * record has loaded, though its filter counts before that.
 */
import { useQuery } from '@tanstack/react-query';
import type { Dispatch } from 'react';
import { StyleSheet, View } from 'react-native';

import { provincesQuery } from '@/core/api/provinces';
import { getCityDisplayName } from '@/core/records/cityName';
import { toContentLanguage } from '@/i18n/languages';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { RemovableChip } from '@/kit/RemovableChip';

import { homeQueries } from '../home/homeData';
import type { BusinessFilters, FilterChange } from './businessFilters';

interface Props {
  filters: BusinessFilters;
  onChange: Dispatch<FilterChange>;
}

/** All that narrows the list, each to be taken away. */
export function ActiveFilters({ filters, onChange }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { data: categories = [] } = useQuery(homeQueries.categories(toContentLanguage(locale)));
  const { data: provinces = [] } = useQuery(provincesQuery);
  // The filters keep ids as strings, hence the conversion before each comparison.
  const province = provinces.find(({ id }) => String(id) === filters.provinceId);
  const cities = provinces.flatMap((one) => one.cities);

  // An entry with an empty name stands for a filter that is off or can't be named yet. With only a
  // search and the discount set, the list has four entries, and two are left after the filter
  // below.
  const chips: [name: string, withoutIt: FilterChange][] = [
    [filters.search && `${text('common.search')}: ${filters.search}`, { search: '' }],
    ...filters.categories.map((id): [string, FilterChange] => {
      const category = categories.find((one) => String(one.id) === id);
      // The change is a toggle. As the id comes from the ticked categories, it unticks this one.
      return [category?.name[locale] ?? '', { toggledCategory: id }];
    }),
    [
      province ? `${text('businesses.province')}: ${getCityDisplayName(province, locale)}` : '',
      { provinceId: '' },
    ],
    ...filters.cityIds.map((id): [string, FilterChange] => {
      // The change carries the cities that remain: taking 3 away from 3 and 8 sends `['8']`.
      const city = cities.find((one) => String(one.id) === id);
      return [
        city ? `${text('businesses.city')}: ${getCityDisplayName(city, locale)}` : '',
        { cityIds: filters.cityIds.filter((one) => one !== id) },
      ];
    }),
    [filters.discountOnly ? text('businesses.discountedCenters') : '', { discountOnly: false }],
    [filters.safeOnly ? text('businesses.safePaymentCenters') : '', { safeOnly: false }],
  ];
  const shown = chips.filter(([name]) => name);
  if (!shown.length) return null;
  return (
    <View style={styles.chips}>
      {shown.map(([name, withoutIt]) => (
        // Two categories can have the same name.
        <RemovableChip
          key={JSON.stringify(withoutIt)}
          text={name}
          onRemove={() => onChange(withoutIt)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
