import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/core/navigation/BackButton';
import type { City } from '@/core/records/business';
import { getCityDisplayName } from '@/core/records/cityName';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { CloseButton } from '@/kit/CloseButton';
import { Field } from '@/kit/Field';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  title: string;
  city: City | null;
  onCityPress: () => void;
  /** Gets what to look for; "" for everything. */
  onSearch: (text: string) => void;
}

/** The title of the list, its city, and the search in it. */
export function CategoryListHead({ title, city, onCityPress, onSearch }: Props) {
  const text = useText();
  const { locale } = useLocale();
  return (
    <View style={styles.head}>
      <Row gap={12}>
        <BackButton />
        <View style={{ flex: 1 }}>
          <Text preset="title" role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text preset="caption">{text('menus.businessesTitle')}</Text>
        </View>
        <Touchable onPress={onCityPress} style={styles.city}>
          <Icon icon="solar:map-point-linear" width={16} color={ZEZ_COLORS.purple} />
          <Text
            size={13}
            weight={city ? 'semiBold' : 'regular'}
            numberOfLines={1}
            style={styles.cityName}
          >
            {getCityDisplayName(city, locale) || text('menus.selectCity')}
          </Text>
          <Icon icon="solar:alt-arrow-down-linear" width={14} color={ZEZ_COLORS.purple} />
        </Touchable>
      </Row>
      <SearchField onSearch={onSearch} />
    </View>
  );
}

/** Looks for nothing until the words are complete. */
function SearchField({ onSearch }: Pick<Props, 'onSearch'>) {
  const text = useText();
  const [typed, setTyped] = useState('');
  const search = () => onSearch(typed.trim());
  return (
    <Field
      value={typed}
      onChangeText={setTyped}
      onSubmitEditing={search}
      placeholder={text('menus.searchPlaceholder')}
      accessibilityLabel={text('menus.searchPlaceholder')}
      returnKeyType="search"
      inputMode="search"
      before={
        <Touchable label={text('common.search')} onPress={search} hitSlop={12}>
          <Icon icon="solar:magnifer-linear" width={20} color={ZEZ_COLORS.purple} />
        </Touchable>
      }
      after={
        typed ? (
          <CloseButton
            label={text('common.clear')}
            onPress={() => {
              setTyped('');
              onSearch('');
            }}
          />
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  head: { gap: 16, paddingTop: 12, paddingBottom: 4 },
  title: { lineHeight: 28 },
  city: {
    maxWidth: 150,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.soft,
  },
  cityName: { flexShrink: 1 },
});
