/*
 * Shows the filters of the business list in a sheet that rises from the bottom. The filters belong
 * to the caller: each control shows its part of them and sends a small change back through
 * `onChange`, and the new filters then come down as props. That is why nothing has to be gathered
 * or sent when the sheet closes. Categories and provinces come from queries, and until these
 * answer, the panel works with empty lists.
 */
import { useQuery } from '@tanstack/react-query';
import { useState, type Dispatch } from 'react';
import { StyleSheet, View } from 'react-native';

import { provincesQuery } from '@/core/api/provinces';
import { retryFailed } from '@/core/api/queryClient';
import CustomSelect from '@/core/forms/CustomSelect';
import type { City, Province } from '@/core/records/city';
import { getCityDisplayName } from '@/core/records/cityName';
import { toContentLanguage } from '@/i18n/languages';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { FailureNote } from '@/kit/FailureNote';
import { Foot } from '@/kit/Foot';
import { ScrollView } from '@/kit/scrolling';
import { SearchField } from '@/kit/SearchField';
import { Section } from '@/kit/Section';
import { Sheet } from '@/kit/Sheet';
import { Switch } from '@/kit/Switch';
import { TextLink } from '@/kit/TextLink';
import { ZEZ_COLORS } from '@/kit/theme';
import { useFrameSize } from '@/platform/useFrameSize';

import { homeQueries } from '../home/homeData';
import {
  CLEAR_FILTERS,
  isNarrowed,
  type BusinessFilters,
  type FilterChange,
} from './businessFilters';
import { CategoryTree } from './CategoryTree';

interface ContentProps {
  filters: BusinessFilters;
  onChange: Dispatch<FilterChange>;
  onClose: () => void;
}

/** Narrows the list behind it. What is changed counts at once; the button only closes it. */
export function BusinessFiltersPanel({ open, ...content }: ContentProps & { open: boolean }) {
  const text = useText();
  // The sheet takes at most nine tenths of the height, so on a frame of 800 it ends at 720 and a
  // strip of the list stays in view.
  const { height } = useFrameSize();
  // Kept out here and not in `Filters`, as state inside the sheet's content would be lost whenever
  // the sheet takes that content down.
  const [opened, setOpened] = useState<readonly string[]>([]);
  return (
    <Sheet
      open={open}
      onClose={content.onClose}
      title={text('businesses.mobileFiltersTitle')}
      subtitle={text('businesses.mobileFiltersSubtitle')}
      closeLabel={text('common.close')}
      position="bottom"
      maxHeight={height * 0.9}
    >
      <Filters {...content} opened={opened} onOpen={setOpened} />
    </Sheet>
  );
}

interface FiltersProps extends ContentProps {
  /** The categories whose parts are shown; they are still when the panel opens again. */
  opened: readonly string[];
  /**
   * Gets the whole new list, not the id that was pressed. With 4 open, pressing 4 gives an empty
   * list, and pressing 7 gives 4 and 7.
   */
  onOpen: (ids: readonly string[]) => void;
}

/**
 * The content of the sheet. Each control sends only the field it is about, such as `{ search }`,
 * and leaves it to the receiver to combine that with the rest. Categories are the exception: the
 * tree sends the one id to be toggled, not the new selection.
 */
function Filters({ filters, onChange, onClose, opened, onOpen }: FiltersProps) {
  const text = useText();
  const { locale } = useLocale();
  // Whatever couldn't be loaded is asked for again each time that the panel opens.
  const categories = useQuery(homeQueries.categories(toContentLanguage(locale)));
  const provinces = useQuery(provincesQuery);
  // A query that fails while it still has earlier data doesn't count, as its list can be shown all
  // the same. One failure note serves both queries.
  const failed = [categories, provinces].some(({ isError, data }) => isError && !data);
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        {isNarrowed(filters) ? (
          <TextLink
            icon="solar:trash-bin-minimalistic-linear"
            color={ZEZ_COLORS.danger}
            text={text('businesses.clearFilters')}
            onPress={() => onChange(CLEAR_FILTERS)}
          />
        ) : null}
        <SearchField
          value={filters.search}
          onChangeText={(search) => onChange({ search })}
          placeholder={text('businesses.searchPlaceholder')}
        />
        <View>
          <Switch
            icon="solar:tag-price-linear"
            text={text('businesses.discountedCenters')}
            on={filters.discountOnly}
            onChange={(discountOnly) => onChange({ discountOnly })}
          />
          <Switch
            icon="solar:shield-check-bold"
            text={text('businesses.safePaymentCenters')}
            on={filters.safeOnly}
            onChange={(safeOnly) => onChange({ safeOnly })}
          />
        </View>
        {failed ? <FailureNote text={text('errors.networkError')} onRetry={retryFailed} /> : null}
        <Places provinces={provinces.data ?? []} filters={filters} onChange={onChange} />
        <Section icon="solar:widget-4-linear" title={text('businesses.categories')}>
          <CategoryTree
            categories={categories.data ?? []}
            ticked={filters.categories}
            onTick={(toggledCategory) => onChange({ toggledCategory })}
            opened={opened}
            onOpen={(id) =>
              onOpen(opened.includes(id) ? opened.filter((one) => one !== id) : [...opened, id])
            }
          />
        </Section>
      </ScrollView>
      <Foot style={styles.foot}>
        <Button text={text('common.apply')} onPress={onClose} />
      </Foot>
    </>
  );
}

interface PlacesProps extends Pick<ContentProps, 'filters' | 'onChange'> {
  provinces: readonly Province[];
}

/**
 * Offers the provinces and, once one with cities is chosen, its cities. Choosing a city replaces
 * all the cities chosen before, and choosing the first option sends an empty list. The filters may
 * hold several cities even so: 3 and 8 are joined to `3,8`, which is the value of no single
 * option.
 */
function Places({ provinces, filters, onChange }: PlacesProps) {
  const text = useText();
  const { locale } = useLocale();
  // The empty value of the first option is also what the filters hold when no province or city is
  // set, so that option is the selected one then. The ids become strings to match the filters.
  const toOptions = (places: readonly (City | Province)[]) => [
    { value: '', label: text('common.all') },
    ...places.map((place) => ({
      value: String(place.id),
      label: getCityDisplayName(place, locale),
    })),
  ];
  // Empty without a province, and also while the provinces are still loading, so the field for
  // cities stays away in both cases.
  const cities = provinces.find(({ id }) => String(id) === filters.provinceId)?.cities ?? [];
  return (
    <Section icon="solar:map-point-linear" title={text('businesses.cityAndProvince')}>
      <CustomSelect
        label={text('businesses.province')}
        placeholder={text('businesses.provincePlaceholder')}
        value={filters.provinceId}
        options={toOptions(provinces)}
        onSelect={(id) => onChange({ provinceId: String(id) })}
      />
      {cities.length ? (
        <CustomSelect
          label={text('businesses.city')}
          placeholder={text('businesses.cityPlaceholder')}
          value={filters.cityIds.join(',')}
          options={toOptions(cities)}
          onSelect={(id) => onChange({ cityIds: id ? [String(id)] : [] })}
        />
      ) : null}
    </Section>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  foot: { paddingBottom: 16 },
});
