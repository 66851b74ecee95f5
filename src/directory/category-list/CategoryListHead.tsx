import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import type { City } from '@/core/records/city';
import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { SearchField } from '@/kit/SearchField';

import { CityPill } from '../cities/CityPill';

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
  return (
    <View style={styles.head}>
      <View style={styles.top}>
        <ScreenHead title={title} subtitle={text('menus.businessesTitle')} />
      </View>
      <Row gap={8}>
        <CityPill cities={city ? [city] : []} onPress={onCityPress} />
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
});
