/*
 * Draws a pressable pill that sums up the chosen cities in one label. No city gives the prompt to
 * select one, a single city its name, and more than one their number. It only reports the press;
 * choosing is left to the owner.
 */
import { StyleSheet } from 'react-native';

import type { City } from '@/core/records/city';
import { getCityDisplayName } from '@/core/records/cityName';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { FIELD_HEIGHT } from '@/kit/Field';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  /** None for all cities. */
  cities: readonly City[];
  onPress: () => void;
}

/** Beside a search field: in which cities it looks, and the way to choose others. */
export function CityPill({ cities, onPress }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // Also decides the weight of the label: any chosen city makes it semi-bold, so an active filter
  // stands out from the prompt.
  const count = cities.length;
  const several = text('search.cityModal.citiesCount', undefined, { count });
  // With no cities, `cities[0]` is undefined and null is passed for the name. A name that comes
  // out empty, even that of a chosen city, gives way to the prompt.
  return (
    <Touchable onPress={onPress} style={styles.pill}>
      <Icon icon="solar:map-point-linear" width={16} color={ZEZ_COLORS.purple} />
      <Text
        size={13}
        weight={count ? 'semiBold' : 'regular'}
        numberOfLines={2}
        style={{ flexShrink: 1 }}
      >
        {count > 1
          ? several
          : getCityDisplayName(cities[0] ?? null, locale) || text('search.selectCity')}
      </Text>
      <Icon icon="solar:alt-arrow-down-linear" width={14} color={ZEZ_COLORS.purple} />
    </Touchable>
  );
}

/**
 * The pill is at least as high as a field, and its width is capped so that a long city name wraps
 * or is cut instead of crowding its neighbour.
 */
const styles = StyleSheet.create({
  pill: {
    maxWidth: '42%',
    minHeight: FIELD_HEIGHT,
    ...config.row,
    gap: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: config.radius.small,
    borderColor: config.colors.fieldBorder,
    backgroundColor: ZEZ_COLORS.card,
  },
});
