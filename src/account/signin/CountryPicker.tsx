import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View, type TextInput } from 'react-native';

import { DialCodeButton } from '@/core/chrome/DialCodeButton';
import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { Row } from '@/kit/Row';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { DirectedView } from '@/platform/DirectedView';
import { useFrameSize } from '@/platform/useFrameSize';

import { findCountries, type LoginCountry } from './countries';

interface Props {
  selected: LoginCountry;
  onSelect: (country: LoginCountry) => void;
}

/** The dial code in front of a phone number, and the list that it is chosen from. */
export function CountryPicker({ selected, onSelect }: Props) {
  const text = useText();
  const { height } = useFrameSize();
  const [open, setOpen] = useState(false);
  const [search, setSearch] = useState('');
  const field = useRef<TextInput>(null);

  function close() {
    setOpen(false);
    setSearch('');
  }

  return (
    <>
      <DialCodeButton
        flag={selected.flag}
        dialCode={selected.code}
        open={open}
        onPress={() => setOpen(true)}
      />

      <Sheet
        open={open}
        position="bottom"
        label={text('addresses.countryCode')}
        onClose={() => setOpen(false)}
        onShow={() => field.current?.focus()}
      >
        <View style={[styles.sheet, { height: height * 0.7 }]}>
          <Row gap={12} style={styles.head}>
            <View style={{ flex: 1 }}>
              <Field
                ref={field}
                latin
                placeholder="Search country..."
                value={search}
                onChangeText={setSearch}
                autoCorrect={false}
                autoComplete="off"
              />
            </View>
            <TextLink text={text('common.close')} onPress={close} />
          </Row>
          {/* The names are English in every language, so the rows run from the left. */}
          <DirectedView direction="ltr" style={styles.list}>
            <FlatList
              data={findCountries(search)}
              keyExtractor={(country) => country.short}
              renderItem={({ item }) => (
                <CountryRow
                  country={item}
                  selected={item === selected}
                  onPress={() => {
                    onSelect(item);
                    close();
                  }}
                />
              )}
              getItemLayout={(_, index) => ({
                length: ROW_HEIGHT,
                offset: ROW_HEIGHT * index,
                index,
              })}
              initialNumToRender={12}
              keyboardShouldPersistTaps="handled"
            />
          </DirectedView>
        </View>
      </Sheet>
    </>
  );
}

interface RowProps {
  country: LoginCountry;
  selected: boolean;
  onPress: () => void;
}

function CountryRow({ country, selected, onPress }: RowProps) {
  return (
    <Touchable
      onPress={onPress}
      role="radio"
      aria-checked={selected}
      style={[styles.row, selected && styles.selected]}
    >
      <Text latin size={20}>
        {country.flag}
      </Text>
      <Text latin weight={selected ? 'semiBold' : 'regular'} style={{ flex: 1 }}>
        {country.name}
      </Text>
      <Text latin color={ZEZ_COLORS.muted}>
        {country.code}
      </Text>
    </Touchable>
  );
}

const ROW_HEIGHT = 52;

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  head: { padding: 16, paddingBottom: 12 },
  list: { flex: 1 },
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 8,
    paddingHorizontal: 12,
    borderRadius: config.radius.small,
  },
  selected: { backgroundColor: ZEZ_COLORS.softPurple },
});
