import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { normalizeDigits } from '@/i18n/digits';
import { useText } from '@/i18n/LocaleProvider';
import { ChoiceSheet } from '@/kit/ChoiceSheet';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { Country } from './countries';

interface Choice {
  country: Country;
  name: string;
  /** By a part of one of these it is found, beside its name and dial code. */
  words?: string[];
}

interface Props {
  selected: Country;
  onSelect: (country: Country) => void;
  choices: Choice[];
  searchPlaceholder: string;
  /** The names are English in every language. */
  latin?: boolean;
}

/** Stands in a phone field, before the number, and opens the list of countries. */
export function DialCodePicker({ selected, onSelect, choices, searchPlaceholder, latin }: Props) {
  const text = useText();
  const [open, setOpen] = useState(false);

  function find(typed: string) {
    const wanted = normalizeDigits(typed).trim().toLowerCase();
    return choices
      .filter(({ country, name, words = [] }) =>
        [name, country.dialCode, ...words].some((word) => word.toLowerCase().includes(wanted)),
      )
      .map(({ country: { dialCode, flag }, name }) => ({
        value: dialCode,
        label: name,
        sign: flag,
        detail: dialCode,
      }));
  }
  return (
    <>
      <Touchable
        label={`${text('auth.countryCode')} ${selected.dialCode}`}
        aria-expanded={open}
        onPress={() => setOpen(true)}
        style={styles.button}
      >
        <Text latin size={18}>
          {selected.flag}
        </Text>
        <Text latin>{selected.dialCode}</Text>
        <Icon icon="solar:alt-arrow-down-linear" width={14} color={ZEZ_COLORS.muted} />
      </Touchable>
      <ChoiceSheet
        open={open}
        onClose={() => setOpen(false)}
        title={text('auth.countryCode')}
        choices={find('')}
        selected={selected.dialCode}
        onSelect={(dialCode) =>
          onSelect(choices.find(({ country }) => country.dialCode === dialCode)!.country)
        }
        search={{ placeholder: searchPlaceholder, find, latin }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 46,
    ...config.row,
    gap: 4,
    // Leaves room for what small phones would cut of the placeholder behind it.
    marginStart: -4,
    paddingEnd: 6,
    borderEndWidth: 1,
    borderColor: config.colors.fieldBorder,
  },
});
