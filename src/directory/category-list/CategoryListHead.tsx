import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import type { City } from '@/core/records/business';
import { getCityDisplayName } from '@/core/records/cityName';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { FIELD_HEIGHT } from '@/kit/Field';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { SearchField } from '@/kit/SearchField';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface SearchProps {
  /** What the list was last searched for. */
  searched: string;
  /** Gets what to look for; "" for everything. */
  onSearch: (text: string) => void;
}

interface Props extends SearchProps {
  title: string;
  city: City | null;
  onCityPress: () => void;
}

/** The title of the list, its city, and the search in it. */
export function CategoryListHead({ title, city, onCityPress, ...search }: Props) {
  const text = useText();
  const { locale } = useLocale();
  return (
    <View style={styles.head}>
      <View style={styles.top}>
        <ScreenHead title={title} subtitle={text('menus.businessesTitle')} />
      </View>
      <Row gap={12}>
        <Touchable onPress={onCityPress} style={styles.city}>
          <Icon icon="solar:map-point-linear" width={16} color={ZEZ_COLORS.purple} />
          <Text
            size={13}
            weight={city ? 'semiBold' : 'regular'}
            numberOfLines={1}
            style={{ flexShrink: 1 }}
          >
            {getCityDisplayName(city, locale) || text('menus.selectCity')}
          </Text>
          <Icon icon="solar:alt-arrow-down-linear" width={14} color={ZEZ_COLORS.purple} />
        </Touchable>
        <View style={{ flex: 1 }}>
          <Search {...search} />
        </View>
      </Row>
    </View>
  );
}

/** Looks for nothing until the words are complete. */
function Search({ searched, onSearch }: SearchProps) {
  const text = useText();
  const [typed, setTyped] = useState(searched);
  return (
    <SearchField
      value={typed}
      onChangeText={setTyped}
      placeholder={text('menus.searchPlaceholder')}
      onSubmit={() => onSearch(typed.trim())}
      onClear={() => {
        setTyped('');
        onSearch('');
      }}
    />
  );
}

const styles = StyleSheet.create({
  head: { gap: 4, paddingBottom: 4 },
  // The list has a margin of its own.
  top: { marginHorizontal: -16 },
  city: {
    maxWidth: '42%',
    minHeight: FIELD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: config.radius.small,
    borderColor: config.colors.fieldBorder,
    backgroundColor: ZEZ_COLORS.card,
  },
});
