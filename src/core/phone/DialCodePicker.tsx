import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { ChoiceSheet } from '@/kit/ChoiceSheet';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Country {
  flag: string;
  name: string;
  /** Such as "+964". */
  dialCode: string;
}

interface Props {
  selected: Pick<Country, 'flag' | 'dialCode'>;
  onSelect: (dialCode: string) => void;
  /** The countries that fit to what was typed; all of them for "". */
  find: (typed: string) => Country[];
  searchPlaceholder: string;
  /** The names are English in every language. */
  latin?: boolean;
}

/** Stands in a phone field, before the number, and opens the list of countries. */
export function DialCodePicker({ selected, onSelect, find, searchPlaceholder, latin }: Props) {
  const text = useText();
  const [open, setOpen] = useState(false);
  const toChoices = (typed: string) =>
    find(typed).map(({ flag, name, dialCode }) => ({
      value: dialCode,
      label: name,
      sign: flag,
      detail: dialCode,
    }));
  return (
    <>
      <Touchable
        label={`${text('addresses.countryCode')} ${selected.dialCode}`}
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
        title={text('addresses.countryCode')}
        choices={toChoices('')}
        selected={selected.dialCode}
        onSelect={onSelect}
        search={{ placeholder: searchPlaceholder, find: toChoices, latin }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingEnd: 8,
    borderEndWidth: 1,
    borderColor: config.colors.fieldBorder,
  },
});
